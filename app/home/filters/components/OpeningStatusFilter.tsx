/*
 * Lets the user choose an opening status from chips. The store holds exactly one status, so
 * choosing a chip replaces the last choice, and there is no handler for taking one back.
 */
import type { FiltersState } from '@/catalogue/filters/filtersReducers';
import { getFilterOpeningStatus, type OpeningStatus } from '@/catalogue/filters/openingStatusFilter';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { TagSelectionSection } from '@/ui/tags/TagSelectionSection';

export const OpeningStatusFilter = () => {
  const { locale } = useTranslation();
  const { changeFilterOpeningStatus } = useActionCreators();
  const status = useSelector((state: FiltersState) => state.selectedFilterOpeningStatus);
  // The filter is made from the locale, not passed in as for the other widgets. Its tag IDs become
  // the chip IDs, hence the cast back to `OpeningStatus` on selection.
  const { title, type, tags } = getFilterOpeningStatus(locale);
  return (
    <TagSelectionSection
      title={title ?? ''}
      type={type}
      items={tags.map(({ id, name }) => ({ id: String(id), name: name ?? '' }))}
      selectedItems={new Set([status])}
      onSelectItem={(id) => changeFilterOpeningStatus(id as OpeningStatus)}
    />
  );
};
