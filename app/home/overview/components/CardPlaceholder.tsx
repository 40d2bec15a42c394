import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/text/Typography';

/** The card's button has the same name, so screen readers skip this one. */
export const CardPlaceholder = ({ text }: { text: string }) => (
  <View aria-hidden style={styles.placeholder}>
    <Typography variant="title-2-bold" align="center">
      {text}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  placeholder: { ...StyleSheet.absoluteFill, justifyContent: 'center', padding: 16 },
});
