import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';

import { useSelector } from '@/core/store/useSelector';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { ignoreBlindPresses } from '@/platform/ignoreBlindPresses';
import type { KeyPress } from '@/ui/buttons/KeyPress';

import type { RootState } from '../rootReducer';

export type TabName = {
  titleKey: TextKey;
  /** The name includes the count of the icon's badge, because a screen reader reads the name alone. */
  getUnreadCount?: (state: RootState) => number;
};

/** The tabs only show an icon, so this button names them for screen readers and gives them a tab list's keys. */
export const TabBarButton = ({
  titleKey,
  getUnreadCount,
  style,
  onPress,
  ...props
}: BottomTabBarButtonProps & TabName) => {
  const { t } = useTranslation();
  const count = useSelector((state: RootState) => getUnreadCount?.(state) ?? 0);
  const title = t(titleKey);
  return (
    <PlatformPressable
      {...props}
      onPress={onPress && ignoreBlindPresses(onPress, props)}
      {...{ onKeyDown }}
      // With a handler, a press that is held or falls into a slow render counts as a long press and opens nothing.
      onLongPress={undefined}
      aria-label={count > 0 ? `${title}, ${t('accessibility_unread', { count })}` : title}
      // The big icon's box is taller than the bar. Unclipped, it would let a browser scroll the whole app upwards.
      style={[style, { outlineOffset: -3, overflow: 'hidden' }]}
    />
  );
};

/** The arrows only move the focus, because opening a tab moves it on into the tab's screen. */
const onKeyDown = (press: KeyPress & { currentTarget: HTMLElement }) => {
  const { key, currentTarget: tab } = press;
  const tabs = [...(tab.closest('[role="tablist"]')?.querySelectorAll<HTMLElement>('[role="tab"]') ?? [])];
  const index = tabs.indexOf(tab);
  const target = { ArrowLeft: index - 1, ArrowRight: (index + 1) % tabs.length, Home: 0, End: -1 }[key];
  if (key === ' ') tab.click();
  else if (target !== undefined) tabs.at(target)?.focus();
  else return;
  press.preventDefault();
};
