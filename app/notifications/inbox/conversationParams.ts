import { parseOptionalString } from '@/core/serialization/serializationHelpers';
import type { RouteParams } from '@/screen/routes';

/** Builds the route parameters of the chat that a message notification is about. */
export const conversationParams = (
  chatId: number,
  { fullName, userId }: Record<string, unknown>,
): RouteParams['chatConversation'] => ({
  fullName: parseOptionalString(fullName),
  userId: typeof userId === 'number' ? String(userId) : parseOptionalString(userId),
  fromProfile: true,
  chatId,
});
