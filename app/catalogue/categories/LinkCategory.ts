import { getURLWithParams } from '@/core/links/placeholders';
import { getLocalizedProperty } from '@/localisation/localizedProperties';

import type { LinkCategoryRecord } from './linkCategoryRecord';

type CategoriesBarHandler = { onLinkCategoryPress: (category: LinkCategory) => void };

/** A link category is listed among the main categories, but opens a web page. */
export class LinkCategory {
  readonly hasItems = true;

  constructor(
    readonly id: number,
    readonly slug: string,
    readonly name: string | null | undefined,
    readonly icon: string | null | undefined,
    /** Categories and link categories share one ordering. */
    readonly sortOrder: number,
    readonly websiteURL: string,
  ) {}

  static fromJSON(record: LinkCategoryRecord, locale?: string | null) {
    if (!record.website_url) return undefined;
    return new LinkCategory(
      record.id,
      record.slug,
      getLocalizedProperty(record.translations, 'name', locale),
      record.icon,
      record.sort_order,
      record.website_url,
    );
  }

  /** `values` holds the objects whose fields can fill the placeholders in the URL. */
  navigate(
    openURL: ((url: string, title: string | null | undefined) => void) | undefined,
    values: Record<string, unknown> = {},
  ) {
    openURL?.(getURLWithParams(this.websiteURL, values), this.name);
  }

  handleHomeCategoriesBarPress(handler: CategoriesBarHandler) {
    handler.onLinkCategoryPress(this);
  }

  get isMainCategory() {
    return true;
  }
}
