/*
 * Builds the URLs, the request body and the paged fetch actions for follower notifications, and
 * converts the server's records to the shapes that the store keeps. Both lists go through
 * createFetchItemsPageAction, which is given an action type, a URL builder, a parser and the name
 * of the key field. They page differently: notifications continue from a date, receivers from a
 * link that the server supplies.
 */
import { ProItemsActionTypes } from '@/core/actionTypes/ProItemsActionTypes';
import { defaultLanguage } from '@/core/edition/appConfig';
import type { ApiClient } from '@/core/http/ApiClient';
import { venuePath } from '@/core/http/apiURLs';
import { eachOf, recordParser } from '@/core/serialization/recordParser';
import {
  parseOptionalString,
  parseText,
  serializeObjectAsFormData,
} from '@/core/serialization/serializationHelpers';
import { settings } from '@/core/settings';
import { createFetchItemsPageAction } from '@/core/store/pagination';

import type { Selection } from '../saving/ItemForm';
import { serializeMap } from '../saving/serializeMap';

/**
 * Keyed by language, as in the headings that serializeNotification builds.
 */
type TextsByLocale = Record<string, string>;
type ServerNotification = {
  id: number;
  headings?: TextsByLocale;
  contents?: TextsByLocale;
  created_at: string;
};

export type SentNotification = {
  id: number;
  localized_titles: TextsByLocale;
  localized_descriptions: TextsByLocale;
  created_at: string;
};

export type ReceiverRecord = { id: string; full_name: string; email?: string; avatar?: string | null };

export type FollowerNotificationForm = {
  itemID: number;
  title: string;
  content: string;
  /** Every follower is notified when nobody is selected. */
  selectedUsers: Selection<string>;
};

const NOTIFICATIONS_PER_PAGE = 15;

/**
 * Nothing is put between the two parts, so BASE_URL has to end with a slash.
 */
const baseURL = `${settings.BASE_URL}system/push_web_notifications`;
const pageQuery = (page: number) => `page=${page}&per_page=${NOTIFICATIONS_PER_PAGE}`;

export const createNotificationURL = `${baseURL}/sendNotificationToFollowers`;

/**
 * Without olderThan the parameter is left out, and the query starts from the newest notification.
 * A date is written in UTC, as in olderThan=2040-06-01T10:00:00.000Z. An invalid Date would make
 * toISOString throw.
 */
const itemNotificationsURLFor = (
  page: number,
  olderThan: Date | undefined,
  itemID: number,
  itemType: string,
) =>
  `${baseURL}/getSentNotifications?orderBy=created_at&sortBy=desc&item_id=${itemID}&item_type=${itemType}` +
  `&${pageQuery(page)}${olderThan ? `&olderThan=${olderThan.toISOString()}` : ''}`;

/**
 * A link from the server is used as it is, so the page number and page size count only when there
 * is none.
 */
const notificationReceiversURLFor = (page: number, notificationID: number | string, nextPageURL?: string) =>
  nextPageURL ?? `${baseURL}/${notificationID}/getReceivers?${pageQuery(page)}`;

/**
 * Title and content are sent in the default language only. The receivers go through serializeMap,
 * which the form also uses to count them, so the number shown matches the ids sent.
 */
export const serializeNotification = (form: FollowerNotificationForm, isEvent: boolean) =>
  serializeObjectAsFormData(
    {
      item_type: venuePath(isEvent),
      item_id: form.itemID,
      headings: { [defaultLanguage]: form.title },
      contents: { [defaultLanguage]: form.content },
      users_ids: serializeMap(form.selectedUsers),
    },
    false,
  );

/**
 * Null records are dropped. Absent headings or contents become empty objects, so code that reads a
 * stored notification finds both maps in place.
 */
const parseNotifications = (records: (ServerNotification | null)[]) =>
  records
    .filter((record) => !!record)
    .map(({ id, headings, contents, created_at }): SentNotification => ({
      id,
      localized_titles: headings ?? {},
      localized_descriptions: contents ?? {},
      created_at,
    }));

/** The cursor is the date of the oldest loaded notification. */
export const fetchItemNotificationsPage = (api: ApiClient, itemID: number, itemType: string, cursor?: Date) =>
  createFetchItemsPageAction(
    ProItemsActionTypes.FETCH_ITEM_NOTIFICATIONS,
    (_itemID, page, olderThan?: Date) => itemNotificationsURLFor(page, olderThan, itemID, itemType),
    parseNotifications,
    'itemID',
  )(api, itemID, cursor);

const parseReceiver = recordParser({
  id: parseText,
  full_name: parseText,
  email: parseOptionalString,
  avatar: parseOptionalString,
});

/** The cursor is the server's link to the next page. */
export const fetchNotificationReceiversPage = createFetchItemsPageAction(
  ProItemsActionTypes.FETCH_NOTIFICATION_RECEIVERS,
  (notificationID, page, nextPageURL?: string) =>
    notificationReceiversURLFor(page, notificationID, nextPageURL),
  eachOf<ReceiverRecord>(parseReceiver),
  'notificationID',
);
