import { StyleSheet, Text, type TextProps } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { pressableText } from './pressableText';

type Props = Omit<TextProps, 'onPress'> & { onPress: () => void };

/** A link is nested in another text and inherits its font. */
export const TextLink = ({ onPress, style, ...props }: Props) => (
  <Text {...pressableText(onPress)} role="link" {...props} style={[styles.link, style]} />
);

const styles = StyleSheet.create({
  link: { color: nativeColor('links'), textDecorationLine: 'underline' },
});
