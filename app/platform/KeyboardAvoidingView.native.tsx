/*
 * Wraps React Native's own view. `behavior` follows the spread, so no caller can change it from
 * padding.
 */
import { KeyboardAvoidingView as SystemView } from 'react-native';

import type { KeyboardAvoidingViewProps } from './KeyboardAvoidingView';

export const KeyboardAvoidingView = ({ offset, ...props }: KeyboardAvoidingViewProps) => (
  <SystemView {...props} behavior="padding" keyboardVerticalOffset={offset} />
);
