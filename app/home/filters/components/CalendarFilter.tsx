/*
 * Shows a month calendar for a date filter and keeps the chosen days in the store under the
 * filter's ID. Days are stored as ISO timestamps and turned back into day strings for the
 * calendar, so both conversions have to agree on the local time zone. At UTC+2, for example, 10
 * May is stored as 22:00 UTC on 9 May and must be read back as 10 May. The reset button stores an
 * empty list through the same action as a choice.
 */
import { StyleSheet, View } from 'react-native';

import type { FiltersState } from '@/catalogue/filters/filtersReducers';
import {
  FILTER_TYPE_CALENDAR_DATE_RANGE_SELECTION,
  FILTER_TYPE_CALENDAR_MULTI_DATES_SELECTION,
  type FilterType,
} from '@/catalogue/filters/filterTypes';
import { dayjs } from '@/core/dates/dateLocale';
import { getFormattedDateString } from '@/core/dates/dateRanges';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import {
  CALENDAR_TYPE_MULTI_DATE,
  CALENDAR_TYPE_PERIOD,
  type CalendarType,
} from '@/ui/forms/dates/chooseDay';
import { MonthCalendar } from '@/ui/forms/dates/MonthCalendar';
import { TitledSection } from '@/ui/layout/TitledSection';

import type { FilterWidgetProps } from './FilterWidgetProps';

/**
 * Only two filter types have an entry. For any other the lookup gives undefined, and
 * `MonthCalendar` is left to its own default.
 */
const CALENDAR_TYPES: Partial<Record<FilterType, CalendarType>> = {
  [FILTER_TYPE_CALENDAR_MULTI_DATES_SELECTION]: CALENDAR_TYPE_MULTI_DATE,
  [FILTER_TYPE_CALENDAR_DATE_RANGE_SELECTION]: CALENDAR_TYPE_PERIOD,
};

/** dayjs reads a bare day as local midnight. `new Date` would read it as UTC, which is the day before in America. */
const toStoredDay = (day: string) => dayjs(day).toISOString();

export const CalendarFilter = ({ filter }: FilterWidgetProps) => {
  const { t } = useTranslation();
  const { setFilterDates } = useActionCreators();
  const filterID = Number(filter.id);
  // Undefined as long as the store has no entry for this filter, in which case the calendar gets
  // an empty list.
  const stored = useSelector((state: FiltersState) => state.selectedFilterDates.get(filterID));
  return (
    <TitledSection
      title={filter.title ?? ''}
      hasRightButton
      rightButtonText={t('filters_reset_button')}
      onRightButtonPress={() => setFilterDates(filterID, [])}
      style={styles.section}
    >
      <View role="group" aria-label={filter.title ?? ''} style={styles.calendar}>
        <MonthCalendar
          type={CALENDAR_TYPES[filter.type]}
          selectedDays={stored?.toArray().map(getFormattedDateString) ?? []}
          onChange={(days) => setFilterDates(filterID, days.map(toStoredDay))}
        />
      </View>
    </TitledSection>
  );
};

const styles = StyleSheet.create({
  section: { marginTop: 24 },
  calendar: { marginTop: 7, marginHorizontal: 24 },
});
