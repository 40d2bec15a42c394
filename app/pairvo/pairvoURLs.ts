/*
 * Builds the URLs of the match, chat and message endpoints from one base path. User input is
 * encoded here, so callers pass it raw. Optional parameters are left out when they have their
 * default, and the helpers for them return an empty string then.
 */
import { settings } from '@/core/settings';

export const MODULE_BASE_PATH = `${settings.BASE_URL}pairvo`;

export const MATCH_ENTRIES_PER_PAGE = 15;
export const CHAT_ENTRIES_PER_PAGE = 15;
export const CHAT_MESSAGES_PER_PAGE = 15;

/**
 * The first page needs no parameter: page 1 gives an empty string and page 2 gives `&page=2`. The
 * leading `&` means that it can only follow a query that has already begun.
 */
const pageParameter = (page: number) => (page > 1 ? `&page=${page}` : '');
/**
 * This one begins the query itself, so nothing may stand before it but the path. An empty list
 * leaves the query out.
 */
const typesQuery = (types: readonly string[]) => (types.length > 0 ? `?types=${types.join(',')}` : '');

export const requestURL = `${MODULE_BASE_PATH}/requests`;
export const matchRequestUrl = (id: number) => `${requestURL}/${id}`;
export const blockPairvoUserUrl = `${requestURL}/block`;
export const unblockPairvoUserUrl = `${requestURL}/unblock`;

const profileBaseURL = `${MODULE_BASE_PATH}/profile`;

export const listMatchRequestsUrl = (type: string, page: number, searchText: string) => {
  // Text of only spaces becomes empty, and the `&&` below then drops both search parameters. The
  // text ` Ann ` gives `&searchText=Ann&searchColumn=first_name`.
  const text = encodeURIComponent(searchText.trim());
  const search = text && `&searchText=${text}&searchColumn=first_name`;
  return `${profileBaseURL}?per_page=${MATCH_ENTRIES_PER_PAGE}${pageParameter(page)}&types=${type}${search}`;
};

export const listMatchesFromProfileUrl = (userId: string, page: number) =>
  `${profileBaseURL}/matches?user_id=${encodeURIComponent(userId)}&per_page=${MATCH_ENTRIES_PER_PAGE}${pageParameter(page)}`;

export const requestUnseenUrl = (types: readonly string[]) => `${profileBaseURL}/unseen${typesQuery(types)}`;
export const markAsSeenUrl = (types: readonly string[]) => `${profileBaseURL}/markasseen${typesQuery(types)}`;

const chatsBaseURL = `${MODULE_BASE_PATH}/chats`;

export const chatsPaginatedURL = (searchText: string, page: number) => {
  const search = searchText.trim() && `&search_text=${encodeURIComponent(searchText)}`;
  return `${chatsBaseURL}?per_page=${CHAT_ENTRIES_PER_PAGE}${pageParameter(page)}${search}`;
};

export const markChatAsSeenURL = (chatId: number) => `${chatsBaseURL}/${chatId}/mark-as-seen`;
export const clearChatURL = (chatId: number) => `${chatsBaseURL}/${chatId}?clear=true`;

export const messagesBaseURL = `${MODULE_BASE_PATH}/messages`;

export const messagesPaginatedURL = (chatId: number, page: number, perPage = CHAT_MESSAGES_PER_PAGE) =>
  `${messagesBaseURL}?per_page=${perPage}&chat_id=${chatId}${pageParameter(page)}`;

/**
 * A one-way deletion omits the parameter instead of sending `false`.
 */
export const deleteMessageURL = (messageId: number, twoWay: boolean) =>
  `${messagesBaseURL}/${messageId}${twoWay ? '?two_way=true' : ''}`;
