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

type Locale = string | null | undefined;
type Point = Coordinates | null | undefined;

const viewsFrom = modelCache((point: Coordinates) =>
  modelCache((item: Item) => {
    const view: Item = Object.create(Object.getPrototypeOf(item));
    return Object.assign(view, item, { distance: item.distanceTo(point) });
  }),
);

/**
 * What places and events have in common, read from a record in one language. Thousands are built at once, so that
 * whatever costs something is built when it is first asked for. Lists share their items: nothing changes them.
 */
export abstract class Item<Source extends ItemRecord = ItemRecord> {
  abstract readonly isAnEvent: boolean;

  readonly name: string;
  /** In metres. The server measures from the point around which it was asked for items. */
  readonly distance: number | null | undefined;

  private builtCoordinates?: Coordinates;
  private builtAddressData?: ItemAddressData;
  private builtSections?: readonly Section[];
  private builtImages?: readonly Image[];

  constructor(
    protected readonly record: Source,
    /** Those that the app knows. */
    readonly category: readonly Category[],
    private readonly locale: Locale,
  ) {
    this.name = getLocalizedProperty(record.translations, 'name', locale) ?? '';
    this.distance = record.distance;
  }

  /** Null when a record has no name in the language, or isn't whole. */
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

  /** Addresses of pictures. */
  get gallery(): readonly string[] {
    return this.record.gallery;
  }

  get coverImage() {
    return this.record.cover_image;
  }

  /** In the server's order, without those that this version of the app can't read. */
  get sections() {
    return (this.builtSections ??= this.record.sections.flatMap((section) =>
      tryWithDefault(() => Section.fromJSON(section, this.locale), []),
    ));
  }

  /** Ids. */
  get tags(): readonly number[] {
    return this.record.tags;
  }

  /** The ids of the chosen options. */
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

  /** By the signed-in user. */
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

  /** Whether it only came with something else, so that some of it may be missing. */
  get incomplete() {
    return this.record.incomplete;
  }

  get followersCount() {
    return numberFrom(this.record.followers_count);
  }

  /** As addresses and routes say it. */
  get itemType() {
    return itemTypeOf(this.record.type);
  }

  get distanceRangeIndex() {
    return distanceBandOf(this.distance);
  }

  get isPublished() {
    return this.status === 'published';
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
    return `${webItemsURL}category/${categorySlug}/item/${this.slug}?locale=${locale}`;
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
   * The same item for a list around another point: with its distance from there. It is the same object again as
   * long as the point is, so that the list needn't draw it anew.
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

  /** A main category has the items of its subcategories, too. */
  matchCategory(category?: Category | null) {
    if (!category) return true;
    return this.category.some(
      ({ id, parentID }) => id === category.id || (category.isMainCategory && parentID === category.id),
    );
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
