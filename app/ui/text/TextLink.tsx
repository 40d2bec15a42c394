import { StyleSheet, Text, type TextProps } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { pressableText } from './pressableText';

type Props = Omit<TextProps, 'onPress'> & { onPress: () => void };

/** A piece of a longer text that can be pressed. It looks like the text around it, underlined. */
export const TextLink = ({ onPress, style, ...props }: Props) => (
  <Text {...pressableText(onPress)} role="link" {...props} style={[styles.link, style]} />
);

const styles = StyleSheet.create({
  link: { color: nativeColor('links'), textDecorationLine: 'underline' },
});
