import type { Feature } from '../http/Context';
import { worldSwitches } from './worldSwitches';

export const standInFeature: Feature = { standIn: [worldSwitches] };
