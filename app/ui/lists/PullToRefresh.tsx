import { type ReactNode, useRef, useState } from 'react';
import { ActivityIndicator, type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';

import { Touchable } from '../buttons/Touchable';
import { Typography } from '../text/Typography';

type Props = {
  refreshing: boolean;
  onRefresh: () => void;
  isAtTop: boolean;
  /** React Native Web passes the scroll view as the child of its refresh control. */
  children?: ReactNode;
};

/** The indicator travels this far, and a refresh needs the full distance. */
const PULL_DISTANCE = 56;
/** The indicator moves by this fraction of the finger's movement. */
const RESISTANCE = 0.5;

/**
 * This replaces `RefreshControl`, which does nothing on the web. Mouse users get a refresh button by scrolling past the
 * top, and keyboard users can tab to it.
 */
export const PullToRefresh = ({ refreshing, onRefresh, isAtTop, children }: Props) => {
  const { t } = useTranslation();
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const [hasKeyboardFocus, setHasKeyboardFocus] = useState(false);

  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    start.current = isAtTop && !refreshing ? nativeEvent.touches[0]?.pageY : undefined;
  };
  const pull = ({ nativeEvent }: GestureResponderEvent) => {
    const y = nativeEvent.touches[0]?.pageY;
    if (start.current === undefined || y === undefined) return;
    setPulled(isAtTop ? Math.min(Math.max((y - start.current) * RESISTANCE, 0), PULL_DISTANCE) : 0);
  };
  const release = () => {
    if (pulled === PULL_DISTANCE) onRefresh();
    start.current = undefined;
    setPulled(0);
  };
  const followWheel = ({ deltaY }: WheelEvent) => {
    if (deltaY !== 0) setIsOpen(isAtTop && deltaY < 0);
  };
  const press = () => {
    setIsOpen(false);
    onRefresh();
  };

  return (
    <View
      style={[styles.frame, isOpen && styles.open]}
      onTouchStart={begin}
      onTouchMove={pull}
      onTouchEnd={release}
      onTouchCancel={() => setPulled(0)}
      {...{ onWheel: followWheel }}
    >
      <Touchable
        onPress={press}
        onFocus={({ target }) =>
          setHasKeyboardFocus((target as unknown as HTMLElement).matches(':focus-visible'))
        }
        onBlur={() => setHasKeyboardFocus(false)}
        style={[
          styles.floating,
          styles.button,
          (refreshing || !(isOpen || hasKeyboardFocus)) && styles.hidden,
        ]}
      >
        <Typography variant="footnote-bold" color="links">
          {t('accessibility_refresh')}
        </Typography>
      </Touchable>
      {children}
      {(refreshing || pulled > 0) && (
        <View
          role="status"
          aria-label={t('general_text_loading')}
          style={[
            styles.floating,
            styles.disc,
            { transform: [{ translateY: (refreshing ? PULL_DISTANCE : pulled) - PULL_DISTANCE }] },
          ]}
        >
          <ActivityIndicator
            aria-hidden
            size="small"
            color={nativeColor('brand')}
            animating={refreshing || pulled === PULL_DISTANCE}
            hidesWhenStopped={false}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, minHeight: 0, overflow: 'hidden' },
  /** The content moves down, so that the button never covers a row. */
  open: { paddingTop: 52 },
  floating: {
    position: 'absolute',
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: nativeColor('surface'),
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
  disc: { top: 8, alignSelf: 'center', width: 40, height: 40, borderRadius: 20 },
  button: { top: 8, alignSelf: 'center', height: 36, borderRadius: 18, paddingHorizontal: 16 },
  /** The hidden button stays focusable for keyboard users. */
  hidden: { opacity: 0, pointerEvents: 'none' },
});
