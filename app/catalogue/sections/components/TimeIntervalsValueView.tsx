/*
 * Shows opening times as one of three things: a label for closed, a label for open all day, or one
 * line of text per interval. The list is compared with the whole-day encodings while its times
 * still have their seconds, which are cut off just before display.
 */
import { View } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';

import type { TimeInterval } from '../sectionRecord';
import { ValueText } from './ValueText';
import type { ValueAlignment, ValueViewProps } from './ValueViewProps';

type LabelProps = { align?: ValueAlignment };

export const CloseLabel = ({ align }: LabelProps) => {
  const { t } = useTranslation();
  return (
    <ValueText align={align} color="grey-dark">
      {t('general_text_place_closed')}
    </ValueText>
  );
};

export const Open24HLabel = ({ align }: LabelProps) => {
  const { t } = useTranslation();
  return (
    <ValueText align={align} color="grey-dark">
      {t('general_text_place_open_24h')}
    </ValueText>
  );
};

/**
 * Keeps the first five characters, so "08:30:00" becomes "08:30".
 */
const withoutSeconds = (time: string) => time.slice(0, 5);

export const TimeIntervalBox = ({ from, to, align }: TimeInterval & LabelProps) => (
  <ValueText align={align}>{`${withoutSeconds(from)} - ${withoutSeconds(to)}`}</ValueText>
);

export const TimeIntervalsBox = ({
  intervals,
  align,
}: LabelProps & { intervals: readonly TimeInterval[] }) => (
  <View>
    {intervals.map((interval, index) => (
      <TimeIntervalBox key={index} {...interval} align={align} />
    ))}
  </View>
);

/** The server encodes "all day" in two ways. */
const WHOLE_DAYS = ['00:00:00-00:00:00', '00:00:00-12:00:00 12:00:00-00:00:00'];

/**
 * Joins the intervals in the order given and needs an exact match, so 00:00:00 to 12:00:00
 * followed by 12:00:00 to 00:00:00 counts as a whole day, but the same two in reverse order don't.
 */
const isWholeDay = (intervals: readonly TimeInterval[]) =>
  WHOLE_DAYS.includes(intervals.map(({ from, to }) => `${from}-${to}`).join(' '));

/** An empty list of intervals means closed. */
export const TimeIntervalsValueView = ({
  value,
  align,
}: ValueViewProps<readonly TimeInterval[] | null | undefined>) => {
  if (!value || value.length === 0) return <CloseLabel align={align} />;
  return isWholeDay(value) ? (
    <Open24HLabel align={align} />
  ) : (
    <TimeIntervalsBox intervals={value} align={align} />
  );
};
