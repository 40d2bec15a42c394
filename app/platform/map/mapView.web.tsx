import { marker as createMarker, divIcon, polyline } from 'leaflet';
import {
  createContext,
  type CSSProperties,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';

import { ignoreBlindPresses } from '../ignoreBlindPresses';
import { BrowserMap, toLatLng } from './browser/BrowserMap';
import { leafletStyles } from './browser/leafletStyles';
import { resolveMapStyle } from './mapLayers';
import type { MapLineProps, MapPinProps, MapViewProps } from './mapView';

const MapContext = createContext<BrowserMap | undefined>(undefined);

export const MapView = (props: MapViewProps) => {
  const { ref, label, mapStyle, children } = props;
  const container = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<BrowserMap>();
  const getProps = useEffectEvent(() => props);

  useEffect(() => {
    const element = container.current;
    if (!element) return undefined;
    let created: BrowserMap | undefined;
    const observer = new ResizeObserver(() => {
      // A covered screen has no size, and the region of such a map would be absurd.
      if (element.clientWidth === 0 || element.clientHeight === 0) return;
      if (created) {
        created.leaflet.invalidateSize();
        getProps().onResize();
      } else setMap((created = new BrowserMap(element, () => getProps())));
    });
    observer.observe(element);
    return () => {
      observer.disconnect();
      created?.close();
    };
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: (region) => map?.animateToRegion(region),
      fitToCoordinates: (points, options) => map?.fitToCoordinates(points, options),
    }),
    [map],
  );

  useEffect(() => {
    if (map) getProps().onReady();
  }, [map]);

  return (
    <>
      <style href="leaflet" precedence="default">
        {leafletStyles}
      </style>
      <div
        ref={container}
        role="region"
        aria-label={label}
        style={{ ...styles.map, background: resolveMapStyle(mapStyle).townColor }}
      />
      {map && <MapContext value={map}>{children}</MapContext>}
    </>
  );
};

const createPin = () => {
  const element = document.createElement('div');
  const icon = divIcon({ html: element, className: '', iconSize: [0, 0] });
  // A click on a pin is no click on the map. Leaflet can't tell, since React has replaced the clicked node by then.
  element.addEventListener('click', (event) => event.stopPropagation());
  return { element, marker: createMarker([0, 0], { icon, keyboard: false }) };
};

export const MapPin = ({ coordinates, anchor, label, selected, zIndex, onPress, children }: MapPinProps) => {
  const map = use(MapContext);
  const [{ element, marker }] = useState(createPin);
  const { latitude, longitude } = coordinates;

  useLayoutEffect(() => {
    marker.setLatLng([latitude, longitude]).setZIndexOffset(zIndex);
  }, [marker, latitude, longitude, zIndex]);

  useLayoutEffect(() => {
    map?.leaflet.addLayer(marker);
    return () => void marker.remove();
  }, [map, marker]);

  const style = { ...styles.pin, ...styles[anchor] };
  return createPortal(
    onPress ? (
      <button
        type="button"
        aria-label={label}
        aria-pressed={selected}
        style={{ ...style, cursor: 'pointer' }}
        // A click that comes from the keyboard has no `detail`.
        onClick={ignoreBlindPresses(({ detail }) => (detail === 0 || !map?.wasDragged) && onPress())}
        onFocus={({ target }) => target.matches(':focus-visible') && map?.bringIntoView(coordinates)}
      >
        {children}
      </button>
    ) : (
      <div role="img" aria-label={label} aria-hidden={!label} style={{ ...style, pointerEvents: 'none' }}>
        {children}
      </div>
    ),
    element,
  );
};

export const MapLine = ({ points, color, width }: MapLineProps) => {
  const map = use(MapContext);
  useEffect(() => {
    const line = polyline(points.map(toLatLng), { color, weight: width, interactive: false });
    map?.leaflet.addLayer(line);
    return () => void line.remove();
  }, [map, points, color, width]);
  return null;
};

const styles = {
  /** The isolation keeps Leaflet's high z-indexes from covering the app's own views. */
  map: { position: 'absolute', inset: 0, isolation: 'isolate', outlineOffset: -2 },
  pin: { position: 'absolute', display: 'flex', padding: 0, border: 0, borderRadius: 8, background: 'none' },
  bottom: { transform: 'translate(-50%, -100%)' },
  center: { transform: 'translate(-50%, -50%)' },
} satisfies Record<string, CSSProperties>;
