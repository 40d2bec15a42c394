import { createChunk } from '@/ui/loading/chunk';

/** This must stay the only import of the map view, or Metro moves the map engine into the start bundle. */
export const mapChunk = createChunk(() => import('@/platform/map/mapView'));
