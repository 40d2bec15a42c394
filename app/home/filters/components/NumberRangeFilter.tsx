/*
 * Shows a slider with two ends for a numeric filter. The limits and the step come from the filter,
 * the chosen range from the store. Until a range is stored, the limits serve as the values too, so
 * the slider covers everything.
 */
import { StyleSheet, View } from 'react-native';

import type { FiltersState } from '@/catalogue/filters/filtersReducers';
import { formatNumberRangeValue } from '@/catalogue/sections/attributes/numberRange';
import { itemInformationHorizontalMargin } from '@/core/edition/layoutConstants';
import { numberFrom, round } from '@/core/numbers/mathUtils';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { RangeSlider } from '@/ui/forms/slider/RangeSlider';
import type { Range } from '@/ui/forms/slider/sliderScale';
import { TitledSection } from '@/ui/layout/TitledSection';

import type { FilterWidgetProps } from './FilterWidgetProps';

/**
 * Limits and step may arrive as text or be missing. Rounding to two decimals keeps them on the
 * same scale: "19.999" becomes 20.
 */
const toCents = (value: number | string | null | undefined) => round(numberFrom(value), 2);

export const NumberRangeFilter = ({ filter: { id, title, range }, onChange }: FilterWidgetProps) => {
  const { locale } = useTranslation();
  const { changeFilterNumberRange } = useActionCreators();
  const selected = useSelector((state: FiltersState) => state.selectedFilterNumberRange.get(Number(id)));
  // The step goes through the same rounding, so 0.004 becomes 0. A slider can't move by 0, which
  // is why the JSX replaces such a step with 1.
  const ends = { min: toCents(range?.min_value), max: toCents(range?.max_value) };

  // Bound to the end of a change rather than to each movement, as the parent may do costly work in
  // `onChange`.
  const choose = ({ min, max }: Range) => {
    changeFilterNumberRange(Number(id), min, max);
    onChange();
  };

  return (
    <TitledSection title={title ?? ''} style={styles.section}>
      <View style={styles.slider}>
        <RangeSlider
          {...ends}
          step={toCents(range?.step_value) || 1}
          values={selected ?? ends}
          showMinMax
          accessibilityLabel={title ?? ''}
          processLabelValue={(value) => formatNumberRangeValue(range ?? {}, value, locale)}
          onValuesChangeFinish={choose}
        />
      </View>
    </TitledSection>
  );
};

const styles = StyleSheet.create({
  section: { marginTop: 24 },
  slider: { marginTop: 8, marginHorizontal: itemInformationHorizontalMargin },
});
