/*
 * Draws one month as a grid of days and reports the new selection after each press. The selection
 * belongs to the owner, while the calendar itself keeps a cursor day, from which the visible
 * month, the tab stop and the arrow-key movement all derive. Turning the month or pressing an
 * arrow key moves only the cursor. Pressing a day moves the cursor too, and then lets `chooseDay`
 * work out the days passed to `onChange`.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { dayjs, localizedDate } from '@/core/dates/dateLocale';
import { getFormattedDateString } from '@/core/dates/dateRanges';
import { capitalize } from '@/core/texts/textHelpers';
import { nativeColor } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';
import { useClock } from '@/core/time/useClock';
import { useTranslation } from '@/localisation/useTranslation';

import { Touchable } from '../../buttons/Touchable';
import { IconButton } from '../../icons/IconButton';
import { Typography } from '../../text/Typography';
import { CALENDAR_TYPE_PERIOD, CALENDAR_TYPE_SINGLE_DATE, type CalendarType, chooseDay } from './chooseDay';

type Props = {
  type?: CalendarType;
  /** The days are local "YYYY-MM-DD" texts. A period lists all its days in order. */
  selectedDays: readonly string[];
  /**
   * This receives the whole new selection, not just the pressed day. It shows only after the owner
   * passes it back as `selectedDays`.
   */
  onChange: (days: string[]) => void;
};

/**
 * Any other key finds undefined here, so `moveWithKey` leaves it to the browser.
 */
const DAYS_FOR_KEY: Record<string, number | undefined> = {
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: -7,
  ArrowDown: 7,
};
/**
 * These are offsets from the first column, not weekday numbers, because the first day of the week
 * depends on the locale.
 */
const WEEK = [0, 1, 2, 3, 4, 5, 6];
/**
 * The bands' `top` of 6 centres this size in a cell of height 42, as (42 - 30) / 2, so the three
 * numbers must change together.
 */
const DAY_SIZE = 30;

