export type KeyboardListeners = {
  /** The keyboard covers this many points at the bottom. */
  onShow?: (height: number) => void;
  onHide?: () => void;
  /** Before it moves. Only iOS tells that. */
  onWillShow?: () => void;
  onWillHide?: () => void;
};

/** The keyboard on the screen. One on a desk never shows nor hides. */
export type Keyboard = {
  /** Returns the way to stop. */
  subscribe(listeners: KeyboardListeners): () => void;
  /** Takes the focus from the text field that has it. */
  dismiss(): void;
};

export declare const keyboard: Keyboard;
