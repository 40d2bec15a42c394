import { StyleSheet, View } from 'react-native';

import { Separator } from '@/ui/cells/Separator';
import { Typography } from '@/ui/text/Typography';

type Props = { overline?: string; title: string; text: string };

/** Shows a centred text under its ruled title. */
export const TextSheet = ({ overline, title, text }: Props) => (
  <View>
    {!!overline && (
      <Typography variant="footnote" align="center">
        {overline.toUpperCase()}
      </Typography>
    )}
    <Typography variant="title-3" align="center" role="heading" style={styles.title}>
      {title}
    </Typography>
    <Separator color="primary" style={styles.rule} />
    <Typography align="center">{text}</Typography>
  </View>
);

export const textDrawerStyle = { paddingVertical: 24, paddingHorizontal: 28 };

const styles = StyleSheet.create({
  /** The margin keeps a long title clear of the drawer's close button. */
  title: { marginHorizontal: 12 },
  rule: { marginVertical: 24 },
});
