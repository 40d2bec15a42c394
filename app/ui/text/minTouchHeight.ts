import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

const MIN_TOUCH_SIZE = 44;

/**
 * Padding grows a line of text to the minimum touch target, and negative margins keep the layout around it unchanged.
 */
export const minTouchHeight = (style: StyleProp<TextStyle>): TextStyle | undefined => {
  const { lineHeight = 0, height, ...flat } = StyleSheet.flatten(style) ?? {};
  const {
    margin = 0,
    marginVertical = margin,
    marginTop = marginVertical,
    marginBottom = marginVertical,
  } = flat;
  const { padding = 0, paddingVertical = padding } = flat;
  const { paddingTop = paddingVertical, paddingBottom = paddingVertical } = flat;
  const grow = (MIN_TOUCH_SIZE - lineHeight) / 2;
  const edges = [marginTop, marginBottom, paddingTop, paddingBottom];
  if (grow <= 0 || height !== undefined || !edges.every((edge) => typeof edge === 'number')) return undefined;
  const [top = 0, bottom = 0, innerTop = 0, innerBottom = 0] = edges;
  return {
    marginTop: top - grow,
    marginBottom: bottom - grow,
    paddingTop: innerTop + grow,
    paddingBottom: innerBottom + grow,
  };
};
