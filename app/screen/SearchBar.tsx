import type { ComponentProps } from 'react';

import { SearchBar as BareSearchBar } from '@/ui/search/SearchBar';

import { type InternetCheck, useInternetCheck } from './useInternetCheck';

/** The kit's search bar, which says that there is no connection instead of taking a text without one. */
export const SearchBar = (props: Omit<ComponentProps<typeof BareSearchBar>, keyof InternetCheck>) => (
  <BareSearchBar {...props} {...useInternetCheck()} />
);
