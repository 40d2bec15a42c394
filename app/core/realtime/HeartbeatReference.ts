type HeartbeatReferenceRecord = {
  /** The chat that the user has open: the server sends no notification for its messages. */
  chatIdActive: number | null;
  execute: (() => void) | null;
  cancel: (() => void) | null;
};

/** Lets a conversation tell the heartbeat which chat is open, and restart it. */
export const HeartbeatReference: HeartbeatReferenceRecord = {
  chatIdActive: null,
  execute: null,
  cancel: null,
};
