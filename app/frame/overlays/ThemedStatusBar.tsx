import { StatusBar, type StatusBarProps } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { navigationBarTheme } from '@/core/theme/navigationBarTheme';

const { statusBarContentStyle, backgroundColor } = navigationBarTheme;

export const ThemedStatusBar = (props: StatusBarProps) => (
  <StatusBar {...props} barStyle={statusBarContentStyle} backgroundColor={nativeColor(backgroundColor)} />
);
