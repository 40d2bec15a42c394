import type { Ref } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { ColorName } from '@/core/theme/palette';

import { AnimatableView } from '../animation/AnimatableView';
import type { AnimatedComponent } from '../animation/useAnimations';
import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { Spinner } from '../loading/Spinner';
import { Icon, type IconProps } from './Icon';

type Props = Omit<TouchableProps, 'ref' | 'children' | 'style' | 'accessibilityLabel'> & {
  ref?: Ref<AnimatedComponent>;
  icon: IconProps['icon'];
  /** The label is required, and must be translated, because the button has no visible text. */
  accessibilityLabel: string;
  color?: ColorName;
  nativeColor?: string;
  size?: number;
  iconStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
  /** Any order, including 0, keeps the icon invisible until its entrance. */
  animationOrder?: number;
  /** A spinner replaces the icon, and the button keeps the focus. */
  loading?: boolean;
};

export const IconButton = ({
  ref,
  icon,
  color,
  nativeColor,
  size = 24,
  iconStyle,
  animationOrder,
  loading,
  disabled,
  ...props
}: Props) => (
  <Touchable {...props} aria-busy={loading} disabled={disabled || loading}>
    <AnimatableView ref={ref} animationOrder={animationOrder} style={styles.container}>
      {loading ? (
        <Spinner color={color} />
      ) : (
        <Icon icon={icon} size={size} tintColor={color} nativeTintColor={nativeColor} style={iconStyle} />
      )}
    </AnimatableView>
  </Touchable>
);

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
});
