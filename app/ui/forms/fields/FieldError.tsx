import { useEffect } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';

import { Typography } from '../../text/Typography';

/** Says what is wrong with a field, also to those who can't see it. Without a message it only keeps its room. */
export const FieldError = ({ id, message }: { id?: string; message?: string }) => {
  useEffect(() => {
    // For phones. Browsers read the alert below by themselves.
    if (message) AccessibilityInfo.announceForAccessibility(message);
  }, [message]);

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
