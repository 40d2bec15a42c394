import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { Coordinates } from '@/core/distance/Coordinates';
import { ItemsMap, type ItemsMapHandle } from '@/map/components/ItemsMap';
import { MapLine } from '@/map/components/MapLine';
import { MarkerView } from '@/map/components/MarkerView';
import { EDGE_PADDING_DIRECTIONS_SCREEN } from '@/map/mapLayout';

const fitOptions = { edgePadding: EDGE_PADDING_DIRECTIONS_SCREEN };
const DESTINATION_DELTAS = { latitudeDelta: 0.02, longitudeDelta: 0.02 };

type Props = {
  destination: ItemPropType;
  routePoints?: readonly Coordinates[];
  onUserLocationChange: (position: Coordinates) => void;
  onUserLocationUnavailable: () => void;
};

/** The map shows the destination until there is a route. Its button then switches between the user and the route. */
export const DirectionsMap = ({ destination, routePoints, ...positionHandlers }: Props) => {
  const map = useRef<ItemsMapHandle>(null);
  const { coordinates, name, category } = destination;

  const fitToRoute = () => map.current?.fitToCoordinates(routePoints ?? [], fitOptions);
  const onRouteChange = useEffectEvent(fitToRoute);
  useEffect(() => onRouteChange(), [routePoints]);

  return (
    <ItemsMap
      {...positionHandlers}
      ref={map}
      mapCenter={coordinates && { ...coordinates, ...DESTINATION_DELTAS }}
      restoreRegion
      currentLocationButtonPosition="top"
      locationButtonStyle={styles.locationButton}
      // The card below grows by the fare once there is a route, and the map would lose the route's end.
      onResize={fitToRoute}
      onLocationButtonCenteredPress={fitToRoute}
    >
      {routePoints && <MapLine points={routePoints} color="rgb(0, 112, 223)" width={5} />}
      {coordinates && (
        <MarkerView
          coordinates={coordinates}
          label={name}
          icon={category[0]?.icon}
          color={category[0]?.color}
          selected
        />
      )}
    </ItemsMap>
  );
};

const styles = StyleSheet.create({ locationButton: { top: 16 } });
