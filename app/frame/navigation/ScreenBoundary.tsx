import type { NavigationProp } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { NavigationService } from '@/screen/navigation/NavigationService';
import type { RouteParams } from '@/screen/routes';
import { ErrorBoundary } from '@/ui/loading/ErrorBoundary';
import { FailureMessage } from '@/ui/loading/FailureMessage';

type Navigation = Pick<NavigationProp<RouteParams>, 'canGoBack' | 'goBack'>;

/** With no screen below, the splash decides where the user belongs, so the age question can't be skipped. */
export const leaveScreen = (navigation: Navigation) =>
  navigation.canGoBack() ? navigation.goBack() : NavigationService.navigate('splash');

export type ScreenBoundaryProps = { route: { name: string }; navigation: Navigation; children: ReactNode };

/** Keeps a rendering error inside its route. A header's error is caught by the route around its navigator. */
export const ScreenBoundary = ({ route, navigation, children }: ScreenBoundaryProps) => (
  <ErrorBoundary
    name={route.name}
    renderFallback={(retry) => (
      <FailureMessage failure="unknown" onRetry={retry} onBack={() => leaveScreen(navigation)} />
    )}
  >
    {children}
  </ErrorBoundary>
);
