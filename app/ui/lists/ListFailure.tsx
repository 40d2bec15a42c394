import { StyleSheet, View } from 'react-native';

import { FailureMessage, failureOfRequest } from '../loading/FailureMessage';

type Props = { error: unknown; offlineText?: string; onRetry: () => void };

/** Takes the place of the empty message, so that a list that failed to load doesn't look like one without rows. */
export const ListFailure = ({ error, ...props }: Props) => (
  <View style={styles.failure}>
    <FailureMessage failure={failureOfRequest(error)} {...props} />
  </View>
);

const styles = StyleSheet.create({
  failure: { flexGrow: 1, minHeight: 240 },
});
