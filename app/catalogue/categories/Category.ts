import { getLocalizedPropertyFromMap } from '@/localisation/localizedProperties';

import type { CategoryRecord } from './categoryRecord';
import type { HomeViewMode } from './homeViewModes';

type CategoriesBarHandler = { onCategoryPress: (category: Category) => void };

export class Category {
  /** The ids are unique. The array's identity is stable, so memoised selectors don't recompute. */
  readonly ownAndParentFiltersIDs: readonly number[];

  constructor(
    readonly id: number,
    readonly slug: string,
    readonly name: string | null | undefined,
    readonly description: string | null | undefined,
    readonly color: string | undefined,
    readonly tintColor: string | undefined,
    /** This is a URL or the name of a built-in icon. */
    readonly icon: string | null | undefined,
    /** Categories and link categories share one ordering. */
    readonly sortOrder: number,
    readonly viewMode: HomeViewMode,
    readonly hasItems: boolean,
    readonly parent: Category | null = null,
    readonly subcategoriesIDs: readonly number[] = [],
    /** The parent's filters are not included. */
    readonly filtersIDs: readonly number[] = [],
    readonly isTop10?: boolean,
    readonly coverImage?: unknown,
    /** It is true for the top ten subcategory. */
    readonly top10ID?: number,
  ) {
    this.ownAndParentFiltersIDs = parent ? [...new Set([...filtersIDs, ...parent.filtersIDs])] : filtersIDs;
  }

  /** A subcategory that is built without its parent is treated as a main category. */
  static fromJSON(record: CategoryRecord, parent: Category | null = null, locale?: string | null) {
    return new Category(
      record.id,
      record.slug,
      getLocalizedPropertyFromMap(record.translations, 'name', locale),
      getLocalizedPropertyFromMap(record.translations, 'description', locale),
      record.color,
      record.tint_color,
      record.icon,
      record.sort_order,
      record.view_mode,
      record.has_items,
      parent,
      record.descendants,
      record.filters,
      record.is_top_10,
      record.cover_image,
      record.top_10_id,
    );
  }

  belongsToCategory({ category }: { category: { id: number } }) {
    return category.id === this.id || this.subcategoriesIDs.includes(category.id);
  }

  handleHomeCategoriesBarPress(handler: CategoriesBarHandler) {
    handler.onCategoryPress(this);
  }

  /** It is true for the category itself and for all its descendants. */
  isWithin(categoryID: number): boolean {
    return this.id === categoryID || !!this.parent?.isWithin(categoryID);
  }

  get parentID() {
    return this.parent?.id;
  }

  get isMainCategory() {
    return !this.parent;
  }

  get isSubcategory() {
    return !this.isMainCategory;
  }

  get hasSubcategories() {
    return this.subcategoriesIDs.length > 0;
  }

  /** List mode divides only a main category into lists of its subcategories. */
  get isOneList() {
    return this.isSubcategory || !this.hasSubcategories;
  }

  get hasFilters() {
    return this.ownAndParentFiltersIDs.length > 0;
  }

  get isEventsCategory() {
    return this.slug === 'events';
  }

  get isEventsSubcategory(): boolean {
    return !!this.parent?.isAnEventsCategory;
  }

  /** It is true for the events category and all its descendants. */
  get isAnEventsCategory(): boolean {
    return this.isEventsCategory || this.isEventsSubcategory;
  }
}
