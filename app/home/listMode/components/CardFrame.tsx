import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { nativeColor, stylesForShadowInCurrentTheme } from '@/core/theme/currentTheme';
import { Touchable } from '@/ui/buttons/Touchable';

import { CardImage } from '../../overview/components/CardImage';
import {
  CAROUSEL_CARD_BORDER_RADIUS,
  CAROUSEL_CARD_HEIGHT,
  CAROUSEL_CARD_WIDTH,
  GRID_CARD_BORDER_RADIUS,
  GRID_CARD_WIDTH,
} from '../cardSizes';

export type CardVariant = 'large' | 'small';

type Props = {
  variant: CardVariant;
  imageURL: string | null | undefined;
  /** It shows until the image has loaded, for a card that has no texts of its own. */
  placeholder?: string;
  accessibilityLabel: string;
  /** Only a carousel's active card is a tab stop. The arrow keys lead to the others. */
  isActive: boolean;
  onPress: () => void;
  /** The children lie above the pressable image, since a button must not contain other buttons. */
  children?: ReactNode;
};

const BOXES = {
  large: {
    width: CAROUSEL_CARD_WIDTH,
    height: CAROUSEL_CARD_HEIGHT,
    borderRadius: CAROUSEL_CARD_BORDER_RADIUS,
  },
  small: { width: GRID_CARD_WIDTH, height: GRID_CARD_WIDTH, borderRadius: GRID_CARD_BORDER_RADIUS },
};
/** The gradient reaches just above the texts, which take up more of a small card. A card without texts has none. */
const GRADIENT_TOPS = { large: '45%', small: '30%' } as const;

export const CardFrame = ({
  variant,
  imageURL,
  placeholder,
  accessibilityLabel,
  isActive,
  onPress,
  children,
}: Props) => {
  const { borderRadius } = BOXES[variant];
  return (
    <View style={[styles.card, styles.shadow, BOXES[variant]]}>
      <Touchable
        accessibilityLabel={accessibilityLabel}
        tabIndex={isActive ? 0 : -1}
        hitSlop={null}
        activeOpacity={0.8}
        onPress={onPress}
        style={[styles.press, { borderRadius }]}
      >
        <CardImage
          url={imageURL}
          placeholder={placeholder}
          borderRadius={borderRadius}
          gradientTop={children ? GRADIENT_TOPS[variant] : '100%'}
        />
      </Touchable>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { backgroundColor: nativeColor('primary'), userSelect: 'none' },
  /** Side cards keep their shadow too, because switching it would repaint two cards in the middle of a swipe. */
  shadow: stylesForShadowInCurrentTheme('carouselCardShadow'),
  press: { flex: 1, outlineOffset: 2 },
});
