/** A chat message has arrived. The spelling is the server's. */
export const NEW_MESSAGE = 'message_sended';

/** The status of a professional's own item has changed. */
export const STATUS_CHANGE = 'status_change';

export const isMatchRequestType = (type: string | undefined) => type?.startsWith('match_request_') ?? false;

/** Ids are compared without conversion, and a push may carry any of them as text. Only a user's id is a string. */
export const parseSubjectID = (type: string | undefined, id: unknown): string | number | undefined => {
  if (typeof id !== 'string' && typeof id !== 'number') return undefined;
  return (isMatchRequestType(type) ? String(id) : Number(id)) || undefined;
};
