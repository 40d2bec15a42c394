/*
 * Builds a gallery page of tab bars and search fields. Small wrappers hold the active tab, the
 * focus flag and the submitted text, and pass them back as props. The tab bar and the search bar
 * receive the same helper, which wraps an action without checking for a connection.
 */
import { useRef, useState } from 'react';

import { useTranslation } from '@/localisation/useTranslation';

import { SearchBar, type SearchBarHandle } from '../search/SearchBar';
import { SearchTextField } from '../search/SearchTextField';
import { TabBar } from '../tabs/TabBar';
import { Typography } from '../text/Typography';
import type { GalleryPage } from './GalleryPage';

/**
 * Returns a function to be called later and does not run the action itself. With no action,
 * calling the result does nothing.
 */
const runAction = (action?: () => void) => () => action?.();

type TabsProps = { tabs: string[]; isFixedTab?: boolean; disabled?: boolean; start?: number };

/**
 * The start prop only seeds the state, and the active tab is a position in the tabs array, 0 by
 * default.
 */
const Tabs = ({ start = 0, ...props }: TabsProps) => {
  const [activeTab, setActiveTab] = useState(start);
  return (
    <TabBar
      {...props}
      activeTab={activeTab}
      onTabPress={setActiveTab}
      callActionCheckingInternet={runAction}
    />
  );
};

/**
 * Focus and blur switch the cancel button, and cancelling calls the bar's handle, which owns the
 * typed text. What this component stores is the submitted text alone, so typing does not change
 * the line below the bar.
 */
const Search = ({ hasInternet = true }) => {
  const { t } = useTranslation();
  const bar = useRef<SearchBarHandle>(null);
  const [isSearching, setIsSearching] = useState(false);
  // The empty string stands for no result line, so submitting an empty text hides the line again.
  const [text, setText] = useState('');
  return (
    <>
      <SearchBar
        ref={bar}
        placeHolder={t('search_title')}
        showCancelButton={isSearching}
        cancelButtonText={t('search_cancel_button_label')}
        onSearchFocus={() => setIsSearching(true)}
        onSearchBlur={() => setIsSearching(false)}
        onSearchSubmitEditing={setText}
        onCancelPress={() => bar.current?.clearAndUnfocus()}
        hasInternet={hasInternet}
        callActionCheckingInternet={runAction}
      />
      {text !== '' && <Typography role="status">{`→ ${text}`}</Typography>}
    </>
  );
};

const ITEM_TABS = ['À propos', 'Avis', 'Événements', 'Mur des fans', 'Pronostics', 'Lieu'];

export const gallery: GalleryPage = {
  title: 'Tabs and search',
  states: [
    { name: 'Tabs that scroll', render: () => <Tabs tabs={ITEM_TABS} /> },
    { name: 'Tabs that share the width', render: () => <Tabs tabs={['Publiés', 'Brouillons']} isFixedTab /> },
    { name: 'Tabs, disabled', render: () => <Tabs tabs={ITEM_TABS.slice(0, 3)} disabled /> },
    { name: 'Search bar', render: () => <Search /> },
    { name: 'Search bar without a connection', render: () => <Search hasInternet={false} /> },
    {
      name: 'Search field alone',
      // No value or handler is passed, so this example shows the field's look and keeps no text
      // here.
      render: () => (
        <SearchTextField
          placeHolder="Rechercher un lieu"
          color="primary"
          placeHolderColor="grey-extra-dark"
          placeHolderVariant="body"
          withSearchIcon
        />
      ),
    },
  ],
};
