import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { SearchBarContainer } from '@/screen/network/SearchBarContainer';
import type { SearchBarHandle } from '@/ui/search/SearchBar';

type Props = {
  /** Submitting blurs the field, so the cancel button stays for as long as there is a search to end. */
  isSearching: boolean;
  onFocusChange: (isFocused: boolean) => void;
  /** Clearing the field submits an empty text. */
  onSubmit: (text: string) => void;
};

export const ListSearchBar = ({ isSearching, onFocusChange, onSubmit }: Props) => {
  const { t } = useTranslation();
  const bar = useRef<SearchBarHandle>(null);
  return (
    <SearchBarContainer
      ref={bar}
      placeHolder={t('search_title')}
      cancelButtonText={t('search_cancel_button_label')}
      showCancelButton={isSearching}
      onSearchFocus={() => onFocusChange(true)}
      onSearchBlur={() => onFocusChange(false)}
      onSearchSubmitEditing={onSubmit}
      onCancelPress={() => bar.current?.clearAndUnfocus()}
      containerStyle={styles.bar}
    />
  );
};

const styles = StyleSheet.create({
  bar: { height: 56, paddingTop: 0, borderBottomWidth: 0 },
});
