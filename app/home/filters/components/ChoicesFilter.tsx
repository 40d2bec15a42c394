/*
 * Lets the user pick from a filter's choices, whether they are tags or attribute values. The
 * filter's type decides once where the choices come from, which actions change them and which part
 * of the store holds the selection. The rest treats both kinds alike.
 */
import type { FiltersState } from '@/catalogue/filters/filtersReducers';
import { tagsFilterTypes } from '@/catalogue/filters/filterTypes';
import { useSelector } from '@/core/store/useSelector';
import { useActionCreators } from '@/screen/useActionCreators';
import { TagSelectionSection } from '@/ui/tags/TagSelectionSection';

import type { FilterWidgetProps } from './FilterWidgetProps';

/** Shows a filter's tags, or the options of its attribute, as chips. */
export const ChoicesFilter = ({ filter, onChange }: FilterWidgetProps) => {
  const actions = useActionCreators();
  const filterID = Number(filter.id);
  // The four uses of this flag below must agree, or tag IDs would end up among the attribute
  // selections.
  const hasTags = tagsFilterTypes.includes(filter.type);
  const choices = hasTags ? filter.tags : (filter.attributeValues ?? []);
  const select = hasTags ? actions.selectFilterTag : actions.selectFilterAttribute;
  const unselect = hasTags ? actions.unselectFilterTag : actions.unselectFilterAttribute;
  const selected = useSelector((state: FiltersState) =>
    (hasTags ? state.selectedFilterTags : state.selectedFilterAttributes).get(filterID),
  );

  // Dispatches once per ID but calls `onChange` once at the end, so resetting three choices tells
  // the parent a single time. The chips work with string IDs, which are turned back into numbers
  // here.
  const change = (action: typeof select | typeof unselect, ids: Iterable<number | string>) => {
    for (const id of ids) action(filterID, Number(id));
    onChange();
  };

  return (
    <TagSelectionSection
      title={filter.title ?? ''}
      type={filter.type}
      items={choices.map(({ id, name }) => ({ id: String(id), name: name ?? '' }))}
      selectedItems={selected?.map(String)}
      onSelectItem={(id) => change(select, [id])}
      onUnselectItem={(id) => change(unselect, [id])}
      resetItems={() => change(unselect, selected ?? [])}
    />
  );
};
