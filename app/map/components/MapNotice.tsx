import { StyleSheet, View } from 'react-native';

import { width } from '@/core/edition/layoutConstants';
import { Typography } from '@/ui/text/Typography';
import { useAnnouncement } from '@/ui/text/useAnnouncement';

/** A notice and the search button lie over the map with the same background, which white text is legible on. */
export const OVERLAY_COLOR = 'rgba(64, 64, 64, 0.88)';

const LOCATION_BUTTON_SPACE = 56;

/** Says over the map why it lacks what the user may expect. Screen readers read it out when it appears. */
export const MapNotice = ({ text }: { text: string }) => {
  useAnnouncement(text);
  return (
    <View role="alert" style={styles.notice}>
      <Typography variant="footnote" color="surface" align="center">
        {text}
      </Typography>
    </View>
  );
};

const styles = StyleSheet.create({
  notice: {
    // On a narrow phone a long text would cover the location button.
    maxWidth: Math.min(240, width - 2 * LOCATION_BUTTON_SPACE),
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: OVERLAY_COLOR,
  },
});
