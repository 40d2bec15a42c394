/*
 * Builds the request URLs of own items. Two helpers fix the name of a list or the end of a path,
 * and return functions that take the kind of item and, for a single item, its id.
 */
import { venuePath as itemPath } from '@/core/http/apiURLs';
import { settings } from '@/core/settings';

const { BASE_URL } = settings;

const RELATIONS = [
  'gallery.images',
  'address.city',
  'address.country',
  'cover_image',
  'tags',
  'sections',
  'sections.attribute_values',
  'sections.attribute_values.attributable',
  'sections.attribute_values.attribute',
];

/**
 * Only a place asks for its events as well.
 */
const withParams = (isEvent: boolean) => (isEvent ? RELATIONS : [...RELATIONS, 'events']).join(';');

const myItemsURL = (list: string) => (isEvent: boolean) =>
  `${BASE_URL}account/${itemPath(isEvent)}/${list}?skipCache=1&with=${withParams(isEvent)}`;

export const myPublishedItemsURL = myItemsURL('published');
export const myNotPublishedItemsURL = myItemsURL('not-published');

/**
 * Also the base of the single item URLs: id 7 with the suffix `/publish/` adds `/7/publish/`.
 */
export const createItemURL = (isEvent: boolean) => `${BASE_URL}core/data/${itemPath(isEvent)}`;

const itemURL = (suffix: string) => (isEvent: boolean, itemID: number) =>
  `${createItemURL(isEvent)}/${itemID}${suffix}`;

/** The server reads multipart bodies only from a POST, so the method is named in the query. */
export const updateItemURL = itemURL('?_method=put');
/**
 * The bare item URL; only the HTTP method makes it a deletion.
 */
export const deleteItemURL = itemURL('');
export const requestApprovalURL = itemURL('/request-approval');
export const publishItemURL = itemURL('/publish/');
export const concealItemURL = itemURL('/conceal/');
