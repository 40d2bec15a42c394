import { EnrichedTextInput } from 'react-native-enriched-html';

import type { RichTextInputProps } from './RichTextInputProps';

/** The package is heavy in a browser, so load this module with `lazyComponent`. */
export const RichTextInput = (props: RichTextInputProps) => <EnrichedTextInput {...props} />;
