/*
 * Offers a main category and, below it, its subcategories. Both pickers derive their values from
 * the one `category` prop and report through the same callback, so the parent holds the whole
 * choice as a single ID.
 */
import { View } from 'react-native';

import { getCategoriesForFilters } from '@/catalogue/categories/categoriesSelectors';
import type { Category } from '@/catalogue/categories/Category';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';

import { FilterPicker } from './FilterPicker';

type Props = { category: Category | undefined; onCategoryChange: (categoryID: number | undefined) => void };

/**
 * An extra option that stands for the main category as a whole. Its value never leaves this
 * component: choosing it reports the main category's ID instead of -1.
 */
const ALL = { label: 'All', value: -1 };

export const CategorySelectors = ({ category, onCategoryChange }: Props) => {
  const { t } = useTranslation();
  const { mainCategories, subCategories } = useSelector(getCategoriesForFilters);
  // A subcategory with ID 12 and parent 3 puts 3 in the first picker and 12 in the second. A
  // category without a parent uses its own ID.
  const mainID = category?.parentID ?? category?.id;
  const subcategories = mainID === undefined ? undefined : subCategories[mainID];
  return (
    <View>
      <FilterPicker
        label={t('filters_category_field_label')}
        placeHolder={t('filters_category_field_placeholder')}
        showRequiredCharacter
        items={mainCategories}
        value={mainID}
        onValueChange={onCategoryChange}
      />
      <FilterPicker
        label={t('filters_subcategory_field_label')}
        placeHolder={t('filters_subcategory_field_placeholder')}
        items={subcategories ? [ALL, ...subcategories] : []}
        value={category?.isSubcategory ? category.id : ALL.value}
        onValueChange={(id) => onCategoryChange(id === ALL.value ? mainID : id)}
      />
    </View>
  );
};
