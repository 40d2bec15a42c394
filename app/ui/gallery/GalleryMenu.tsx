/*
 * Offers the choice of width, language, theme and page, and shows the outcome in a frame beside
 * the menu. The language, theme and page form a query that becomes the frame's address, so
 * changing one of them loads the frame again. The width is kept apart and affects the frame's
 * style alone, so resizing leaves the shown page and its state in place. A generic list of buttons
 * serves the four choices.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { Touchable } from '../buttons/Touchable';
import { Typography } from '../text/Typography';
import { galleryPages } from './galleryPages';
import { galleryQuery, toQuery } from './galleryQuery';

const WIDTHS = [320, 390, 768];
const LOCALES = ['fr', 'en'];
/**
 * `as const` keeps the theme names as literal types, so a chosen option fits the query's `theme`;
 * the plain strings of the locales need no such care.
 */
const THEMES = ['normal', 'small'] as const;

/** The selected page is shown in an iframe, so that its components measure a window of a phone's width. */
export const GalleryMenu = () => {
  const [width, setWidth] = useState(390);
  // Starts from the window's own query but selects the first page, so the frame opens on samples
  // rather than on a second menu. With no pages at all the title is null.
  const [query, setQuery] = useState({ ...galleryQuery, page: galleryPages[0]?.title ?? null });
  return (
    <View style={styles.gallery}>
      <View style={styles.menu}>
        <Choice options={WIDTHS} chosen={width} onChoose={setWidth} />
        <Choice
          options={LOCALES}
          chosen={query.locale}
          onChoose={(locale) => setQuery({ ...query, locale })}
        />
        <Choice options={THEMES} chosen={query.theme} onChoose={(theme) => setQuery({ ...query, theme })} />
        <Choice
          options={galleryPages.map(({ title }) => title)}
          chosen={query.page}
          onChoose={(page) => setQuery({ ...query, page })}
          isColumn
        />
      </View>
      <iframe title={query.page ?? ''} src={toQuery(query)} style={{ ...windowStyle, width }} />
    </View>
  );
};

/**
 * A `chosen` of null matches no option, so nothing is highlighted.
 */
type ChoiceProps<Option> = {
  options: readonly Option[];
  chosen: Option | null;
  onChoose: (option: Option) => void;
  isColumn?: boolean;
};

/**
 * Options are limited to strings and numbers because they serve as React key and visible text.
 * They must be unique within a list. The `extends` also lets a TSX parser tell the type parameter
 * from an element.
 */
const Choice = <Option extends string | number>({
  options,
  chosen,
  onChoose,
  isColumn = false,
}: ChoiceProps<Option>) => (
  <View role={isColumn ? 'navigation' : undefined} style={[styles.choice, isColumn && styles.column]}>
    {options.map((option) => (
      <Touchable
        key={option}
        aria-current={option === chosen}
        onPress={() => onChoose(option)}
        style={[styles.option, option === chosen && styles.chosen]}
      >
        <Typography variant="footnote" color={option === chosen ? 'onPrimary' : 'primary'}>
          {option}
        </Typography>
      </Touchable>
    ))}
  </View>
);

/**
 * Kept out of the style sheet because it styles an iframe, a DOM element that takes CSS properties
 * such as `boxShadow` as they are.
 */
const windowStyle = { height: '100%', border: 0, boxShadow: '0 0 0 1px #d7d5d5' };

/**
 * Later entries of a style array win, so `column` turns the row of `choice` into a column, and
 * `chosen` adds its background to `option`.
 */
const styles = StyleSheet.create({
  gallery: {
    flex: 1,
    flexDirection: 'row',
    gap: 24,
    padding: 24,
    backgroundColor: nativeColor('grey-extra-light'),
  },
  menu: { gap: 16, width: 220 },
  choice: { flexDirection: 'row', gap: 4 },
  column: { flexDirection: 'column' },
  option: { minHeight: 32, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 4 },
  chosen: { backgroundColor: nativeColor('brand') },
});
