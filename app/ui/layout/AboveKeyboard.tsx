import type { ReactNode } from 'react';

import { containerStyles } from '@/core/edition/layoutConstants';
import { KeyboardAvoidingView } from '@/platform/KeyboardAvoidingView';

type Props = {
  /** The original layouts leave room below the form instead. */
  enabled?: boolean;
  /** This is the height of a navigation header above the screen. */
  offset?: number;
  children: ReactNode;
};

/** Shrinks a screen to the space that the keyboard leaves. */
export const AboveKeyboard = (props: Props) => <KeyboardAvoidingView {...props} style={containerStyles} />;

/** The original layouts add this much space below a form, so that it can scroll clear of the keyboard. */
export const KEYBOARD_CLEARANCE = 250;
