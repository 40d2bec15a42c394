import { useNavigation } from '@react-navigation/native';
import { memo, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Region } from '@/catalogue/mapCenter/mapCenterReducer';
import { isDeepEqual } from '@/core/collections/isDeepEqual';
import type { Coordinates } from '@/core/distance/Coordinates';
import { defaultMapCenter } from '@/core/edition/appConfig';
import { height, isIOS } from '@/core/edition/layoutConstants';
import { settings } from '@/core/settings';
import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import type { MapViewHandle } from '@/platform/map/mapView';
import { useActionCreators } from '@/screen/useActionCreators';
import { IconButton } from '@/ui/icons/IconButton';
import { useChunk } from '@/ui/loading/chunk';
import { ChunkPlaceholder } from '@/ui/loading/ChunkPlaceholder';

import { isCenteredOn } from '../isCenteredOn';
import { isInRegion } from '../isInRegion';
import { mapChunk } from '../mapChunk';
import { mapLayout } from '../mapLayout';
import { mapStyle } from '../mapStyle';
import type { MapMarker, MarkerPressHandlers } from '../markers/MapMarker';
import { type UserPosition, useUserPosition } from '../useUserPosition';
import { Attribution } from './Attribution';
import { MarkerView } from './MarkerView';
import { SearchButton, type SearchButtonHandle } from './SearchButton';
import { UserPositionDot } from './UserPositionDot';

const START_DELTAS = { latitudeDelta: 0.1, longitudeDelta: 0.0421 };
const USER_DELTAS = { latitudeDelta: 0.01, longitudeDelta: 0.01 };
const SELECTED_Z_INDEX = 1000;
/** On such a screen the search button would cover the selected pin. */
const isShortScreen = height < 640;

/** A move that is requested before the map is ready waits for it. */
export type ItemsMapHandle = MapViewHandle & {
  /** Without a position of its own the map uses `fallback`, and without either it stays. */
  centerToUserCurrentLocation(fallback?: Coordinates): void;
  /** Tells whether any of the points is in view, or will be when the map has ended its move. */
  showsAnyOf(points: readonly Coordinates[]): boolean;
  /** It is true while the map is centred on the user. */
  readonly isCentered: boolean;
};

type Props = MarkerPressHandlers & {
  ref?: Ref<ItemsMapHandle>;
  markers?: readonly MapMarker[];
  selectedItemID?: number;
  /** The map starts here. Later changes don't move it. */
  mapCenter?: Region;
  /** When true, the map stays where it starts instead of centring on the user. */
  restoreRegion?: boolean;
  /** The screen scrolls with the map, so the mouse wheel zooms only after a press on the map. */
  isInForm?: boolean;
  currentLocationButtonPosition?: 'top' | 'bottom';
  locationButtonStyle?: StyleProp<ViewStyle>;
  showsUserLocation?: boolean;
  checkLocationEnabledInAndroid?: boolean;
  /** An owner that covers the map's bottom edge turns this off, and shows the `Attribution` on top itself. */
  showsAttribution?: boolean;
  onPress?: (coordinate: Coordinates) => void;
  onPanDrag?: () => void;
  /** An owner that shows a route fits it again. */
  onResize?: () => void;
  onCenterChange?: (region: Required<Region>) => void;
  onUserLocationChange?: (position: UserPosition) => void;
  /** The first request for the position failed. A position may still arrive later. */
  onUserLocationUnavailable?: () => void;
  /** The map can't centre on the user, or already is. Owners show all their content instead. */
  onLocationButtonCenteredPress?: () => void;
  /** The map leaves the place that the user searched for, and shows their own position. */
  onResetGooglePlace?: (position: Coordinates) => void;
  /** Without it there is no button to search the shown area. */
  onSearchButtonPress?: (isRetry: boolean) => void;
  /** These are further `MarkerView`s and `MapLine`s. */
  children?: ReactNode;
};

type PinProps = MarkerPressHandlers & { marker: MapMarker; selected: boolean };

/** Markers are rebuilt whenever any item changes, so pins compare them by their fields. */
const arePinsEqual = (a: PinProps, b: PinProps) =>
  isDeepEqual({ ...a, marker: { ...a.marker } }, { ...b, marker: { ...b.marker } });

const Pin = memo(function Pin({ marker, selected, ...handlers }: PinProps) {
  return (
    <MarkerView
      coordinates={marker.location}
      label={marker.label}
      icon={marker.icon}
      text={marker.text}
      color={marker.color}
      selected={selected}
      zIndex={selected ? SELECTED_Z_INDEX : 0}
      onPress={marker.onPressCallback?.(handlers)}
    />
  );
}, arePinsEqual);

