import { StyleSheet } from 'react-native';

import { FailureMessage, failureOfRequest } from './FailureMessage';
import { Spinner } from './Spinner';

type Props = {
  /** It is undefined while the request is under way. */
  failure: unknown;
  onRetry: () => void;
};

/** Fills a screen until what it shows has arrived: with a spinner, or with the failure and a retry. */
export const LoadingPlaceholder = ({ failure, onRetry }: Props) =>
  failure ? (
    <FailureMessage failure={failureOfRequest(failure)} onRetry={onRetry} />
  ) : (
    <Spinner size="large" style={styles.spinner} />
  );

const styles = StyleSheet.create({ spinner: { flex: 1 } });
