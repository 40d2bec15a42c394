/*
 * Joins the ids kept for an item or notification with the record maps and turns the records into
 * what the screens show. The lists are memoised, so they are rebuilt only when their ids, records
 * or locale change. The ordered notifications also supply the cursor for the next page, while
 * receivers use the link stored with their page.
 */
import { createSelector } from 'reselect';

import { compareAsc, compareDesc } from '@/core/collections/comparators';
import { localizedDate } from '@/core/dates/dateLocale';
import { parseOptionalDate } from '@/core/serialization/serializationHelpers';
import { modelCache } from '@/core/store/modelCache';
import { fallbackLanguage } from '@/localisation/i18n';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';
import { getLocalizedProperty } from '@/notifications/inbox/Notification';

import { BasicUser } from './BasicUser';
import type { SentNotification } from './followerNotificationsApi';
import type { FollowerNotificationsState as State } from './followerNotificationsReducers';

type OfItem = { itemID: number };
type OfNotification = { notificationID: number };

/**
 * The locale is an argument because both the texts and the date depend on it. In English a date
 * reads like 1st Jun 2040. If the date can't be parsed, createdAt is an empty string.
 */
const notificationOf = modelCache((record: SentNotification, locale: string | null) => {
  const sentAt = parseOptionalDate(record.created_at);
  return {
    id: record.id,
    title: getLocalizedProperty(record.localized_titles, locale),
    content: getLocalizedProperty(record.localized_descriptions, locale),
    createdAt: sentAt ? localizedDate(sentAt, locale || fallbackLanguage).format('Do MMM YYYY') : '',
  };
});

/**
 * Ids without a record are dropped before sorting, and an item with no loaded page gives an empty
 * list. The sort works in place, but on the new array that filter returns, so the state isn't
 * touched.
 */
const getRecordsNewestFirst = createSelector(
  [
    (state: State, { itemID }: OfItem) => state.notificationsForItems.get(itemID)?.ids,
    (state: State) => state.itemNotifications,
  ],
  (ids, records) =>
    Array.from(ids ?? [], (id) => records.get(id))
      .filter((record) => !!record)
      .sort((a, b) => compareDesc(a.created_at, b.created_at)),
);

export const getItemNotificationsListData = createSelector(
  [getRecordsNewestFirst, getCurrentLocale],
  (records, locale) => records.map((record) => notificationOf(record, locale)),
);

/**
 * The oldest notification is the last one, as the list runs from newest to oldest. An empty list
 * gives undefined, which leads to a request without a cursor.
 */
export const getItemOldestNotificationDate = (state: State, props: OfItem) =>
  parseOptionalDate(getRecordsNewestFirst(state, props).at(-1)?.created_at) ?? undefined;

export const getItemHasMoreNotifications = (state: State, { itemID }: OfItem) =>
  !!state.notificationsForItems.get(itemID)?.hasMore;

/**
 * Gives undefined for a notification that isn't in the store.
 */
export const getItemNotification = (state: State & LocaleState, { notificationID }: OfNotification) => {
  const record = state.itemNotifications.get(notificationID);
  return record && notificationOf(record, getCurrentLocale(state));
};

const getReceiversPage = (state: State, { notificationID }: OfNotification) =>
  state.receiversForNotifications.get(notificationID);

/**
 * Sorted by name after joining, so a further page can place people between those already listed.
 */
export const getNotificationReceiversListData = createSelector(
  [getReceiversPage, (state: State) => state.notificationReceivers],
  (page, records) =>
    Array.from(page?.ids ?? [], (id) => records.get(id))
      .filter((record) => !!record)
      .map((record) => BasicUser.fromJSON(record))
      .sort((a, b) => compareAsc(a.fullName, b.fullName)),
);

export const getNextPageURL = (state: State, props: OfNotification) =>
  getReceiversPage(state, props)?.links?.next_page_url ?? undefined;

/**
 * hasMore alone isn't enough: without a link, fetching more would ask for the first page again.
 */
export const getNotificationHasMoreReceivers = (state: State, props: OfNotification) =>
  !!getReceiversPage(state, props)?.hasMore && !!getNextPageURL(state, props);
