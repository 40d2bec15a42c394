import { type Ref, useId, useImperativeHandle, useRef, useState } from 'react';
import { type TextInput as NativeTextInput, StyleSheet, View } from 'react-native';

import type { PlaceSuggestion } from '@/core/location/placesApi';
import { nativeColor, stylesForVariantInCurrentTheme } from '@/core/theme/currentTheme';
import { translatorFor } from '@/localisation/i18n';
import { useHardwareBack } from '@/platform/useHardwareBack';

import { Touchable } from '../../buttons/Touchable';
import { Icon } from '../../icons/Icon';
import { ListCell } from '../../lists/ListCell';
import { RowPlaces } from '../../lists/useRowArrival';
import { failureTextKey } from '../../loading/FailureMessage';
import { Spinner } from '../../loading/Spinner';
import { MAX_FONT_SCALE } from '../../text/fontScale';
import { TextInput } from '../../text/TextInput';
import { Typography } from '../../text/Typography';
import { FieldError } from '../fields/FieldError';
import { type AddressSearchResult, parsePlacesResult } from './parsePlacesResult';
import { usePlaceDetails } from './usePlaceDetails';
import { usePlaceSuggestions } from './usePlaceSuggestions';

export type AddressSearchHandle = {
  /** This replaces the text without triggering a search. */
  setAddressText(text: string): void;
};

type Props = {
  ref?: Ref<AddressSearchHandle>;
  /** The suggestions are requested in this language. */
  locale: string;
  /** The details of this suggestion are fetched. The owner keeps it, and so the choice outlives the field. */
  chosen?: PlaceSuggestion;
  /** There is no suggestion when the user types on instead. */
  onChoose: (suggestion?: PlaceSuggestion) => void;
  onSelectResult: (result: AddressSearchResult) => void;
  /** The details can't be fetched, which the field also shows. */
  onFailure?: () => void;
};

const STEPS: Record<string, number> = { ArrowDown: 1, ArrowUp: -1 };

/** `query` is kept apart from `text`, because only text that the user typed triggers a search. */
type Search = { text: string; query: string };

/**
 * This field autocompletes a postal address. The suggestions scroll with the screen, whose scroll view needs
 * `keyboardShouldPersistTaps`, or the first tap on a suggestion would only dismiss the keyboard.
 */
export const AddressSearchInput = ({ ref, locale, chosen, onChoose, onSelectResult, onFailure }: Props) => {
  const t = translatorFor(locale);
  const [{ text, query }, setSearch] = useState<Search>({ text: chosen?.description ?? '', query: '' });
  const [activeIndex, setActiveIndex] = useState(-1);
  const [focused, setFocused] = useState(false);
  const input = useRef<NativeTextInput>(null);

  const { suggestions, ...search } = usePlaceSuggestions(query, locale);
  const details = usePlaceDetails(
    chosen,
    locale,
    (place) => onSelectResult(parsePlacesResult(place)),
    () => onFailure?.(),
  );
  const error = search.error ?? details.error;

  const change = (next: Search, suggestion?: PlaceSuggestion) => {
    setSearch(next);
    setActiveIndex(-1);
    onChoose(suggestion);
  };
  const choose = (suggestion: PlaceSuggestion) => {
    // The pressed suggestion is about to unmount, and would take the focus with it.
    input.current?.focus();
    change({ text: suggestion.description, query: '' }, suggestion);
  };
  useImperativeHandle(ref, () => ({ setAddressText: (newText) => change({ text: newText, query: '' }) }));

  const isOpen = suggestions.length > 0;
  const listID = useId();
  const optionID = (index: number) => `${listID}-${index}`;
  // The focus stays in the input while the arrow keys move through the list, so ARIA has to name the active option.
  const listRelationProps = {
    'aria-controls': isOpen ? listID : undefined,
    'aria-activedescendant': activeIndex >= 0 ? optionID(activeIndex) : undefined,
  };
  useHardwareBack(isOpen, () => setSearch((shown) => ({ text: shown.text, query: '' })));

  return (
    <View>
      <View style={[styles.row, focused && styles.focused]}>
        <Icon icon="lens" size={25} tintColor="grey-medium" style={styles.lens} />
        <TextInput
          {...listRelationProps}
          ref={input}
          value={text}
          onChangeText={(typed) => change({ text: typed, query: typed })}
          onKeyPress={(event) => {
            const step = STEPS[event.nativeEvent.key];
            if (!step) return;
            event.preventDefault();
            setActiveIndex(Math.max(-1, Math.min(activeIndex + step, suggestions.length - 1)));
          }}
          onSubmitEditing={() => {
            const active = suggestions[activeIndex];
            if (active) choose(active);
          }}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          blurOnSubmit={false}
          placeholder={t('address_search_placeholder')}
          placeholderTextColor={nativeColor('placeholder')}
          accessibilityLabel={t('address_search_placeholder')}
          autoCorrect={false}
          autoComplete="off"
          returnKeyType="search"
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={styles.input}
        />
        {(search.isLoading || details.isLoading) && <Spinner color="grey-dark" style={styles.loader} />}
      </View>
      {!!error && (
        <View style={styles.error}>
          <FieldError message={t(failureTextKey(error))} />
        </View>
      )}
      <View id={listID} role={isOpen ? 'group' : undefined}>
        <RowPlaces>
          {suggestions.map((suggestion, index) => (
            <ListCell key={suggestion.place_id} index={index} cellKey={suggestion.place_id}>
              <Touchable
                id={optionID(index)}
                hitSlop={null}
                onPress={() => choose(suggestion)}
                style={[styles.suggestion, index === activeIndex && styles.active]}
              >
                <Typography variant="subhead" numberOfLines={2}>
                  {suggestion.description}
                </Typography>
              </Touchable>
            </ListCell>
          ))}
        </RowPlaces>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    // The field spans the screen, and its content lines up with the fields of a form.
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderColor: nativeColor('grey-medium'),
  },
  focused: { borderColor: nativeColor('primary'), boxShadow: `0 1px 0 ${nativeColor('primary')}` },
  lens: { marginHorizontal: 8 },
  input: {
    ...stylesForVariantInCurrentTheme('callout', 'Typography'),
    flex: 1,
    height: 84,
    fontSize: 16,
    color: nativeColor('primary'),
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  loader: { marginHorizontal: 8 },
  error: { paddingHorizontal: 20 },
  suggestion: {
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 20,
    paddingVertical: 4,
    borderBottomWidth: 1,
    borderColor: nativeColor('grey-extra-light'),
  },
  active: { backgroundColor: nativeColor('grey-extra-light') },
});