/** Lets the user choose a day, several days or a period. It opens on the first chosen day's month, or today's. */
export const MonthCalendar = ({ type = CALENDAR_TYPE_SINGLE_DATE, selectedDays, onChange }: Props) => {
  const { t, locale } = useTranslation();
  const today = useClock(() => getFormattedDateString(new Date()));
  // The cursor decides the month and is the only tab stop among the days. The arrow keys move it.
  const [cursor, setCursor] = useState({ day: selectedDays[0] ?? today, takesFocus: false });
  const cursorCell = useRef<View>(null);

  // The effect runs after the render, when the ref already points to the new cursor's cell, even
  // in another month. `takesFocus` starts as false, so the calendar does not grab the focus when
  // it appears.
  useEffect(() => {
    if (cursor.takesFocus) cursorCell.current?.focus();
  }, [cursor]);

  const month = localizedDate(cursor.day, locale).startOf('month');
  // This can fall in the previous month.
  const firstCell = month.startOf('week');
  // The bracket counts the blank cells before the 1st, and adding 7 keeps the difference from
  // going negative. March 2026 starts on a Sunday: in a week from Monday that is (0 - 1 + 7) % 7 =
  // 6 blanks, and 6 + 31 = 37 cells need 6 rows. In a week from Sunday there are no blanks, and 5
  // rows are enough.
  const weekCount = Math.ceil((((month.day() - firstCell.day() + 7) % 7) + month.daysInMonth()) / 7);

  // `month` is the first of its month, so the cursor lands on the 1st and no short month can cut
  // the day off. The focus stays on the arrow button, which can be pressed again.
  const turnMonth = (months: number) =>
    setCursor({ day: getFormattedDateString(month.add(months, 'month')), takesFocus: false });

  const moveWithKey = (event: KeyboardEvent) => {
    const days = DAYS_FOR_KEY[event.key];
    if (!days) return;
    event.preventDefault();
    // The step may leave the month: ArrowDown on 2026-03-28 gives 2026-04-04, and the grid turns
    // to April.
    setCursor({ day: getFormattedDateString(dayjs(cursor.day).add(days, 'day')), takesFocus: true });
  };

  const renderDay = (date: dayjs.Dayjs) => {
    const day = getFormattedDateString(date);
    // Days of the neighbouring months become empty cells, which keep the columns aligned and
    // cannot be pressed.
    if (date.month() !== month.month()) return <View key={day} style={styles.cell} />;
    const isSelected = selectedDays.includes(day);
    const isInPeriod = isSelected && type === CALENDAR_TYPE_PERIOD;
    // Days in a period sit on the band's colour instead of the filled circle, so they need a
    // different text colour.
    const selectedColor: ColorName = isInPeriod ? 'primary' : 'onPrimary';
    const plainColor: ColorName = day === today ? 'links' : 'primary';
    return (
      <Touchable
        key={day}
        ref={day === cursor.day ? cursorCell : undefined}
        accessibilityLabel={date.format('dddd D MMMM YYYY')}
        accessibilityState={{ selected: isSelected }}
        aria-pressed={isSelected}
        tabIndex={day === cursor.day ? 0 : -1}
        hitSlop={null}
        activeOpacity={0.6}
        onPress={() => {
          // The arrow keys then continue from the pressed day.
          setCursor({ day, takesFocus: false });
          onChange(chooseDay(type, selectedDays, day));
        }}
        style={styles.cell}
      >
        {isInPeriod && day !== selectedDays[0] && <View style={[styles.band, styles.bandBefore]} />}
        {isInPeriod && day !== selectedDays.at(-1) && <View style={[styles.band, styles.bandAfter]} />}
        <View style={[styles.day, isSelected && (isInPeriod ? styles.periodDay : styles.selectedDay)]}>
          <Typography
            variant={day === today ? 'footnote-bold' : 'footnote'}
            color={isSelected ? selectedColor : plainColor}
          >
            {date.date()}
          </Typography>
        </View>
      </Touchable>
    );
  };

  return (
    <View>
      <View style={styles.header}>
        <IconButton
          icon="circle-arrow-left"
          color="grey-dark"
          accessibilityLabel={t('accessibility_previous_month')}
          onPress={() => turnMonth(-1)}
        />
        <Typography variant="headline" aria-live="polite">
          {capitalize(month.format('MMMM YYYY'))}
        </Typography>
        <IconButton
          icon="circle-arrow-right"
          color="grey-dark"
          accessibilityLabel={t('accessibility_next_month')}
          onPress={() => turnMonth(1)}
        />
      </View>
      <View aria-hidden style={styles.week}>
        {WEEK.map((weekday) => (
          <View key={weekday} style={styles.cell}>
            <Typography variant="footnote" color="grey-dark">
              {firstCell.add(weekday, 'day').format('dd')}
            </Typography>
          </View>
        ))}
      </View>
      <View {...{ onKeyDown: moveWithKey }}>
        {Array.from({ length: weekCount }, (_, week) => (
          <View key={week} style={styles.week}>
            {WEEK.map((weekday) => renderDay(firstCell.add(week * 7 + weekday, 'day')))}
          </View>
        ))}
      </View>
    </View>
  );
};

/**
 * The bands and the day squares share this colour, so that a period reads as one strip.
 */
const SELECTION_COLOR_RANGE = nativeColor('secondary');

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 10 },
  week: { flexDirection: 'row' },
  cell: { flex: 1, height: 42, alignItems: 'center', justifyContent: 'center' },
  day: {
    width: DAY_SIZE,
    height: DAY_SIZE,
    borderRadius: DAY_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selectedDay: { backgroundColor: nativeColor('links') },
  periodDay: { borderRadius: 5, backgroundColor: SELECTION_COLOR_RANGE },
  band: { position: 'absolute', top: 6, height: DAY_SIZE, backgroundColor: SELECTION_COLOR_RANGE },
  // The halves overlap the next cell by a little, or fractional cell widths would leave seams.
  bandBefore: { left: -0.5, right: '50%' },
  bandAfter: { left: '50%', right: 0 },
});
