import type { MapLineProps } from '@/platform/map/mapView';
import { useChunk } from '@/ui/loading/chunk';

import { mapChunk } from '../mapChunk';

/** Renders a line, such as a route, below the pins of the `ItemsMap` around it. */
export const MapLine = (props: MapLineProps) => {
  const engine = useChunk(mapChunk).content;
  return engine && <engine.MapLine {...props} />;
};
