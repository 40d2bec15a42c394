import { StyleSheet, View } from 'react-native';

import { Typography } from '../../text/Typography';
import { useAnnouncement } from '../../text/useAnnouncement';

/** The message is also announced to screen readers. Without one, the view still reserves its height. */
export const FieldError = ({ id, message }: { id?: string; message?: string }) => {
  useAnnouncement(message);
  return (
    <View id={id} style={styles.container}>
      {message !== undefined && (
        <Typography role="alert" variant="overline" color="error">
          {message}
        </Typography>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { marginTop: 2, minHeight: 16 },
});
