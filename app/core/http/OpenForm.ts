/**
 * The form that a write comes from. What the same object sends again unchanged is a repeat, while the same content from
 * another one is meant anew.
 */
export type OpenForm = {
  /** Ends the form's requests, which undoes nothing that the server has already stored. */
  readonly discarded?: AbortSignal;
  /** The server may have one of its writes, and hasn't answered yet. */
  isSending?: boolean;
};

export const openDiscardableForm = () => {
  const discarding = new AbortController();
  return { discarded: discarding.signal, discard: () => discarding.abort(), isSending: false };
};
