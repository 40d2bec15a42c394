import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { Touchable } from '../buttons/Touchable';

type Props = ViewProps & {
  onPress?: () => void;
  marginTop?: number;
  marginBottom?: number;
  /** The card grows to fill the available height. */
  expand?: boolean;
  /** An inverted list flips its content, and this flips the card back upright. */
  inverted?: boolean;
  /** This style applies to the pressable area inside the card. */
  containerStyle?: StyleProp<ViewStyle>;
};

const DEFAULT_CARD_MARGIN = 4;

export const Card = ({
  onPress,
  marginTop = DEFAULT_CARD_MARGIN,
  marginBottom = DEFAULT_CARD_MARGIN,
  expand = false,
  inverted = false,
  style,
  containerStyle,
  children,
  ...props
}: Props) => {
  const contentStyle = [expand && styles.expanded, containerStyle];
  return (
    <View
      {...props}
      style={[
        styles.card,
        { marginTop, marginBottom },
        expand && styles.expanded,
        inverted && styles.inverted,
        // An inverted list passes its own counter-transform to its empty component, and that one must win.
        style,
      ]}
    >
      {onPress ? (
        <Touchable activeOpacity={0.5} hitSlop={null} onPress={onPress} style={contentStyle}>
          {children}
        </Touchable>
      ) : (
        <View style={contentStyle}>{children}</View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    backgroundColor: nativeColor('surface'),
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.18,
    shadowRadius: 1,
    elevation: 1,
  },
  expanded: { flexGrow: 1 },
  inverted: { transform: [{ scaleY: -1 }] },
});
