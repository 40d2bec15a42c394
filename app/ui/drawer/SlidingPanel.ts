import { Animated, Easing, PanResponder } from 'react-native';

import { nativeDriver } from '../animation/nativeDriver';
import { holdModals } from '../popups/modalHolds';

/** Above this velocity, in points per millisecond, the panel follows the fling wherever it was released. */
const FLING_VELOCITY = 0.5;

export type PanelCallbacks = {
  /** When the user tries to close the drawer, it stays open unless this resolves to true. */
  confirmDismissal?: () => Promise<boolean>;
  onDragStart?: () => void;
  /** This is called once the drawer is off screen, and the parent should then unmount it. */
  onClose?: () => void;
};

/** This class animates the drawer's position and lets the user drag it between closed and fully open. */
export class SlidingPanel {
  /** The position is the panel's distance below its open position, in points. */
  readonly position = new Animated.Value(0);

  private height = 0;

  private isClosing = false;

  private callbacks: PanelCallbacks = {};

  setCallbacks(callbacks: PanelCallbacks) {
    this.callbacks = callbacks;
  }

  readonly panHandlers = PanResponder.create({
    // Taps and horizontal moves are left to the content.
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dy) > 8 && Math.abs(dy) > Math.abs(dx),
    onPanResponderGrant: () => this.callbacks.onDragStart?.(),
    onPanResponderMove: (_, { dy }) => this.position.setValue(Math.min(Math.max(dy, 0), this.height)),
    onPanResponderRelease: (_, { dy, vy }) => {
      if (vy > FLING_VELOCITY || (dy > this.height / 2 && vy > -FLING_VELOCITY)) this.dismiss();
      else this.show();
    },
    onPanResponderTerminate: () => this.show(),
  }).panHandlers;

  /** The first measurement opens the panel. Later ones only record its new height. */
  measure(height: number) {
    const isFirst = this.height === 0;
    this.height = height;
    if (!isFirst) return;
    this.position.setValue(height);
    // Escape or Back may come before the first slide, which must not bring the panel back.
    requestAnimationFrame(() => (this.isClosing ? this.hide() : this.show()));
  }

  show() {
    this.isClosing = false;
    this.slide(0);
  }

  hide = () => {
    this.isClosing = true;
    const releaseModals = holdModals();
    this.slide(this.height, ({ finished }) => {
      if (finished) this.callbacks.onClose?.();
      releaseModals();
    });
  };

  dismiss = () => {
    const { confirmDismissal } = this.callbacks;
    if (!confirmDismissal) return this.hide();
    this.show();
    void confirmDismissal().then((isConfirmed) => isConfirmed && this.hide());
  };

  private slide(toValue: number, onEnd?: Animated.EndCallback) {
    Animated.timing(this.position, {
      toValue,
      duration: 250,
      easing: Easing.out(Easing.cubic),
      ...nativeDriver,
    }).start(onEnd);
  }
}
