import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { FocusScope } from '@/ui/layout/FocusScope';

type Props = {
  /** A route that holds a navigator leaves the focus to that navigator's screens. */
  isScreen: boolean;
  children: ReactNode;
};

/** Moves the focus into a screen when it opens or is returned to, and keeps it out of the routes that are covered. */
export const ScreenFocus = ({ isScreen, children }: Props) => (
  <FocusScope isActive={useIsFocused()} takesFocus={isScreen} style={styles.route}>
    {children}
  </FocusScope>
);

const styles = StyleSheet.create({ route: { flex: 1 } });
