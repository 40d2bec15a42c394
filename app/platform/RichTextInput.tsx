import { EnrichedTextInput } from 'react-native-enriched-html';

import type { RichTextInputProps } from './RichTextInputProps';

/** Only a browser has a stylesheet to load. */
export const loadRichTextStyles = () => Promise.resolve();

/** The package is heavy in a browser, so load this module with `lazyComponent`. */
export const RichTextInput = (props: RichTextInputProps) => <EnrichedTextInput {...props} />;
