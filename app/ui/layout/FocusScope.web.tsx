import { createContext, use, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { keyboard } from '@/platform/keyboard';

import type { FocusScopeProps } from './FocusScope';

const IsParentActive = createContext(true);

const DIALOG = 'dialog, [aria-modal]';
/** In milliseconds. A screen cannot take the focus while it is still hidden, or while a dialog is open above it. */
const RETRY_INTERVAL = 100;

export const FocusScope = ({ isActive = true, takesFocus = false, style, ...props }: FocusScopeProps) => {
  const view = useRef<View>(null);
  const lastFocused = useRef<HTMLElement>(undefined);
  /** It stays where the element was when that is removed. */
  const lastPlace = useRef<Range>(undefined);
  const isReachable = use(IsParentActive) && isActive;

  useEffect(() => {
    if (!isReachable || !takesFocus) return;
    const scope = view.current as unknown as HTMLElement;

    let focused: EventTarget | null = null;
    const remember = ({ target }: FocusEvent) => {
      focused = target;
      if (!(target instanceof HTMLElement) || !belongsTo(scope, target)) return;
      lastFocused.current = target;
      lastPlace.current ??= document.createRange();
      lastPlace.current.selectNode(target);
    };
    document.addEventListener('focusin', remember);
    // Between two elements the focus is on the page for a moment, in which the one that it leaves may disappear.
    const follow = ({ relatedTarget }: FocusEvent) => {
      if (relatedTarget) focused = relatedTarget;
    };
    document.addEventListener('focusout', follow, { capture: true });

    let timer: ReturnType<typeof setTimeout>;
    const enter = () => {
      clearTimeout(timer);
      if (!moveFocusInto(scope, lastFocused.current, lastPlace.current))
        timer = setTimeout(enter, RETRY_INTERVAL);
    };
    enter();

    // The focus falls to the page when its element is removed, and not every browser fires an event for that.
    const observer = new MutationObserver(() => {
      if (focused instanceof Node && !focused.isConnected && document.activeElement === document.body)
        enter();
    });
    observer.observe(document.body, { childList: true, subtree: true });

    return () => {
      document.removeEventListener('focusin', remember);
      document.removeEventListener('focusout', follow, { capture: true });
      observer.disconnect();
      clearTimeout(timer);
    };
  }, [isReachable, takesFocus]);

  return (
    <IsParentActive value={isReachable}>
      <View
        {...props}
        {...{ inert: !isActive }}
        {...(takesFocus && { tabIndex: -1, dataSet: { takesFocus } })}
        ref={view}
        style={[styles.scope, style]}
      />
    </IsParentActive>
  );
};

/** A navigator renders a screen's header outside the screen, so any control that has no other owner counts too. */
const belongsTo = (scope: HTMLElement, element: HTMLElement) =>
  scope.contains(element) ||
  (element.tabIndex >= 0 &&
    !element.closest(`${DIALOG}, [role="tablist"], [role="alert"], [data-takes-focus]`));

/** Returns whether the focus has arrived. */
const moveFocusInto = (scope: HTMLElement, lastFocused?: HTMLElement, lastPlace?: Range) => {
  if (scope.contains(document.activeElement)) return true;
  if (document.activeElement?.closest(DIALOG)) return false;
  const goOnFrom = (element?: HTMLElement) => element && !opensKeyboard(element) && focus(element);
  return (
    goOnFrom(lastFocused) ||
    goOnFrom(lastPlace && findControlAt(lastPlace, scope)) ||
    focusTitleAbove(scope) ||
    focus(scope)
  );
};

/**
 * Finds what has replaced a control that can't be used any more, or else the next one, or the one before, which is never
 * the header's. A radio button is passed over, because whoever presses the same key again would choose it.
 */
const findControlAt = (place: Range, scope: HTMLElement) => {
  const controls = [
    ...document.querySelectorAll<HTMLElement>('button, a, input, textarea, [tabindex]:not([role="radio"])'),
  ].filter(
    (element) =>
      element.tabIndex >= 0 &&
      !element.matches(':disabled, [inert] *') &&
      belongsTo(scope, element) &&
      element.getClientRects().length > 0 &&
      getComputedStyle(element).opacity !== '0',
  );
  return (
    controls.find((control) => place.comparePoint(control, 0) > 0) ??
    controls.findLast((control) => scope.contains(control))
  );
};

const focus = (element: HTMLElement) => {
  // Text can take the focus too, but it is no control, so it gets neither a tab stop nor a focus ring.
  if (element.tabIndex < 0 && !element.hasAttribute('tabindex')) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  // The browser would otherwise scroll to a screen that is still sliding in.
  element.focus({ preventScroll: true });
  return document.activeElement === element;
};

const opensKeyboard = (element: HTMLElement) => keyboard.isOnScreen() && keyboard.isTextField(element);

/** Focusing the header's title makes a screen reader announce the new screen. */
const focusTitleAbove = (scope: HTMLElement) => {
  const title = [...document.querySelectorAll<HTMLElement>('[role="heading"]')].findLast(
    (heading) =>
      scope.compareDocumentPosition(heading) === Node.DOCUMENT_POSITION_PRECEDING &&
      !heading.closest('[inert], [aria-hidden="true"]'),
  );
  return title !== undefined && focus(title);
};

const styles = StyleSheet.create({
  // The scope is no control, so it shows no focus ring.
  scope: { outlineStyle: 'solid', outlineWidth: 0 },
});
