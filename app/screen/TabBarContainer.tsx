import type { ComponentProps } from 'react';

import { TabBar } from '@/ui/tabs/TabBar';

import { useInternetCheck } from './useInternetCheck';

/** The kit's tab bar, which says that there is no connection instead of switching without one. */
export const TabBarContainer = (props: Omit<ComponentProps<typeof TabBar>, 'callActionCheckingInternet'>) => {
  const { callActionCheckingInternet } = useInternetCheck();
  return <TabBar {...props} callActionCheckingInternet={callActionCheckingInternet} />;
};
