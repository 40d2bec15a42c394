export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

export type AlertOptions = {
  /** False: only a button closes the dialog. */
  cancelable?: boolean;
  /** The dialog was closed without pressing a button. */
  onDismiss?: () => void;
};

/** The system's own dialog. Without buttons it has one that says "OK". */
export type Alert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;

export declare const alert: Alert;