/** This is the app's one map. It fills its parent, and shows markers, the user's position and its two buttons. */
export const ItemsMap = ({
  ref,
  markers,
  selectedItemID,
  mapCenter,
  restoreRegion = false,
  isInForm = false,
  currentLocationButtonPosition = isIOS ? 'top' : 'bottom',
  locationButtonStyle,
  showsUserLocation = true,
  checkLocationEnabledInAndroid = true,
  showsAttribution = true,
  onPress,
  onPanDrag,
  onResize,
  onCenterChange,
  onUserLocationChange,
  onUserLocationUnavailable,
  onSingleMarkerPress,
  onMultipleMarkerPress,
  onLocationButtonCenteredPress,
  onResetGooglePlace,
  onSearchButtonPress,
  children,
}: Props) => {
  const { t } = useTranslation();
  const { showError } = useActionCreators();
  const navigation = useNavigation();
  const engine = useChunk(mapChunk).content;
  const mapView = useRef<MapViewHandle>(null);
  const searchButton = useRef<SearchButtonHandle>(null);
  const deferredMove = useRef<() => void>(undefined);
  const [startRegion] = useState(() => ({ ...defaultMapCenter, ...START_DELTAS, ...mapCenter }));
  const region = useRef<Required<Region>>(startRegion);
  const [isReady, setIsReady] = useState(false);
  const [center, setCenter] = useState<Coordinates>();

  const animateToRegion: MapViewHandle['animateToRegion'] = (target) => {
    region.current = { ...region.current, ...target };
    const move = () => mapView.current?.animateToRegion(target);
    if (isReady) move();
    else deferredMove.current = move;
  };

  const fitToCoordinates: MapViewHandle['fitToCoordinates'] = (points, options) => {
    if (points.length === 0) return;
    if (isReady) mapView.current?.fitToCoordinates(points, options);
    else
      deferredMove.current = () => mapView.current?.fitToCoordinates(points, { ...options, animated: false });
  };

  const centerOn = ({ latitude, longitude }: Coordinates) => {
    onResetGooglePlace?.({ latitude, longitude });
    animateToRegion({ latitude, longitude, ...USER_DELTAS });
  };

  /** The user has pressed the location button, and no position has arrived since. */
  const awaitsPosition = useRef(false);
  /** The search takes long enough to open another screen, which the message would seem to be about. */
  const reportNoPosition = () => navigation.isFocused() && showError('home_no_position_message');
  const [userPosition, retryPosition] = useUserPosition({
    isEnabled: isReady,
    followsMoves: showsUserLocation,
    checksServices: checkLocationEnabledInAndroid,
    onChange: (position, isFirst) => {
      if (awaitsPosition.current || (isFirst && !restoreRegion)) centerOn(position);
      awaitsPosition.current = false;
      onUserLocationChange?.(position);
    },
    onUnavailable: () => {
      onUserLocationUnavailable?.();
      if (awaitsPosition.current) reportNoPosition();
      else if (!restoreRegion) onLocationButtonCenteredPress?.();
      awaitsPosition.current = false;
    },
  });
  const isCentered = isCenteredOn(center, userPosition);

  useImperativeHandle(ref, () => ({
    animateToRegion,
    fitToCoordinates,
    centerToUserCurrentLocation: (fallback) => {
      const position = userPosition ?? fallback;
      if (position) centerOn(position);
    },
    showsAnyOf: (points) => points.some((point) => isInRegion(point, region.current)),
    isCentered,
  }));

  const offerSearch = () => {
    if (selectedItemID === undefined) searchButton.current?.showButton();
  };

  const toggleCentering = () => {
    if (userPosition && !isCentered) return centerOn(userPosition);
    if (userPosition) onResetGooglePlace?.(userPosition);
    onLocationButtonCenteredPress?.();
    if (userPosition) return;
    awaitsPosition.current = true;
    retryPosition();
  };

  if (!engine) return <ChunkPlaceholder chunk={mapChunk} />;

  return (
    <View style={styles.container}>
      <engine.MapView
        ref={mapView}
        label={t('accessibility_map')}
        tilesURL={settings.MAP_TILES_URL}
        mapStyle={mapStyle}
        startRegion={startRegion}
        insets={mapLayout.insets}
        isInForm={isInForm}
        onReady={() => {
          setIsReady(true);
          deferredMove.current?.();
          deferredMove.current = undefined;
        }}
        onResize={() => onResize?.()}
        onPress={(coordinate) => {
          onPress?.(coordinate);
          offerSearch();
        }}
        onPanDrag={() => onPanDrag?.()}
        onRegionChangeComplete={(reached) => {
          region.current = reached;
          setCenter({ latitude: reached.latitude, longitude: reached.longitude });
          onCenterChange?.(reached);
          offerSearch();
        }}
      >
        {isReady && (
          <>
            {children}
            {markers?.map((marker) => (
              <Pin
                key={marker.id}
                marker={marker}
                selected={marker.isSelected?.(selectedItemID) ?? false}
                onSingleMarkerPress={onSingleMarkerPress}
                onMultipleMarkerPress={onMultipleMarkerPress}
              />
            ))}
            {showsUserLocation && userPosition && <UserPositionDot coordinates={userPosition} />}
          </>
        )}
      </engine.MapView>
      <IconButton
        icon={isCentered ? 'location-filled' : 'location'}
        color="primary"
        accessibilityLabel={t(
          userPosition && !isCentered ? 'accessibility_center_on_me' : 'accessibility_show_everything',
        )}
        activeOpacity={0.7}
        onPress={toggleCentering}
        style={[
          styles.locationButton,
          mapLayout.buttonPosition[currentLocationButtonPosition],
          locationButtonStyle,
        ]}
      />
      {onSearchButtonPress && (
        <SearchButton
          ref={searchButton}
          isSuspended={isShortScreen && selectedItemID !== undefined}
          onPress={onSearchButtonPress}
        />
      )}
      {showsAttribution && <Attribution />}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { flex: 1 },
  locationButton: {
    ...mapLayout.currentLocationButton,
    width: 40,
    height: 40,
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 0.5,
    borderColor: nativeColor('grey-medium'),
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
});
