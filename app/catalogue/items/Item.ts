import type { Coordinates } from '@/core/distance/Coordinates';
import { getDistanceBetweenCoordinatesInMeters } from '@/core/distance/getDistanceBetweenCoordinatesInMeters';
import { webItemsURL } from '@/core/http/apiURLs';
import { analyticsTypeOf, itemTypeOf } from '@/core/itemKinds';
import { Image } from '@/core/media/Image';
import { numberFrom } from '@/core/numbers/mathUtils';
import { parseOptionalDate, tryWithDefault } from '@/core/serialization/serializationHelpers';
import { modelCache } from '@/core/store/modelCache';
import { textMatchesSearch } from '@/core/texts/textMatchesSearch';
import { translatorFor } from '@/localisation/i18n';
import { getLocalizedProperty } from '@/localisation/localizedProperties';

import type { Category } from '../categories/Category';
import { distanceBandOf } from '../itemsStore/distanceBands';
import { Section } from '../sections/Section';
import { getAddressDataFromAddressSerialization, type ItemAddressData, stringifyAddress } from './Address';
import type { ItemRecord } from './itemRecord';
import { ITEM_STATUS_PUBLISHED } from './itemStatuses';

type Locale = string | null | undefined;
type Point = Coordinates | null | undefined;

const viewsFrom = modelCache((point: Coordinates) =>
  modelCache((item: Item) => {
    const view: Item = Object.create(Object.getPrototypeOf(item));
    return Object.assign(view, item, { distance: item.distanceTo(point) });
  }),
);

/**
 * This is the base model of places and events, localised to one language. Thousands are built at once, so expensive
 * fields are computed lazily. Models are shared between lists and must not be mutated.
 */
export abstract class Item<Source extends ItemRecord = ItemRecord> {
  abstract readonly isAnEvent: boolean;

  readonly name: string;
  /** The server measures it in metres from the centre of the query. */
  readonly distance: number | null | undefined;

  private builtCoordinates?: Coordinates;
  private builtAddressData?: ItemAddressData;
  private builtSections?: readonly Section[];
  private builtImages?: readonly Image[];

  constructor(
    protected readonly record: Source,
    /** Unknown categories are left out. */
    readonly category: readonly Category[],
    private readonly locale: Locale,
  ) {
    this.name = getLocalizedProperty(record.translations, 'name', locale) ?? '';
    this.distance = record.distance;
  }

  /** Returns null when the record has no name in the locale or is malformed. */
  static fromJSON<Source extends ItemRecord, Model extends Item>(
    this: new (record: Source, category: readonly Category[], locale: Locale) => Model,
    record: Source,
    category: readonly Category[],
    locale: Locale,
  ): Model | null {
    if (!record.rating) return null;
    const item = tryWithDefault(() => new this(record, category, locale), null);
    return item?.name ? item : null;
  }

  get id() {
    return this.record.id;
  }

  get slug() {
    return this.record.slug;
  }

  get ownerID() {
    return this.record.owner_id;
  }

  get description() {
    return getLocalizedProperty(this.record.translations, 'description', this.locale);
  }

  get coordinates(): Coordinates | undefined {
    const { address } = this.record;
    if (!address) return undefined;
    return (this.builtCoordinates ??= { latitude: address.latitude, longitude: address.longitude });
  }

  /** These are image URLs. */
  get gallery(): readonly string[] {
    return this.record.gallery;
  }

  get coverImage() {
    return this.record.cover_image;
  }

  /** Sections keep the server's order. Those that this version can't parse are left out. */
  get sections() {
    return (this.builtSections ??= this.record.sections.flatMap((section) =>
      tryWithDefault(() => Section.fromJSON(section, this.locale), []),
    ));
  }

  /** These are tag ids. */
  get tags(): readonly number[] {
    return this.record.tags;
  }

  /** These are the ids of the selected options. */
  get attributeValues(): readonly number[] {
    return this.record.attribute_values;
  }

  get addressData() {
    const { address } = this.record;
    if (!address) return undefined;
    return (this.builtAddressData ??= getAddressDataFromAddressSerialization(address, this.locale));
  }

