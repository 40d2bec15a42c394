import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type KeyboardAvoidingViewProps = {
  enabled?: boolean;
  /** This is the height of a navigation header above the view. */
  offset?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Pads its bottom by what the keyboard covers of it. */
export declare const KeyboardAvoidingView: (props: KeyboardAvoidingViewProps) => ReactElement;
