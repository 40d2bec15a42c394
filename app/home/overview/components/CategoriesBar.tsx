/*
 * Draws a horizontal strip of categories over the home screen and reports which one was pressed.
 * The outer component fades the strip and takes it out of the tree once it is invisible, while the
 * inner one reads its entries from the store and scrolls to the selected one. Without an opened
 * main category the entries look like tabs; with one, they become chips on a coloured strip. The
 * selection itself belongs to the parent and comes back as a prop.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, type ScrollView, StyleSheet, View } from 'react-native';

import type { Category } from '@/catalogue/categories/Category';
import type { LinkCategory } from '@/catalogue/categories/LinkCategory';
import { categoriesBarHeight, categoriesBarPosition } from '@/core/edition/layoutConstants';
import { useSelector } from '@/core/store/useSelector';
import { useStore } from '@/core/store/useStore';
import { capitalizeWords } from '@/core/texts/textHelpers';
import { nativeColor } from '@/core/theme/currentTheme';
import { getCurrentUser } from '@/core/user/currentUserSelectors';
import { useTranslation } from '@/localisation/useTranslation';
import { useScreenBack } from '@/screen/leaving/useScreenBack';
import { NavigationService } from '@/screen/navigation/NavigationService';
import { openWebBrowserScreen } from '@/screen/navigation/openWebBrowserScreen';
import { nativeDriver } from '@/ui/animation/nativeDriver';
import { Touchable } from '@/ui/buttons/Touchable';
import { ScrollArea } from '@/ui/lists/ScrollArea';
import { Typography } from '@/ui/text/Typography';

import type { HomeStoreState } from '../createHomeController';
import { getCategoriesBarEntries, getOpenedCategory } from '../getCategoriesBarEntries';

type StripProps = { selectedCategory: Category | undefined; onCategorySelected: (id: number) => void };

type Props = StripProps & {
  isShown: boolean;
  /** Back was pressed in a category. */
  onBack: () => void;
};

/**
 * In milliseconds.
 */
const FADE_DURATION = 50;
/** This much of the previous entry stays in view, which shows that the strip scrolls back. */
const PEEK = 40;

/** The bar lies over one edge of the map or the lists, and fades away for the map's overlay. */
export const CategoriesBar = ({ isShown, onBack, ...props }: Props) => {
  // The initialiser runs on the first render only, so one animated value lasts as long as the bar.
  const [opacity] = useState(() => new Animated.Value(1));
  const [isMounted, setIsMounted] = useState(true);

  // Back serves whoever has subscribed last, and a parent's effects run after those of its children. From the home screen
  // itself this would therefore come before a pin's card.
  useScreenBack(!!props.selectedCategory, onBack);

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: Number(isShown),
      duration: FADE_DURATION,
      ...nativeDriver,
    });
    // A fade that the cleanup stops reports finished as false. A fade-out that is interrupted
    // because the bar is shown again therefore leaves the strip mounted.
    fade.start(({ finished }) => finished && setIsMounted(isShown));
    return () => fade.stop();
  }, [opacity, isShown]);

  // The key is the opened category's id, so opening or leaving a main category mounts a fresh
  // strip, without the offsets and the scroll position of the previous entries. Moving between
  // subcategories of one parent keeps the strip, which can then scroll smoothly.
  return (
    <Animated.View style={[styles.bar, { opacity }]}>
      {isMounted && <Strip key={getOpenedCategory(props.selectedCategory)?.id} {...props} />}
    </Animated.View>
  );
};

