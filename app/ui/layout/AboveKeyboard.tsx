import { HeaderHeightContext } from '@react-navigation/elements';
import { type ReactNode, use } from 'react';

import { containerStyles } from '@/core/edition/layoutConstants';
import { KeyboardAvoidingView } from '@/platform/KeyboardAvoidingView';

type Props = {
  /** The original layouts leave room below the form instead. */
  enabled?: boolean;
  /** The keyboard may cover this much of the bottom, such as a padding that is only needed without it. */
  coverable?: number;
  children: ReactNode;
};

/** Shrinks a screen to the space that the keyboard leaves. */
export const AboveKeyboard = ({ coverable = 0, ...props }: Props) => {
  const headerHeight = use(HeaderHeightContext) ?? 0;
  return <KeyboardAvoidingView {...props} offset={headerHeight - coverable} style={containerStyles} />;
};

/** The original layouts add this much space below a form, so that it can scroll clear of the keyboard. */
export const KEYBOARD_CLEARANCE = 250;
