import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** In browsers without the `scrollend` event, scrolling counts as ended after this many idle milliseconds. */
const IDLE_DELAY = 150;

const toScrollEvent = (node: HTMLElement) =>
  ({
    nativeEvent: {
      contentOffset: { x: node.scrollLeft, y: node.scrollTop },
      contentSize: { width: node.scrollWidth, height: node.scrollHeight },
      layoutMeasurement: { width: node.clientWidth, height: node.clientHeight },
    },
  }) as ScrollEvent;

/** The listener runs whenever the element stops scrolling, whatever moved it. The returned function unsubscribes. */
export const onScrollEnd = (node: HTMLElement, listener: (event: ScrollEvent) => void) => {
  const notify = () => listener(toScrollEvent(node));
  if ('onscrollend' in window) {
    node.addEventListener('scrollend', notify);
    return () => node.removeEventListener('scrollend', notify);
  }
  let timer: ReturnType<typeof setTimeout>;
  const restartTimer = () => {
    clearTimeout(timer);
    timer = setTimeout(notify, IDLE_DELAY);
  };
  node.addEventListener('scroll', restartTimer, { passive: true });
  return () => {
    clearTimeout(timer);
    node.removeEventListener('scroll', restartTimer);
  };
};
