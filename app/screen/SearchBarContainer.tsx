import type { ComponentProps } from 'react';

import { SearchBar } from '@/ui/search/SearchBar';

import { type InternetCheck, useInternetCheck } from './useInternetCheck';

/** The kit's search bar, which says that there is no connection instead of taking a text without one. */
export const SearchBarContainer = (props: Omit<ComponentProps<typeof SearchBar>, keyof InternetCheck>) => (
  <SearchBar {...props} {...useInternetCheck()} />
);
