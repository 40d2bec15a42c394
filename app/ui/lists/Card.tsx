import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { Touchable } from '../buttons/Touchable';

type Props = ViewProps & {
  onPress?: () => void;
  marginTop?: number;
  marginBottom?: number;
  /** Fills the height that there is. */
  expand?: boolean;
  /** For a list that grows from the bottom: what is in it stands on its head, and the card back on its feet. */
  inverted?: boolean;
  /** Of the area inside that can be pressed. */
  containerStyle?: StyleProp<ViewStyle>;
};

export const DEFAULT_CARD_MARGIN = 4;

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
        // A list that shows the card when it is empty puts its own way of standing upright here.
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
