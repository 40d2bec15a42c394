import { StyleSheet } from 'react-native';

import { type Chunk, useChunk } from './chunk';
import { FailureMessage } from './FailureMessage';
import { Spinner } from './Spinner';

type Props = { chunk: Chunk<unknown>; onBack?: () => void };

/** Fills the place of a component until its chunk is loaded: with a spinner, or with the failure and a retry. */
export const ChunkPlaceholder = ({ chunk, onBack }: Props) =>
  useChunk(chunk).status === 'failed' ? (
    <FailureMessage failure="offline" onRetry={chunk.retry} onBack={onBack} />
  ) : (
    <Spinner style={styles.spinner} />
  );

const styles = StyleSheet.create({ spinner: { flex: 1 } });
