import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { SearchBarContainer } from '@/screen/SearchBarContainer';
import type { SearchBarHandle } from '@/ui/search/SearchBar';

type Props = {
  isFocused: boolean;
  onFocusChange: (isFocused: boolean) => void;
  /** Clearing the field submits an empty text. */
  onSubmit: (text: string) => void;
};

export const ListSearchBar = ({ isFocused, onFocusChange, onSubmit }: Props) => {
  const { t } = useTranslation();
  const bar = useRef<SearchBarHandle>(null);
  return (
    <SearchBarContainer
      ref={bar}
      placeHolder={t('search_title')}
      cancelButtonText={t('search_cancel_button_label')}
      showCancelButton={isFocused}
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
