/*
 * Renders a row for each date range and a button that appends an empty one. It keeps no state: an
 * edit, a removal or an addition builds a new array and hands it to onChange, and the rows change
 * once the parent passes that array back.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';
import { Separator } from '@/ui/cells/Separator';
import { Icon } from '@/ui/icons/Icon';
import { Typography } from '@/ui/text/Typography';

import { stepPaddingHorizontal } from '../../forms/stepStyles';
import { changeDateRange, type EventDateRange, newDateRange } from '../EventDateRange';
import { ItemDateInformation } from './ItemDateInformation';

type Props = { ranges: readonly EventDateRange[]; onChange: (ranges: readonly EventDateRange[]) => void };

/**
 * Rows are keyed by id and not by index, so removing one leaves the others mounted. New ranges get
 * positive ids and stored ones negative, so the keys can't clash. The last remaining row gets no
 * onRemove, which keeps at least one range in the list.
 */
export const DateRangeList = ({ ranges, onChange }: Props) => {
  const { t } = useTranslation();
  return (
    <>
      {ranges.map((range, index) => (
        <Fragment key={range.id}>
          {index > 0 && <Separator color="grey-medium" />}
          <ItemDateInformation
            dateInformation={range}
            onChangeDateInformation={(changed) => onChange(changeDateRange(ranges, changed))}
            onRemove={
              ranges.length > 1 ? () => onChange(ranges.filter((other) => other !== range)) : undefined
            }
          />
        </Fragment>
      ))}
      <Touchable
        hitSlop={null}
        onPress={() => onChange([...ranges, newDateRange()])}
        style={[stepPaddingHorizontal, styles.add]}
      >
        <Icon icon="plus" size={20} tintColor="grey-extra-dark" />
        <Typography variant="subhead-bold" color="grey-extra-dark">
          {t('new_item_date_add_another_date')}
        </Typography>
      </Touchable>
    </>
  );
};

const styles = StyleSheet.create({
  add: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 48 },
});