  get featured() {
    return this.record.featured;
  }

  get featuredRating() {
    return this.record.featuring_rating;
  }

  get averageRating() {
    return numberFrom(this.record.rating?.average);
  }

  get rateCount() {
    return numberFrom(this.record.rating?.count);
  }

  /** This is the signed-in user's rating. */
  get userRate() {
    return this.record.user_rating?.rating;
  }

  get status() {
    return this.record.status;
  }

  get createdAt() {
    return parseOptionalDate(this.record.created_at);
  }

  get updatedAt() {
    return parseOptionalDate(this.record.updated_at);
  }

  get images() {
    return (this.builtImages ??= this.record.images.map((image) => Image.fromJSON(image)));
  }

  /** It is true when the item was embedded in another response, so fields may be missing. */
  get incomplete() {
    return this.record.incomplete;
  }

  get followersCount() {
    return numberFrom(this.record.followers_count);
  }

  /** This is the type as URLs and routes spell it. */
  get itemType() {
    return itemTypeOf(this.record.type);
  }

  get distanceRangeIndex() {
    return distanceBandOf(this.distance);
  }

  get isPublished() {
    return this.status === ITEM_STATUS_PUBLISHED;
  }

  get hasDescription() {
    return !!this.description;
  }

  get address() {
    return stringifyAddress({ ...this.addressData, country: null });
  }

  get addressWithCountry() {
    return stringifyAddress({ ...this.addressData });
  }

  get paramsForAnalytics() {
    const [category] = this.category;
    const mainCategory = category?.isMainCategory ? category : category?.parent;
    return {
      item_id: this.id,
      item_slug: this.slug,
      item_owner_id: this.ownerID,
      item_name: this.name,
      item_district: this.addressData?.district ?? '',
      ...(category?.isSubcategory && {
        sub_category_id: category.id,
        sub_category_name: category.name,
        sub_category_slug: category.slug,
      }),
      ...(category && {
        primary_category_id: mainCategory?.id ?? null,
        primary_category_name: mainCategory?.name,
        primary_category_slug: mainCategory?.slug,
      }),
      item_type: analyticsTypeOf(this.record.type),
    };
  }

  getShareLink(locale: string) {
    const categorySlug = this.category[0]?.slug ?? this.itemType;
    return `${webItemsURL}category/${categorySlug}/item/${encodeURIComponent(this.slug)}?locale=${locale}`;
  }

  getShareText(locale: string) {
    const t = translatorFor(locale);
    const title = [this.name, this.getDateToShare(locale), this.address].filter((line) => !!line).join(',\n');
    return [title, t('share_item_app_text'), this.getShareLink(locale), t('share_item_team_text')].join(
      '\n\n',
    );
  }

  distanceTo(point: Point) {
    return getDistanceBetweenCoordinatesInMeters(this.coordinates, point);
  }

  /**
   * Returns a copy with its distance from another point. The copy is cached while the point stays the same, so that
   * its row doesn't re-render.
   */
  seenFrom(point: Coordinates): this {
    return viewsFrom(point)(this) as this;
  }

  isInRange(point: Point, radius: number) {
    const distance = this.distanceTo(point);
    return distance !== undefined && distance <= radius;
  }

  getCategoryById(id: number | string) {
    return this.category.find((category) => category.id === Number(id));
  }

  /** A category includes the items of its descendants. */
  matchCategory(category?: Category | null) {
    return !category || this.category.some((own) => own.isWithin(category.id));
  }

  matchesSearch(text: string) {
    return (
      textMatchesSearch(this.name, text) ||
      textMatchesSearch(this.description, text) ||
      textMatchesSearch(this.addressWithCountry, text) ||
      this.containsAnySectionWithAttributesMatchingSearch(text)
    );
  }

  containsAnySectionWithAttributesMatchingSearch(text: string) {
    return this.sections.some((section) => section.containsAnyAttributeMatchingSearch(text));
  }

  protected getDateToShare(_locale: string): string | undefined {
    return undefined;
  }
}
