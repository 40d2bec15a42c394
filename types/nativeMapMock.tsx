/** This stands in for the phones' map engine. It is ready at once, and a camera move ends as soon as it starts. */
import {
  createContext,
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
} from 'react';
import { Pressable, View } from 'react-native';

type Children = { children?: ReactNode };
type ViewState = { center: [number, number]; zoom: number };

type MapProps = Children & {
  accessibilityLabel: string;
  onDidFinishLoadingStyle: () => void;
  onRegionDidChange: (event: { nativeEvent: ViewState }) => void;
};

const MapContext = createContext<MapProps | undefined>(undefined);

/** A test presses the map with `fireEvent.press(map, { nativeEvent: { lngLat } })`. */
export const Map = (props: MapProps) => {
  const reportReady = useEffectEvent(props.onDidFinishLoadingStyle);
  useEffect(() => reportReady(), []);
  return (
    <MapContext value={props}>
      <View {...props} />
    </MapContext>
  );
};

export const Camera = ({ ref }: { ref: Ref<{ easeTo(state: ViewState): void }> }) => {
  const map = use(MapContext);
  useImperativeHandle(ref, () => ({ easeTo: (nativeEvent) => map?.onRegionDidChange({ nativeEvent }) }));
  return null;
};

export const Marker = ({ onPress, children }: Children & { onPress: (event: object) => void }) => (
  <Pressable accessible={false} onPress={() => onPress({ stopPropagation() {} })}>
    {children}
  </Pressable>
);

export const GeoJSONSource = () => null;
export const Layer = () => null;
export const NetworkManager = { setConnected() {} };
