import type { NativeScrollEvent } from 'react-native';

const CLOSE = 20;

type Position = Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>;

export const isCloseToBottom = ({ layoutMeasurement, contentOffset, contentSize }: Position) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - CLOSE;
