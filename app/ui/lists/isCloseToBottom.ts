/*
 * Tells whether at most 20 units of content remain below the visible part. Content shorter than
 * that part counts at offset 0.
 */
import type { NativeScrollEvent } from 'react-native';

const THRESHOLD = 20;

type Position = Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>;

export const isCloseToBottom = ({ layoutMeasurement, contentOffset, contentSize }: Position) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - THRESHOLD;
