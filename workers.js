const { availableParallelism } = require('node:os');

/**
 * The limit is for containers with a quota, where Node 20 counts the cores of the host. A worker for each of 64 would
 * need more memory than such a container has.
 */
const cores = Math.min(availableParallelism(), 8);

/** Metro itself takes about as many on up to eight cores. */
exports.build = Math.max(1, Math.floor(cores * 0.75));
/** Nothing in `npm test` waits for this build, so it leaves the cores to the tests. */
exports.phoneBuild = Math.min(2, exports.build);

/** `npm test` runs the journeys and the unit tests at the same time, so they share the cores. */
exports.browsers = Math.ceil(cores / 2);
exports.unitTests = Math.max(1, cores - exports.browsers);
