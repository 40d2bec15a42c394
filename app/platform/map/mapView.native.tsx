/*
 * Implements the map view, its pins and its lines on phones with MapLibre. The container is
 * measured first, and the native map is mounted once the size inside the insets is known, because
 * every conversion between a region and a camera needs that size. Commands from the parent become
 * cameras that the engine eases to, and the engine's events come back as points and regions. The
 * last touch is shared by the map and its pins, so that a press can be judged by where and when
 * the finger came down.
 */
import {
  type CameraRef,
  Camera as CameraView,
  GeoJSONSource,
  Layer,
  type LngLat,
  Marker,
  Map as NativeMap,
  NetworkManager,
} from '@maplibre/maplibre-react-native';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { ignoreBlindPresses } from '../ignoreBlindPresses';
import {
  type Camera,
  cameraAround,
  cameraForRegion,
  MAX_ZOOM,
  MIN_ZOOM,
  type Point,
  regionOfCamera,
  type Size,
  sizeInside,
} from './camera';
import { resolveMapStyle } from './mapLayers';
import type { MapLineProps, MapPinProps, MapViewProps } from './mapView';
import { toNativeStyle } from './toNativeStyle';

const FLIGHT_DURATION = 500;

// While Android believes that it is offline, the engine requests no tiles, not even from the local server.
if (Platform.OS === 'android') NetworkManager.setConnected(true);

/**
 * The engine puts longitude first, so Lyon is [4.8357, 45.764]. Swapped numbers would still be
 * accepted as a position.
 */
const toLngLat = ({ latitude, longitude }: Point): LngLat => [longitude, latitude];
const toPoint = ([longitude, latitude]: LngLat): Point => ({ latitude, longitude });
const toViewState = ({ center, zoom }: Camera) => ({ center: toLngLat(center), zoom });

/** The engine's own events don't tell where on the screen a press was, and come late, after a wait for a second one. */
let lastTouch: { pageX: number; pageY: number; timeStamp: number } | undefined;

/**
 * The recorded touch stands in for the engine's native event, and is undefined if no touch has
 * been recorded yet.
 */
const handlePress = ({ currentTarget }: { currentTarget: unknown }, onPress: () => void) =>
  ignoreBlindPresses(onPress)({ currentTarget, nativeEvent: lastTouch });

export const MapView = ({
  ref,
  label,
  tilesURL,
  mapStyle,
  startRegion,
  insets,
  onReady,
  onResize,
  onPress,
  onPanDrag,
  onRegionChangeComplete,
  children,
}: MapViewProps) => {
  const cameraView = useRef<CameraRef>(null);
  /** During a flight this is the zoom on which it will end. */
  const zoom = useRef<number>(undefined);
  const [size, setSize] = useState<Size>();
  // This reads the latest callback without making the effect depend on it, so a new callback alone
  // reports no resize. Nothing is reported before the first layout.
  const reportSize = useEffectEvent(() => size && onResize());
  useEffect(() => void reportSize(), [size]);

  // Without a dependency list the handle is rebuilt after each render, so its methods see the
  // current size. Until there is one they do nothing.
  useImperativeHandle(ref, () => {
    const move = (camera: Camera, animated: boolean) => {
      // The zoom is stored before the flight starts, so a region without deltas that is requested
      // midway keeps the zoom of the destination and not a passing one.
      zoom.current = camera.zoom;
      cameraView.current?.easeTo({ ...toViewState(camera), duration: animated ? FLIGHT_DURATION : 0 });
    };
    return {
      animateToRegion: (region) =>
        size &&
        move(cameraForRegion(region, size, zoom.current ?? cameraForRegion(startRegion, size).zoom), true),
      fitToCoordinates: (points, { edgePadding, animated = true } = {}) =>
        size && move(cameraAround(points, size, edgePadding), animated),
    };
  });

  return (
    <View
      testID="map"
      style={styles.container}
      onTouchStart={({ nativeEvent: { pageX, pageY } }) => {
        // The time is taken when the finger comes down, since the engine reports the press later.
        lastTouch = { pageX, pageY, timeStamp: performance.now() };
      }}
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setSize(sizeInside(layout, insets))}
    >
      {size && (
        <NativeMap
          accessibilityLabel={label}
          mapStyle={toNativeStyle(tilesURL, resolveMapStyle(mapStyle))}
          contentInset={insets}
          // A surface view would ignore the opacity and transforms of screen transitions.
          androidView="texture"
          attribution={false}
          compass={false}
          logo={false}
          touchRotate={false}
          touchPitch={false}
          onDidFinishLoadingStyle={onReady}
          onPress={(event) => handlePress(event, () => onPress(toPoint(event.nativeEvent.lngLat)))}
          onRegionWillChange={({ nativeEvent }) => nativeEvent.userInteraction && onPanDrag()}
          onRegionDidChange={({ nativeEvent }) => {
            // Gestures change the zoom as well, so the value is taken over from the engine
            // whenever a movement ends.
            zoom.current = nativeEvent.zoom;
            onRegionChangeComplete(
              regionOfCamera({ center: toPoint(nativeEvent.center), zoom: nativeEvent.zoom }, size),
            );
          }}
        >
          <CameraView
            ref={cameraView}
            initialViewState={toViewState(cameraForRegion(startRegion, size))}
            minZoom={MIN_ZOOM}
            maxZoom={MAX_ZOOM}
          />
          {children}
        </NativeMap>
      )}
    </View>
  );
};

/** The engine handles the touches on its markers, so a `Pressable` inside one would never be pressed. */
export const MapPin = ({ coordinates, anchor, label, selected, zIndex, onPress, children }: MapPinProps) => (
  <Marker
    lngLat={toLngLat(coordinates)}
    anchor={anchor}
    style={{ zIndex }}
    onPress={(event) => {
      // A press on a pin must not also count as a press on the map below it. This holds for a pin
      // without a handler too.
      event.stopPropagation();
      if (onPress) handlePress(event, onPress);
    }}
  >
    <View
      accessible={!!label}
      role={onPress ? 'button' : 'img'}
      aria-label={label}
      aria-selected={selected}
      onAccessibilityTap={onPress}
    >
      {children}
    </View>
  </Marker>
);

/**
 * The data are rebuilt from the points on each render, with longitude first as GeoJSON requires.
 */
export const MapLine = ({ points, color, width }: MapLineProps) => (
  <GeoJSONSource data={{ type: 'LineString', coordinates: points.map(toLngLat) }}>
    <Layer
      type="line"
      layout={{ 'line-cap': 'round', 'line-join': 'round' }}
      paint={{ 'line-color': color, 'line-width': width }}
    />
  </GeoJSONSource>
);

const styles = StyleSheet.create({ container: { flex: 1 } });
