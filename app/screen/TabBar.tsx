import type { ComponentProps } from 'react';

import { TabBar as BareTabBar } from '@/ui/tabs/TabBar';

import { useInternetCheck } from './useInternetCheck';

/** The kit's tab bar, which says that there is no connection instead of switching without one. */
export const TabBar = (props: Omit<ComponentProps<typeof BareTabBar>, 'callActionCheckingInternet'>) => {
  const { callActionCheckingInternet } = useInternetCheck();
  return <BareTabBar {...props} callActionCheckingInternet={callActionCheckingInternet} />;
};
