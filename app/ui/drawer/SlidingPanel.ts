import { Animated, Easing, PanResponder } from 'react-native';

import { nativeDriver } from '../animation/nativeDriver';

/** Points per millisecond: faster than this, the panel goes where it was thrown. */
const FLING_VELOCITY = 0.5;

/** What moves the drawer: slides it up and down, and lets a finger drag it between closed and fully open. */
export class SlidingPanel {
  /** How far the panel lies below its open place, in points. */
  readonly position = new Animated.Value(0);

  private height = 0;

  private onHidden?: () => void;

  setOnHidden(onHidden?: () => void) {
    this.onHidden = onHidden;
  }

  readonly panHandlers = PanResponder.create({
    // A tap, or a move to the side, is meant for the content.
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dy) > 8 && Math.abs(dy) > Math.abs(dx),
    onPanResponderMove: (_, { dy }) => this.position.setValue(Math.min(Math.max(dy, 0), this.height)),
    onPanResponderRelease: (_, { dy, vy }) => {
      if (vy > FLING_VELOCITY || (dy > this.height / 2 && vy > -FLING_VELOCITY)) this.hide();
      else this.show();
    },
    onPanResponderTerminate: () => this.show(),
  }).panHandlers;

  /** The first time, the panel opens; after that it only grows or shrinks where it is. */
  measure(height: number) {
    const isFirst = this.height === 0;
    this.height = height;
    if (!isFirst) return;
    this.position.setValue(height);
    requestAnimationFrame(() => this.show());
  }

  show() {
    this.slide(0);
  }

  hide = () => {
    this.slide(this.height, () => this.onHidden?.());
  };

  private slide(toValue: number, onFinished?: () => void) {
    Animated.timing(this.position, {
      toValue,
      duration: 250,
      easing: Easing.out(Easing.cubic),
      ...nativeDriver,
    }).start(({ finished }) => finished && onFinished?.());
  }
}
