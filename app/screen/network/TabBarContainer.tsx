import type { ComponentProps } from 'react';

import { TabBar } from '@/ui/tabs/TabBar';

import { useInternetCheck } from './useInternetCheck';

/** Wraps the kit's tab bar so that it shows the no-connection message instead of switching while offline. */
export const TabBarContainer = (props: Omit<ComponentProps<typeof TabBar>, 'callActionCheckingInternet'>) => {
  const { callActionCheckingInternet } = useInternetCheck();
  return <TabBar {...props} callActionCheckingInternet={callActionCheckingInternet} />;
};
