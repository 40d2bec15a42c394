/*
 * Starts the demo without check-ins: each call returns a new empty list.
 */
import type { CheckIn } from '../catalogue/checkIns';
import type { World } from '../World';

export const seedCheckIns = (_world: World): CheckIn[] => [];
