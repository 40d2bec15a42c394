/*
 * Shows a day as a checkbox that opens or closes it, with one or two rows of hours below while it
 * is open. The component keeps no state: it derives everything from openingHours and reports each
 * edit through onChangeOpeningHours, so the parent must pass the new object back for the edit to
 * show. Which keys exist carries meaning, since they decide whether the day is open and whether it
 * has a second interval. An empty string stands for a time that is still to be chosen.
 */
import { StyleSheet, View } from 'react-native';

import { width } from '@/core/edition/layoutConstants';
import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';
import { CheckMark } from '@/ui/cells/CheckMark';
import { Typography } from '@/ui/text/Typography';

import { STEP_PADDING_HORIZONTAL, stepPaddingHorizontal } from '../../forms/stepStyles';
import type { TimeIntervals } from '../../saving/AdditionalInformationValues';
import { TimeIntervalRow } from './TimeIntervalRow';

type Props = {
  label: string;
  /** This day is named below an interval that ends after midnight. */
  nextItemLabel?: string;
  /** The day is open as soon as this has a key, even one whose time is not chosen yet. */
  openingHours?: TimeIntervals;
  /**
   * It receives the complete hours of the day, not just the changed times, so the parent can
   * replace the old object.
   */
  onChangeOpeningHours: (openingHours: TimeIntervals) => void;
};

/** Edits the one or two intervals of a day. */
export const OpeningDayEditor = ({
  label,
  nextItemLabel,
  openingHours = {},
  onChangeOpeningHours,
}: Props) => {
  const { t } = useTranslation();
  const { time_1_from, time_1_to, time_2_from, time_2_to } = openingHours;
  const isOpen = Object.keys(openingHours).length > 0;
  // The test is against undefined rather than for truthiness, because an interval that was just
  // added holds two empty strings and must still get its row.
  const hasSecondInterval = time_2_from !== undefined && time_2_to !== undefined;
  // A second interval may follow only when the first is complete and does not run past midnight.
  // 09:00 to 12:00 allows one, 22:00 to 02:00 does not, because the end compares as earlier than
  // the start.
  const canAddInterval = !!time_1_from && !!time_1_to && time_1_to >= time_1_from;

  // The two empty strings create the keys that make the day count as open. Closing drops the
  // chosen times, so opening the day again starts with blank fields.
  const toggle = () => onChangeOpeningHours(isOpen ? {} : { time_1_from: '', time_1_to: '' });
  // The given times overwrite their own keys and the others stay. Removing an interval can't use
  // this, since a merge never deletes a key, so the remove handlers build a new object instead.
  const change = (times: TimeIntervals) => onChangeOpeningHours({ ...openingHours, ...times });

  return (
    <View role="group" aria-label={label}>
      <Touchable
        role="checkbox"
        aria-checked={isOpen}
        hitSlop={null}
        activeOpacity={0.6}
        onPress={toggle}
        style={[stepPaddingHorizontal, styles.day]}
      >
        <CheckMark isChecked={isOpen} />
        <Typography style={styles.label}>{label}</Typography>
        <Typography variant="caption">
          {t(`new_item_add_additional_information_${isOpen ? 'opened' : 'closed'}_status`)}
        </Typography>
      </Touchable>
      {isOpen && (
        <View style={styles.intervals}>
          <TimeIntervalRow
            startingHour={time_1_from}
            endingHour={time_1_to}
            nextItemLabel={nextItemLabel}
            onChangeStartingHour={(time) => change({ time_1_from: time })}
            onChangeEndingHour={(time) => change({ time_1_to: time })}
            onPressRemove={() =>
              onChangeOpeningHours(
                hasSecondInterval ? { time_1_from: time_2_from, time_1_to: time_2_to } : {},
              )
            }
          />
          {hasSecondInterval ? (
            <TimeIntervalRow
              startingHour={time_2_from}
              endingHour={time_2_to}
              minimumDate={time_1_to || undefined}
              nextItemLabel={nextItemLabel}
              onChangeStartingHour={(time) => change({ time_2_from: time })}
              onChangeEndingHour={(time) => change({ time_2_to: time })}
              onPressRemove={() => onChangeOpeningHours({ time_1_from, time_1_to })}
            />
          ) : (
            <Touchable
              disabled={!canAddInterval}
              onPress={() => change({ time_2_from: '', time_2_to: '' })}
              style={styles.add}
            >
              <Typography variant="subhead" color={canAddInterval ? 'links' : 'grey-dark'}>
                {t('new_item_add_additional_information_add_more_hours_label')}
              </Typography>
            </Touchable>
          )}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  day: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 56 },
  label: { flex: 1 },
  intervals: {
    gap: 10,
    // The intervals line up with the label, except on a phone that is too narrow for it.
    paddingLeft: width < 360 ? STEP_PADDING_HORIZONTAL : 52,
    paddingRight: 12,
    paddingBottom: 16,
  },
  add: { alignSelf: 'flex-start', paddingVertical: 4 },
});
