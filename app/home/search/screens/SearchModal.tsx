/*
 * Shows the search screen: a text field, two actions for choosing a location, and the places and
 * stored items found for the last submitted term. That term and the suggestions live in the store,
 * where submitSearchTerm starts the search. The text being edited stays in the field, and this
 * component only tracks whether it is empty. A chosen location goes back through the callbacks in
 * the navigation params, and the modal then closes.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { showItemFullInformation } from '@/catalogue/items/showItemFullInformation';
import type { ItemsSlices } from '@/catalogue/itemsStore/itemsReducers';
import { containerStyles } from '@/core/edition/layoutConstants';
import { useSelector } from '@/core/store/useSelector';
import { nativeColor } from '@/core/theme/currentTheme';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';
import { HeaderTextButton } from '@/screen/headers/HeaderTextButton';
import { useIsOffline } from '@/screen/network/useIsOffline';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { IconButton } from '@/ui/icons/IconButton';
import type { IconName } from '@/ui/icons/icons';
import { Spinner } from '@/ui/loading/Spinner';
import { SearchTextField, type SearchTextFieldHandle } from '@/ui/search/SearchTextField';
import { Typography } from '@/ui/text/Typography';

import { PlaceSuggestions } from '../components/PlaceSuggestions';
import { SearchResultList } from '../components/SearchResultList';
import type { SearchState } from '../searchReducers';

type State = SearchState & ItemsSlices;

export const SearchModal = () => {
  const { navigation, navigationParams, t } = useBaseScreen<'searchModal'>();
  const { selectedCategory, onFindOnMap, onSelectGooglePlace, onGoToCurrentLocation } = navigationParams;
  const { submitSearchTerm } = useActionCreators();
  // This is the submitted term and not the text in the field, so the results and their
  // highlighting stay as they are while the two differ.
  const term = useSelector((state: State) => state.lastSearchTerm);
  const places = useSelector((state: State) => state.googleLocation);
  const isOffline = useIsOffline();
  // The stored items don't wait for requests that can only fail, after several tries.
  const isSearching = useSelector(
    (state: State) =>
      !isOffline && (state.fetchSearchItemsRequest.sending || state.fetchSearchGoogleLocationRequest.sending),
  );

  // The field keeps its own text: defaultValue fills it on opening, and the two clear buttons act
  // on it through this handle.
  const field = useRef<SearchTextFieldHandle>(null);
  // It starts from the stored term because the field opens with it. Starting with false would hide
  // the clear button until the first edit.
  const [hasText, setHasText] = useState(term !== '');

  useLayoutEffect(() => {
    navigation.setOptions({
      // The ref is read at the time of the press, so the options needn't be set again once the
      // field is mounted.
      headerRight: () => (
        <HeaderTextButton text={t('search_reset_button')} onPress={() => field.current?.clear()} />
      ),
    });
  }, [navigation, t]);

  const closeAfter = (action: () => void) => {
    // A second press during the closing animation would act twice, and then leave the home screen.
    if (!navigation.isFocused()) return;
    // The callback runs before goBack, so the home screen gets the event while this modal still
    // covers it and its own isFocused is still false.
    action();
    navigation.goBack();
  };
  // Unlike a chosen location, an item is opened without closeAfter, so none of the callbacks from
  // the params is called.
  const openItem = ({ id }: ItemPropType) => showItemFullInformation(id, navigation);

  // The spinner replaces the whole list, so old results don't show during a search. Afterwards a
  // term with items but no places gets no header. With places it gets the suggestions, and with
  // neither it gets the message that nothing was found, above the empty sections.
  return (
    <View style={containerStyles}>
      <View style={styles.field}>
        <SearchTextField
          ref={field}
          withSearchIcon
          defaultValue={term}
          color="primary"
          placeHolder={t('search_placeholder')}
          placeHolderColor="primary-light"
          placeHolderVariant="callout"
          onTextChange={(text) => setHasText(text !== '')}
          onSubmitEditing={submitSearchTerm}
          containerStyles={styles.input}
        />
        {hasText && (
          <IconButton
            icon="circle-cross"
            size={22}
            color="grey-dark"
            accessibilityLabel={t('accessibility_clear_search')}
            onPress={() => field.current?.clear()}
          />
        )}
      </View>
      <View style={styles.actions}>
        <SearchAction
          icon="crosshair"
          text={t('filter_bar_current_location_label')}
          onPress={() => closeAfter(onGoToCurrentLocation)}
        />
        <SearchAction
          icon="location"
          text={t('search_find_map_label')}
          onPress={() => closeAfter(onFindOnMap)}
        />
      </View>
      {isSearching ? (
        <Spinner size="large" style={styles.spinner} />
      ) : (
        <SearchResultList
          searchText={term}
          category={selectedCategory}
          onItemPress={openItem}
          renderHeader={(hasResults) =>
            // Without suggestions the header says that the term can't be found, which the results would contradict.
            term === '' || (hasResults && places.length === 0) ? null : (
              <PlaceSuggestions
                places={places}
                searchTerm={term}
                onPlacePress={(place) => closeAfter(() => onSelectGooglePlace?.(place))}
              />
            )
          }
        />
      )}
    </View>
  );
};

SearchModal.navigationOptions = createLocalizedNavigationOptions<'searchModal'>((_, t) => ({
  title: t('search_title'),
  headerLeft: () => <HeaderCloseButton />,
}));

/**
 * This constant is declared below the component that uses it, which works because SearchModal
 * reads it on rendering, after the module has been evaluated. Both the action and its text can
 * shrink, so long translations share the row.
 */
const SearchAction = ({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) => (
  <Touchable hitSlop={null} onPress={onPress} style={styles.action}>
    <Icon icon={icon} size={16} tintColor="links" />
    <Typography variant="footnote" color="primary-light" style={styles.actionText}>
      {text}
    </Typography>
  </Touchable>
);

/**
 * The field's radius is half its height of 44, which gives it round ends, so the two have to
 * change together.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 44,
    marginTop: 16,
    marginHorizontal: 16,
    paddingLeft: 16,
    paddingRight: 11,
    borderRadius: 22,
    backgroundColor: nativeColor('grey-extra-light'),
  },
  input: { flex: 1 },
  actions: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 4,
    borderBottomWidth: 1,
    borderColor: nativeColor('grey-extra-light-2'),
  },
  action: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  actionText: { flexShrink: 1, letterSpacing: 0 },
  spinner: { marginTop: 24 },
});
