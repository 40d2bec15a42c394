import { slice, type World } from '../world/World';

/** The ids of the demo sections lie below the first one. */
const counter = slice('sectionIDs', () => ({ next: 100_000_000 }));

export const nextSectionID = (world: World) => counter(world).next++;
