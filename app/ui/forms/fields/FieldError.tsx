import { useEffect } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';

import { Typography } from '../../text/Typography';

/** The message is also announced to screen readers. Without one, the view still reserves its height. */
export const FieldError = ({ id, message }: { id?: string; message?: string }) => {
  useEffect(() => {
    // Only phones need this call, because browsers announce the alert role by themselves.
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
