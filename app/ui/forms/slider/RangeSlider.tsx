/*
 * Draws two thumbs on one track and lets them be moved by gesture, key or accessibility action.
 * The parent owns the range; the local state is only the measured track width and the current
 * drag, which replaces the parent's values on screen while it lasts. A gesture runs from grab
 * through dragTo to release, whereas keys and accessibility actions go through moveBy. Both paths
 * snap to the scale and end in report, which calls the parent only if the range has changed.
 */
import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';

import { Typography } from '../../text/Typography';
import { fractionOf, type Range, type Scale, snapToScale } from './sliderScale';

type Props = Scale & {
  values: Range;
  /** This is called when a thumb is released on another value, never during a drag. */
  onValuesChangeFinish: (values: Range) => void;
  processLabelValue?: (value: number) => string;
  /** The ends of the scale get labels too. */
  showMinMax?: boolean;
  accessibilityLabel: string;
};

type Thumb = keyof Range;
/** `anchor` is the value of the thumb that stays. The dragged one may pass it, so overlapping thumbs never jam. */
type Drag = { startX: number; startValue: number; anchor: number; value: number };

const THUMBS = ['min', 'max'] as const;
/**
 * The track is inset by half a thumb on both sides, which keeps the thumbs within the parent's
 * width. In a parent 224 wide the track measures 200, so a thumb at fraction 0.5 is centred at 12
 * + 100 = 112. The pointer in ValueLabel allows for the same inset, so the two must change
 * together.
 */
const THUMB_SIZE = 24;
const TOUCH_SIZE = 44;
/** Thumbs that are closer than this fraction of the track share one label, because two would overlap. */
const LABEL_FRACTION = 0.45;
/**
 * The infinite steps rely on snapToScale, which turns them into the ends of the scale.
 */
const STEPS_FOR_KEY: Record<string, number | undefined> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  PageDown: -10,
  PageUp: 10,
  Home: -Infinity,
  End: Infinity,
};
const ADJUSTMENTS = [{ name: 'increment' }, { name: 'decrement' }];

/**
 * The const assertion keeps the type as a number followed by a percent sign, which the style props
 * require instead of any string.
 */
const percent = (fraction: number) => `${fraction * 100}%` as const;
/**
 * Sorting the two values lets a drag cross over: with the anchor at 40 and the dragged value at
 * 55, the range is 40 to 55. The gesture continues because it reads the drag, not the thumb on
 * which it began.
 */
const rangeOf = ({ anchor, value }: Drag) => ({ min: Math.min(anchor, value), max: Math.max(anchor, value) });

