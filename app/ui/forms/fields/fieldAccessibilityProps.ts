type Options = {
  isRequired?: boolean;
  /** What is wrong with the field. */
  message?: string;
  /** Of the view that shows the message. */
  messageID: string;
};

/** Props by which a field is read out. Browsers know the first three, whose types the toolkit lacks, phones the last. */
export const fieldAccessibilityProps = ({ isRequired = false, message, messageID }: Options) => ({
  'aria-required': isRequired,
  'aria-invalid': message !== undefined,
  'aria-describedby': message === undefined ? undefined : messageID,
  accessibilityHint: message,
});
