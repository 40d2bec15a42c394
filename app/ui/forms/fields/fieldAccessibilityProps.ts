type Options = {
  isRequired?: boolean;
  /** A message marks the field as invalid. */
  message?: string;
  /** This is the id of the view that shows the message. */
  messageID: string;
};

/** Browsers use the ARIA props, which React Native's types lack, and phones use the hint. */
export const fieldAccessibilityProps = ({ isRequired = false, message, messageID }: Options) => ({
  'aria-required': isRequired,
  'aria-invalid': message !== undefined,
  'aria-describedby': message === undefined ? undefined : messageID,
  accessibilityHint: message,
});