/** This two-thumb slider fills its parent's width and works by touch, mouse, keyboard and screen reader. */
export const RangeSlider = ({
  values,
  onValuesChangeFinish,
  processLabelValue = String,
  showMinMax = false,
  accessibilityLabel,
  ...scale
}: Props) => {
  const { t } = useTranslation();
  const [trackWidth, setTrackWidth] = useState(0);
  const [drag, setDrag] = useState<Drag | null>(null);
  const shown = drag ? rangeOf(drag) : values;
  // On a scale from 0 to 100, the range 20 to 40 gives 0.2 and 0.4. That gap is below
  // LABEL_FRACTION, so one label is drawn midway at 0.3.
  const at = { min: fractionOf(shown.min, scale), max: fractionOf(shown.max, scale) };

  // Comparing with the parent's values keeps a tap, or a key pressed at the end of the scale, from
  // being reported as a change.
  const report = (next: Range) => {
    if (next.min !== values.min || next.max !== values.max) onValuesChangeFinish(next);
  };

  const grab = (thumb: Thumb, { nativeEvent }: GestureResponderEvent) => {
    const anchor = values[thumb === 'min' ? 'max' : 'min'];
    setDrag({ startX: nativeEvent.pageX, startValue: values[thumb], anchor, value: values[thumb] });
    // On Android this keeps a surrounding scroll view from taking over the gesture.
    return true;
  };
  // The distance is measured from where the drag began, so rounding never adds up between moves.
  // On a track 200 wide with a scale from 0 to 100 in steps of 5, moving 33 from value 20 adds
  // 16.5, and 36.5 snaps to 35. Without any movement the value is kept as it is, even if it lies
  // between two steps. The fallback of 1 avoids dividing by zero before the track is measured.
  const dragTo = (start: Drag, { nativeEvent }: GestureResponderEvent): Drag => {
    const distance = ((nativeEvent.pageX - start.startX) / (trackWidth || 1)) * (scale.max - scale.min);
    return { ...start, value: distance ? snapToScale(start.startValue + distance, scale) : start.startValue };
  };
  // The range is computed again from the release event, because the finger may have moved since
  // the last move event. Clearing the drag then shows the parent's values again, so a parent that
  // ignores the report sees the thumbs go back.
  const release = (event: GestureResponderEvent) => {
    if (drag) report(rangeOf(dragTo(drag, event)));
    setDrag(null);
  };

  // Unlike a drag, this stops at the other thumb: with a range of 20 to 40, End on the lower thumb
  // gives 40 to 40. A step of 0 would not move anything, so 1 is used instead.
  const moveBy = (thumb: Thumb, steps: number) => {
    const value = snapToScale(values[thumb] + steps * (scale.step || 1), scale);
    report({
      ...values,
      [thumb]: thumb === 'min' ? Math.min(value, values.max) : Math.max(value, values.min),
    });
  };
  // Other keys return before preventDefault, so Tab still moves the focus, while the handled keys
  // do not scroll the page as well.
  const moveWithKey = (thumb: Thumb, event: KeyboardEvent) => {
    const steps = STEPS_FOR_KEY[event.key];
    if (!steps) return;
    event.preventDefault();
    moveBy(thumb, steps);
  };

  return (
    <View>
      <View aria-hidden style={styles.labels}>
        {at.max - at.min < LABEL_FRACTION ? (
          <ValueLabel
            text={[...new Set([shown.min, shown.max])].map(processLabelValue).join(' – ')}
            fraction={(at.min + at.max) / 2}
          />
        ) : (
          THUMBS.map((thumb) => (
            <ValueLabel key={thumb} text={processLabelValue(shown[thumb])} fraction={at[thumb]} />
          ))
        )}
      </View>
      <View style={styles.slider} onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}>
        <View style={styles.track} />
        <View style={[styles.track, styles.chosen, { left: percent(at.min), right: percent(1 - at.max) }]} />
        {THUMBS.map((thumb) => (
          <View
            key={thumb}
            accessible
            role="slider"
            tabIndex={0}
            aria-label={t(thumb === 'min' ? 'accessibility_minimum' : 'accessibility_maximum', {
              name: accessibilityLabel,
            })}
            aria-valuemin={scale.min}
            aria-valuemax={scale.max}
            aria-valuenow={shown[thumb]}
            aria-valuetext={processLabelValue(shown[thumb])}
            accessibilityActions={ADJUSTMENTS}
            onAccessibilityAction={({ nativeEvent }) =>
              moveBy(thumb, nativeEvent.actionName === 'increment' ? 1 : -1)
            }
            {...{ onKeyDown: (event: KeyboardEvent) => moveWithKey(thumb, event) }}
            onStartShouldSetResponder={() => true}
            onResponderTerminationRequest={() => false}
            onResponderGrant={(event) => grab(thumb, event)}
            onResponderMove={(event) => drag && setDrag(dragTo(drag, event))}
            onResponderRelease={release}
            onResponderTerminate={() => setDrag(null)}
            style={[styles.touchArea, { left: percent(at[thumb]) }]}
          >
            <View style={styles.thumb} />
          </View>
        ))}
      </View>
      {showMinMax && (
        <View aria-hidden style={styles.ends}>
          {THUMBS.map((end) => (
            <Typography key={end} variant="caption" color="primary-light">
              {processLabelValue(scale[end])}
            </Typography>
          ))}
        </View>
      )}
    </View>
  );
};

/** The label slides along its own width as it moves, so it never sticks out at either end of the track. */
const ValueLabel = ({ text, fraction }: { text: string; fraction: number }) => (
  <View style={[styles.label, { transform: [{ translateX: percent(fraction) }] }]}>
    <View style={[styles.bubble, { transform: [{ translateX: percent(-fraction) }] }]}>
      <Typography variant="footnote-bold" color="onPrimary" numberOfLines={1}>
        {text}
      </Typography>
    </View>
    <View style={[styles.pointer, { left: THUMB_SIZE / 2 - 4 - fraction * THUMB_SIZE }]} />
  </View>
);

const accent = nativeColor('links');

/**
 * The chosen part also uses the track style, so its colour and its left and right offsets must
 * come later in the style array to override it.
 */
const styles = StyleSheet.create({
  labels: { height: 26, overflow: 'hidden', paddingBottom: 4, boxSizing: 'content-box' },
  label: { position: 'absolute', width: '100%', alignItems: 'flex-start' },
  bubble: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 6, backgroundColor: accent },
  pointer: {
    position: 'absolute',
    top: 21,
    width: 8,
    height: 8,
    backgroundColor: accent,
    transform: [{ rotate: '45deg' }],
  },
  slider: {
    height: TOUCH_SIZE,
    marginHorizontal: THUMB_SIZE / 2,
    marginVertical: -4,
    justifyContent: 'center',
  },
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 4,
    borderRadius: 2,
    backgroundColor: nativeColor('grey-light'),
  },
  chosen: { backgroundColor: accent },
  touchArea: {
    position: 'absolute',
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    marginLeft: -TOUCH_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TOUCH_SIZE / 2,
    outlineOffset: -6,
    cursor: 'pointer',
    // A browser would otherwise scroll the page or select text during the drag.
    ...({ touchAction: 'none', userSelect: 'none' } as ViewStyle),
  },
  thumb: {
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    borderWidth: 2,
    borderColor: accent,
    backgroundColor: nativeColor('surface'),
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.3)',
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
