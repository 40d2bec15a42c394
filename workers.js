const { availableParallelism } = require('node:os');

/**
 * The limit is for containers with a quota, where Node 20 counts the cores of the host. A worker for each of 64 would
 * need more memory than such a container has.
 */
const cores = Math.min(availableParallelism(), 8);

/** `npm test` runs the journeys and the unit tests at the same time, so they share the cores. */
exports.browsers = Math.ceil(cores / 2);
exports.unitTests = Math.max(1, cores - exports.browsers);
exports.build = Math.max(1, Math.floor(cores * 0.75));
exports.buildBesideTests = Math.min(2, exports.build);
