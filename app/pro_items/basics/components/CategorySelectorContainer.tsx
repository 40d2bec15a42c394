/*
 * Lets the user tick the categories of an item. The groups come from the store, while the
 * selection belongs to the parent and is replaced through onChange on every press. Events get
 * plain rows, and places get a collapsible box for each group with the ticked names as its
 * summary.
 */
import { View } from 'react-native';

import { getCategoriesForSelector, getMainEventCategoryID } from '@/catalogue/categories/categoriesSelectors';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { FieldCaption } from '@/ui/forms/fields/FieldCaption';
import { Spacer } from '@/ui/layout/Spacer';

import { CHECK_ROW_HEIGHT, CheckRow } from '../../forms/CheckRow';
import { stepPaddingHorizontal } from '../../forms/stepStyles';
import { CollapsibleBox } from './CollapsibleBox';

type Props = {
  /** Ids that aren't offered here, such as a top 10, stay in the list. */
  selectedID: readonly number[];
  onChange: (ids: readonly number[]) => void;
  isForEvent: boolean;
};

/** Lists the event categories, or for a place the subcategories of every other category in closed boxes. */
export const CategorySelectorContainer = ({ selectedID, onChange, isForEvent }: Props) => {
  const { t } = useTranslation();
  const groups = useSelector((state: Parameters<typeof getCategoriesForSelector>[0]) =>
    getCategoriesForSelector(state, { mainEventCategoryID: getMainEventCategoryID(state), isForEvent }),
  );

  // With 3 and 5 selected, pressing 5 reports [3] and pressing 7 reports [3, 5, 7]. The list is
  // copied rather than changed, and ids without a row here are carried along.
  const toggle = (id: number) =>
    onChange(selectedID.includes(id) ? selectedID.filter((other) => other !== id) : [...selectedID, id]);

  return (
    <View style={stepPaddingHorizontal}>
      <Spacer size="small" />
      <FieldCaption
        label={t(isForEvent ? 'new_event_subcategory_field_label' : 'new_item_category_field_label')}
        showRequiredCharacter
      />
      {groups.map(({ value, label, subcategoriesIDs }) => {
        const offered = subcategoriesIDs.filter(({ isTop10 }) => !isTop10);
        // CollapsibleBox does not measure its content, so its height is computed from the number
        // of these rows. Anything else placed in the box would be cut off unless it is added to
        // that height.
        const rows = offered.map(({ id, name }) => (
          <CheckRow key={id} label={name} isChecked={selectedID.includes(id)} onPress={() => toggle(id)} />
        ));
        if (isForEvent) return <View key={value}>{rows}</View>;
        // The names follow the order of the rows, not the order in which they were ticked.
        const ticked = offered.filter(({ id }) => selectedID.includes(id)).map(({ name }) => name);
        return (
          <CollapsibleBox
            key={value}
            title={label ?? ''}
            summary={ticked.join(', ')}
            boxHeight={CHECK_ROW_HEIGHT * rows.length}
          >
            {rows}
          </CollapsibleBox>
        );
      })}
    </View>
  );
};
