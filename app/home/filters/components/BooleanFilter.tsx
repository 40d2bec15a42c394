/*
 * Shows a filter as a title with a switch. The store keeps a set of the filter IDs that are on, so
 * membership in the set is the switch's value and no local state is needed.
 */
import { StyleSheet, View } from 'react-native';

import type { FiltersState } from '@/catalogue/filters/filtersReducers';
import { itemInformationHorizontalMargin } from '@/core/edition/layoutConstants';
import { useSelector } from '@/core/store/useSelector';
import { useActionCreators } from '@/screen/useActionCreators';
import { FormSwitch } from '@/ui/forms/fields/FormSwitch';
import { Typography } from '@/ui/text/Typography';

import type { FilterWidgetProps } from './FilterWidgetProps';

export const BooleanFilter = ({ filter, onChange }: FilterWidgetProps) => {
  const { toggleBooleanFilterAttribute } = useActionCreators();
  // The set holds numbers, and `has` compares without converting: a set with 12 doesn't contain
  // "12".
  const filterID = Number(filter.id);
  const isOn = useSelector((state: FiltersState) => state.selectedFilterBooleans.has(filterID));

  // The switch's new value is ignored. The action gets only the ID, and the switch follows the
  // store. The parent is told after the dispatch, so that it can read the new selection.
  const toggle = () => {
    toggleBooleanFilterAttribute(filterID);
    onChange();
  };

  return (
    <View style={styles.row}>
      <Typography variant="headline" adjustsFontSizeToFit style={styles.title}>
        {filter.title}
      </Typography>
      <FormSwitch accessibilityLabel={filter.title ?? ''} value={isOn} onValueChange={toggle} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 24,
    marginHorizontal: itemInformationHorizontalMargin,
  },
  title: { flex: 1, marginRight: 48 },
});
