import { ActivityIndicator, StyleSheet } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { type Chunk, useChunk } from './chunk';
import { FailureMessage } from './FailureMessage';

type Props = { chunk: Chunk<unknown>; onBack?: () => void };

/** Fills the place of a component until its chunk is loaded: with a spinner, or with the failure and a retry. */
export const ChunkPlaceholder = ({ chunk, onBack }: Props) =>
  useChunk(chunk).status === 'failed' ? (
    <FailureMessage failure="load" onRetry={chunk.retry} onBack={onBack} />
  ) : (
    <ActivityIndicator color={nativeColor('brand')} style={styles.spinner} />
  );

const styles = StyleSheet.create({ spinner: { flex: 1 } });
