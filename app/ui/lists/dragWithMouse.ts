/** A shorter movement still counts as a click. */
const DRAG_THRESHOLD = 6;
/** A smooth scroll is assumed to end within this many milliseconds. */
const MAX_SCROLL_DURATION = 500;

/** The drag settles on the next page in its direction, or at the end of the content. */
const findSnapOffset = (node: HTMLElement, direction: number) => {
  const end = node.scrollWidth - node.clientWidth;
  const padding = Number.parseFloat(getComputedStyle(node).scrollPaddingLeft) || 0;
  const stops = [...(node.firstElementChild?.children ?? [])].map((part) =>
    Math.min((part as HTMLElement).offsetLeft - padding, end),
  );
  const ahead = stops.filter((stop) => (stop - node.scrollLeft) * direction >= 0);
  return direction > 0 ? Math.min(...ahead, end) : Math.max(...ahead, 0);
};

/** Few mice can scroll horizontally, so this lets the user drag the content instead. It returns a cleanup function. */
export const dragWithMouse = (node: HTMLElement) => {
  const onDown = (down: PointerEvent) => {
    if (down.pointerType !== 'mouse' || down.button !== 0) return;
    const start = node.scrollLeft;
    const hasSnapPoints = getComputedStyle(node).scrollSnapType !== 'none';
    let direction = 0;

    const onMove = ({ clientX }: PointerEvent) => {
      const distance = down.clientX - clientX;
      if (direction === 0 && Math.abs(distance) < DRAG_THRESHOLD) return;
      // Scroll snapping would otherwise pull the content back during the drag.
      node.style.scrollSnapType = 'none';
      direction = Math.sign(start + distance - node.scrollLeft) || direction;
      node.scrollLeft = start + distance;
    };

    const onUp = () => {
      window.removeEventListener('pointermove', onMove);
      window.removeEventListener('pointerup', onUp);
      window.removeEventListener('pointercancel', onUp);
      if (direction === 0) return;
      swallowClick();
      if (hasSnapPoints) node.scroll({ left: findSnapOffset(node, direction), behavior: 'smooth' });
      setTimeout(() => {
        node.style.scrollSnapType = '';
      }, MAX_SCROLL_DURATION);
    };

    window.addEventListener('pointermove', onMove);
    window.addEventListener('pointerup', onUp);
    window.addEventListener('pointercancel', onUp);
  };

  // The browser would otherwise start a drag and drop of the image under the pointer.
  const preventImageDrag = (event: Event) => event.preventDefault();

  node.addEventListener('pointerdown', onDown);
  node.addEventListener('dragstart', preventImageDrag);
  return () => {
    node.removeEventListener('pointerdown', onDown);
    node.removeEventListener('dragstart', preventImageDrag);
  };
};

/** The browser fires a click at the end of a drag, which must not press what lies under the pointer. */
const swallowClick = () => {
  const swallow = (click: Event) => click.stopPropagation();
  window.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
};
