import { use, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { OuterScrollContext } from '../lists/OuterScrollContext';
import { linkScrolling } from './linkScrolling';
import type { StickyPageProps } from './StickyPage';
import { TabFocusContext } from './useTabFocusHandlers';

/**
 * A browser keeps a gesture on the element where it began, so nested scroll views would stop at each other's ends.
 * Here the user only ever scrolls the outer view, and the active page's list follows it.
 */
export const StickyPage = ({ outer, tabBarOffset, children }: StickyPageProps) => {
  const isActive = use(TabFocusContext);
  const page = useRef<View>(null);
  const [list, setList] = useState<HTMLElement>();
  const [canScrollUp, setCanScrollUp] = useState(false);

  const attach = (inner: HTMLElement) => {
    // The context also reaches lists in the page's dialogs, which must scroll on their own.
    if (!(page.current as unknown as HTMLElement).contains(inner)) return () => undefined;
    Object.assign(inner.style, { overflowY: 'hidden', overscrollBehaviorY: 'auto' });
    setList(inner);
    return () => setList((current) => (current === inner ? undefined : current));
  };

  useEffect(() => {
    if (!isActive || !list) return;
    const node = outer.current?.getScrollableNode() as HTMLElement;
    return linkScrolling(node, list, tabBarOffset, (offset) => setCanScrollUp(offset > 0));
  }, [isActive, list, outer, tabBarOffset]);

  return (
    <View ref={page} style={styles.page}>
      <OuterScrollContext value={{ attach, canScrollUp }}>{children}</OuterScrollContext>
    </View>
  );
};

export const pinnedBelow = (top: number) => ({ position: 'sticky', top }) as unknown as ViewStyle;

const styles = StyleSheet.create({
  page: { flex: 1 },
});
