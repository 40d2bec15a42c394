/*
 * Gives the package's types names of the app's own, and makes the accessibility label mandatory.
 */
import type { EnrichedTextInputProps } from 'react-native-enriched-html';

export type {
  EnrichedTextInputInstance as RichTextHandle,
  OnChangeStateEvent as RichTextStyles,
} from 'react-native-enriched-html';

export type RichTextInputProps = EnrichedTextInputProps & { accessibilityLabel: string };
