export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
  /** The main action is bold. Without this mark, a browser takes the last button that does not cancel. */
  isPreferred?: boolean;
};

export type AlertOptions = {
  /** When false, only a button closes the dialog. */
  cancelable?: boolean;
  /** This is called when the dialog closes without a button press. */
  onDismiss?: () => void;
};

/** Shows the system's alert dialog. Without buttons it gets a single "OK". */
export type Alert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;

export declare const alert: Alert;

/** Closes the open dialogs. React Native cannot close a phone's, so there the user has to. */
export declare const dismissAlerts: () => void;
