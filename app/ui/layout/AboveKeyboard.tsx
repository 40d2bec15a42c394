import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';

type Props = {
  /** The original layouts leave room below the form instead. */
  enabled?: boolean;
  /** This is the height of a navigation header above the screen. */
  offset?: number;
  children: ReactNode;
};

/** Shrinks a screen to the space that the keyboard leaves. */
export const AboveKeyboard = ({ enabled = true, offset = 0, children }: Props) => (
  <KeyboardAvoidingView
    behavior="padding"
    enabled={enabled}
    keyboardVerticalOffset={offset}
    style={containerStyles}
  >
    {children}
  </KeyboardAvoidingView>
);

/** The original layouts add this much space below a form, so that it can scroll clear of the keyboard. */
export const KEYBOARD_CLEARANCE = 250;
