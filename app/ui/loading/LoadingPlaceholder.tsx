import { StyleSheet } from 'react-native';

import { FailureMessage, failureOfRequest } from './FailureMessage';
import { Spinner } from './Spinner';

type Props = {
  /** It is undefined while the request is under way. */
  failure: unknown;
  /** Says what could not be loaded, unless the connection is lost. */
  failureText: string;
  onRetry: () => void;
};

/** Fills a screen until what it shows has arrived: with a spinner, or with the failure and a retry. */
export const LoadingPlaceholder = ({ failure, failureText, onRetry }: Props) =>
  failure ? (
    <FailureMessage failure={failureOfRequest(failure)} unknownText={failureText} onRetry={onRetry} />
  ) : (
    <Spinner size="large" style={styles.spinner} />
  );

const styles = StyleSheet.create({ spinner: { flex: 1 } });
