type KeyboardListeners = {
  /** The keyboard covers this many points at the bottom. This is called again when that changes. */
  onShow?: (height: number) => void;
  onHide?: () => void;
  /** Only iOS calls these two, just before the keyboard moves. */
  onWillShow?: () => void;
  onWillHide?: () => void;
};

/** This is the on-screen keyboard. A hardware keyboard causes no events. */
export type Keyboard = {
  /** Returns an unsubscribe function. */
  subscribe(listeners: KeyboardListeners): () => void;
  /** Blurs the focused text field. On a computer there is nothing to close, and the person goes on from the field. */
  dismiss(): void;
  isOnScreen(): boolean;
  /** Says whether a key press in a multi-line field sends its text: Enter does on a computer, but not with Shift. */
  isSendKey(press: object): boolean;
  /** In a browser a press on a text field also reaches the views around it. On phones the field keeps it. */
  isTextField(pressTarget: unknown): boolean;
};

export declare const keyboard: Keyboard;