const Strip = ({ selectedCategory, onCategorySelected }: StripProps) => {
  const { t } = useTranslation();
  const opened = getOpenedCategory(selectedCategory);
  const entries = useSelector((state: HomeStoreState) => getCategoriesBarEntries(state, opened));
  const store = useStore<HomeStoreState>();

  const scrollView = useRef<ScrollView>(null);
  // The left edge of the entries by id. It is a ref because a new measurement needs no render.
  const offsets = useRef(new Map<number, number>());
  const selectedID = selectedCategory?.id;

  // An id without a measured offset counts as 0, which is the start of the strip. An entry at 200
  // is scrolled to 160, while one at 30 would give -10 and is held at 0.
  const reveal = (id: number | undefined) => {
    const offset = offsets.current.get(id ?? 0) ?? 0;
    scrollView.current?.scrollTo({ x: Math.max(offset - PEEK, 0), animated: true });
  };
  // On the first render the offsets may still be empty. The scroll then goes to the start, and
  // noteLayout repeats it when the selected entry has been measured.
  useEffect(() => reveal(selectedID), [selectedID]);

  const noteLayout = (id: number, { nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A covered screen has zero size on the web.
    if (layout.width === 0) return;
    // As the zero layout was skipped above, an entry keeps its last real offset while the screen
    // is covered.
    offsets.current.set(id, layout.x);
    if (id === selectedID) reveal(id);
  };

  // An entry is either a category or a link. It receives both handlers, so the strip need not
  // check which kind it has.
  const handlers = {
    onCategoryPress: ({ id }: Category) => onCategorySelected(id),
    // The user is read at the moment of the press, so the strip does not subscribe to the user and
    // render again for a change.
    onLinkCategoryPress: (link: LinkCategory) =>
      link.navigate((url, title) => openWebBrowserScreen(NavigationService, url, title ?? ''), {
        user: getCurrentUser(store.getState()),
      }),
  };

  const look = opened ? 'chip' : 'tab';
  return (
    <ScrollArea
      ref={scrollView}
      role="toolbar"
      aria-label={t('accessibility_categories')}
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, opened && styles.openedStrip]}
      contentContainerStyle={styles.entries}
    >
      {selectedCategory && (
        <Typography variant="callout-bold" color={opened ? 'surface' : 'links'} style={styles.parent}>
          {capitalizeWords((opened ?? selectedCategory).name ?? '')}
        </Typography>
      )}
      <Entry
        name="All"
        look={look}
        isHighlighted={selectedCategory === opened}
        onPress={() => opened && selectedCategory?.isSubcategory && onCategorySelected(opened.id)}
      />
      {entries.map((entry) => (
        <View key={entry.id} onLayout={(event) => noteLayout(entry.id, event)}>
          <Entry
            name={entry.name ?? ''}
            look={look}
            isHighlighted={!!opened && entry.id === selectedID}
            onPress={() => entry.handleHomeCategoriesBarPress(handlers)}
          />
        </View>
      ))}
    </ScrollArea>
  );
};

type EntryProps = { name: string; look: 'tab' | 'chip'; isHighlighted: boolean; onPress: () => void };

/**
 * The look is also part of the style names: 'chip' reads chip and chipHighlighted. A new look
 * needs both styles.
 */
const Entry = ({ name, look, isHighlighted, onPress }: EntryProps) => (
  <Touchable
    aria-pressed={isHighlighted}
    accessibilityState={{ selected: isHighlighted }}
    activeOpacity={0.8}
    onPress={onPress}
    style={[styles[look], isHighlighted && styles[`${look}Highlighted`]]}
  >
    <Typography variant="callout" color={isHighlighted ? 'links' : 'onSurface'}>
      {name}
    </Typography>
  </Touchable>
);

/**
 * A tab has a transparent border as wide as the highlighted one, so highlighting changes a colour
 * and does not shift the text.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', [categoriesBarPosition]: 0, left: 0, right: 0, zIndex: 10 },
  strip: { height: Math.min(categoriesBarHeight, 64), backgroundColor: nativeColor('surface') },
  openedStrip: { backgroundColor: nativeColor('links') },
  entries: { alignItems: 'center', paddingHorizontal: 8 },
  parent: { marginLeft: 10, marginRight: 7 },
  tab: { paddingHorizontal: 16, paddingVertical: 10, borderBottomWidth: 2, borderColor: 'transparent' },
  tabHighlighted: { borderColor: nativeColor('links') },
  chip: {
    marginLeft: 10,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 8,
    backgroundColor: nativeColor('grey-extra-light-2'),
  },
  chipHighlighted: { backgroundColor: nativeColor('blue-light') },
});
