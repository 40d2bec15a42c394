import type { MapPinProps } from '@/platform/map/mapView';
import { useChunk } from '@/ui/loading/chunk';

import { mapChunk } from '../mapChunk';

/** Fixes a view to a point of the `ItemsMap` around it. */
export const MapPin = (props: MapPinProps) => {
  const engine = useChunk(mapChunk).content;
  return engine && <engine.MapPin {...props} />;
};
