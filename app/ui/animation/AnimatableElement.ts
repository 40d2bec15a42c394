import { Animated } from 'react-native';

import { nativeDriver } from './nativeDriver';

const SLIDE = 40;

/** An element enters from, or exits to, this offset from its resting position. */
const directions = {
  fadeIn: { x: 0, y: 0 },
  fadeInRight: { x: SLIDE, y: 0 },
  fadeInLeft: { x: -SLIDE, y: 0 },
  fadeInDown: { x: 0, y: -SLIDE },
  fadeInUp: { x: 0, y: SLIDE },
  fadeOut: { x: 0, y: 0 },
  fadeOutRight: { x: SLIDE, y: 0 },
};

export type AnimationName = keyof typeof directions;

export const isFadeIn = (name: AnimationName) => name.startsWith('fadeIn');

/** An element's opacity and offset keep the values that its last animation ended on. */
export class AnimatableElement {
  private readonly opacity: Animated.Value;
  private readonly offset = new Animated.ValueXY();
  private isUnmounted = false;

  readonly style;

  constructor({ startsHidden }: { startsHidden: boolean }) {
    this.opacity = new Animated.Value(startsHidden ? 0 : 1);
    this.style = { opacity: this.opacity, transform: this.offset.getTranslateTransform() };
  }

  /** A staggered entrance may fall due after its component has unmounted, and is skipped then. */
  mount() {
    this.isUnmounted = false;
    return () => {
      this.isUnmounted = true;
    };
  }

  /** The promise also resolves when another animation interrupts this one. */
  animate(name: AnimationName, duration: number): Promise<void> {
    if (this.isUnmounted) return Promise.resolve();
    const entering = isFadeIn(name);
    const away = directions[name];
    if (entering) {
      this.opacity.setValue(0);
      this.offset.setValue(away);
    }
    const inPlace = { x: 0, y: 0 };
    return new Promise((resolve) => {
      Animated.parallel([
        Animated.timing(this.opacity, { toValue: entering ? 1 : 0, duration, ...nativeDriver }),
        Animated.timing(this.offset, { toValue: entering ? inPlace : away, duration, ...nativeDriver }),
      ]).start(() => resolve());
    });
  }
}
