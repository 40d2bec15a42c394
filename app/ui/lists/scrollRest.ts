import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** A pause this long stands for the end, where a browser doesn't tell it. */
const PAUSE = 150;

const toScrollEvent = (node: HTMLElement) =>
  ({
    nativeEvent: {
      contentOffset: { x: node.scrollLeft, y: node.scrollTop },
      contentSize: { width: node.scrollWidth, height: node.scrollHeight },
      layoutMeasurement: { width: node.clientWidth, height: node.clientHeight },
    },
  }) as ScrollEvent;

/** Calls back whenever an element of the page has come to rest, whoever scrolled it. Returns the way to stop. */
export const onScrollRest = (node: HTMLElement, onRest: (event: ScrollEvent) => void) => {
  const tell = () => onRest(toScrollEvent(node));
  if ('onscrollend' in window) {
    node.addEventListener('scrollend', tell);
    return () => node.removeEventListener('scrollend', tell);
  }
  let pause: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(pause);
    pause = setTimeout(tell, PAUSE);
  };
  node.addEventListener('scroll', wait, { passive: true });
  return () => {
    clearTimeout(pause);
    node.removeEventListener('scroll', wait);
  };
};
