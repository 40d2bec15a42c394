/**
 * Lengthens `outer` by the distance that `inner` can scroll, and turns its offset beyond `start` into that of `inner`.
 * It also works in reverse, for when code or the keyboard focus scrolls `inner`. Returns a function that unlinks them.
 */
export const linkScrolling = (
  outer: HTMLElement,
  inner: HTMLElement,
  start: number,
  onOuterScroll: (offset: number) => void,
) => {
  const content = outer.firstElementChild as HTMLElement;
  // Setting an offset raises a scroll event too. Echoing that back would cut a fling or an animation short.
  let outerOffset = outer.scrollTop;
  let innerOffset = inner.scrollTop;

  const remember = () => {
    outerOffset = outer.scrollTop;
    innerOffset = inner.scrollTop;
    onOuterScroll(outerOffset);
  };
  // A screen that another one covers has no size and reports offsets of zero.
  const isCovered = () => outer.clientHeight === 0;

  const resize = () => {
    if (isCovered()) return;
    content.style.minHeight = `${start + outer.clientHeight + inner.scrollHeight - inner.clientHeight}px`;
  };
  const moveOuter = () => {
    resize();
    outer.scrollTop = start + inner.scrollTop;
  };
  const sync = () => {
    if (isCovered()) return;
    if (outer.scrollTop !== outerOffset) inner.scrollTop = Math.max(outer.scrollTop - start, 0);
    else if (inner.scrollTop !== innerOffset) moveOuter();
    remember();
  };

  resize();
  if (inner.scrollTop > 0 || outer.scrollTop > start) moveOuter();
  remember();

  const observer = new ResizeObserver(resize);
  for (const element of [inner, ...inner.children]) observer.observe(element);
  outer.addEventListener('scroll', sync, { passive: true });
  inner.addEventListener('scroll', sync, { passive: true });
  return () => {
    observer.disconnect();
    outer.removeEventListener('scroll', sync);
    inner.removeEventListener('scroll', sync);
    content.style.minHeight = '';
  };
};
