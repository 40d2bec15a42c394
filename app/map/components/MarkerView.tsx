import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { Coordinates } from '@/core/distance/Coordinates';
import { nativeColor } from '@/core/theme/currentTheme';
import { nativeDriver } from '@/ui/animation/nativeDriver';
import { Icon } from '@/ui/icons/Icon';
import { iconExists } from '@/ui/icons/iconExists';
import { Typography } from '@/ui/text/Typography';

import { markerSize, selectedMarkerSize } from '../mapLayout';
import { MapPin } from './MapPin';

const DEFAULT_COLOR = 'rgb(89, 89, 89)';

/** The head is the round part of the pin. `outline` is the width of the white rim that sets overlapping pins apart. */
const LOOKS = {
  normal: {
    pin: 'marker',
    size: markerSize,
    headHeight: 35,
    outline: 1.5,
    iconSize: 16,
    dotSize: 11,
    variant: 'headline',
  },
  selected: {
    pin: 'marker-selected',
    size: selectedMarkerSize,
    headHeight: 66,
    outline: 2.5,
    iconSize: 28,
    dotSize: 23,
    variant: 'title-2-bold',
  },
} as const;

type Look = (typeof LOOKS)[keyof typeof LOOKS];

type Content = {
  /** This is an icon name or an image URL. */
  icon?: string | null;
  /** The pin shows a text in place of its icon, and a dot when it has neither. */
  text?: string;
};

type Props = Content & {
  coordinates: Coordinates;
  /** Screen readers announce the pin by this name. */
  label?: string;
  color?: string;
  selected?: boolean;
  zIndex?: number;
  onPress?: () => void;
};

const PinContent = ({ icon, text, look }: Content & { look: Look }) => {
  if (text)
    return (
      <Typography variant={look.variant} color="onPrimary" allowFontScaling={false}>
        {text}
      </Typography>
    );
  if (icon)
    return (
      <Icon icon={iconExists(icon) ? icon : 'categories-fallback'} size={look.iconSize} tintColor="surface" />
    );
  return <View style={[styles.dot, { width: look.dotSize, height: look.dotSize }]} />;
};

/** Lets a pin spring up from its tip, starting at the size of an unselected one. */
const Growing = ({ children }: { children: ReactNode }) => {
  const [scale] = useState(() => new Animated.Value(markerSize / selectedMarkerSize));
  useEffect(() => {
    const spring = Animated.spring(scale, { toValue: 1, speed: 20, bounciness: 7, ...nativeDriver });
    spring.start();
    return () => spring.stop();
  }, [scale]);
  return <Animated.View style={[styles.growing, { transform: [{ scale }] }]}>{children}</Animated.View>;
};

export const MarkerView = ({ icon, text, color, selected = false, zIndex = 0, ...pinProps }: Props) => {
  const look = selected ? LOOKS.selected : LOOKS.normal;
  const { size, outline } = look;
  const pin = (
    <View style={{ width: size, height: size }}>
      <Icon
        icon={look.pin}
        size={size + 3 * outline}
        tintColor="surface"
        style={[styles.layer, { top: -1.2 * outline, left: -1.5 * outline }]}
      />
      <Icon icon={look.pin} size={size} nativeTintColor={color || DEFAULT_COLOR} style={styles.layer} />
      <View style={[styles.head, { height: look.headHeight }]}>
        <PinContent icon={icon} text={text} look={look} />
      </View>
    </View>
  );
  return (
    <MapPin {...pinProps} anchor="bottom" selected={selected} zIndex={zIndex}>
      {selected ? <Growing>{pin}</Growing> : pin}
    </MapPin>
  );
};

const styles = StyleSheet.create({
  growing: { transformOrigin: 'bottom' },
  layer: { position: 'absolute' },
  head: { alignItems: 'center', justifyContent: 'center' },
  dot: { borderRadius: selectedMarkerSize, backgroundColor: nativeColor('surface') },
});
