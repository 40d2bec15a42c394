import type { ComponentProps } from 'react';

import { SearchBar } from '@/ui/search/SearchBar';

import { type InternetCheck, useInternetCheck } from './useInternetCheck';

/** Wraps the kit's search bar so that it shows the no-connection message while offline. */
export const SearchBarContainer = (props: Omit<ComponentProps<typeof SearchBar>, keyof InternetCheck>) => (
  <SearchBar {...props} {...useInternetCheck()} />
);
