import { type ReactElement, useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, StyleSheet } from 'react-native';

import { ScrollArea } from '../lists/ScrollArea';
import { snapStyles } from '../lists/snapStyles';

type Props = {
  index: number;
  /** A swipe has settled on another page. */
  onIndexChange: (index: number) => void;
  /** A swipe is revealing this page. */
  onReveal: (index: number) => void;
  children: ReactElement[];
};

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Offsets are rounded to pixels, so a position within this fraction of a page counts as on it. */
const TOLERANCE = 0.01;

/**
 * Lays pages out in a snapping scroll view. react-native-tab-view is not used because it unmounts the inactive
 * pages whenever it has no width, which in a browser is whenever another screen covers it.
 */
export const Pager = ({ index, onIndexChange, onReveal, children }: Props) => {
  const scrollView = useRef<ScrollView>(null);
  const [contentWidth, setContentWidth] = useState(0);
  const pageWidth = contentWidth / Math.max(children.length, 1);

  // An animation would pass over the pages in between, and mount the lazy ones.
  useLayoutEffect(() => {
    scrollView.current?.scrollTo({ x: index * pageWidth, animated: false });
  }, [index, pageWidth]);

  const positionOf = ({ nativeEvent }: ScrollEvent) =>
    nativeEvent.contentOffset.x / nativeEvent.layoutMeasurement.width;

  const reportRevealedPage = (event: ScrollEvent) => {
    const position = positionOf(event);
    if (position > index + TOLERANCE) onReveal(Math.ceil(position - TOLERANCE));
    if (position < index - TOLERANCE) onReveal(Math.floor(position + TOLERANCE));
  };
  const reportSettledPage = (event: ScrollEvent) => {
    const position = positionOf(event);
    const nearest = Math.round(position);
    // A browser also reports the end of a scroll after each step of a mouse drag.
    if (nearest !== index && Math.abs(position - nearest) < TOLERANCE) onIndexChange(nearest);
  };

  return (
    <ScrollArea
      ref={scrollView}
      horizontal
      // Chromium would otherwise make the scroll view a tab stop, whose arrow keys bypass the tab bar.
      tabIndex={-1}
      snapToInterval={pageWidth}
      disableIntervalMomentum
      decelerationRate="fast"
      bounces={false}
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      scrollEventThrottle={16}
      onScroll={reportRevealedPage}
      onMomentumScrollEnd={reportSettledPage}
      onContentSizeChange={setContentWidth}
      style={[styles.pager, snapStyles.area]}
      contentContainerStyle={{ width: `${children.length * 100}%` }}
    >
      {children}
    </ScrollArea>
  );
};

const styles = StyleSheet.create({
  pager: { flex: 1 },
});
