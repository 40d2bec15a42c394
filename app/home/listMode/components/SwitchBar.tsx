/*
 * Draws two tabs side by side with an indicator that slides to the active one. The parent owns the
 * choice: a press only calls onSideChange, and the new activeSide that comes back recolours the
 * texts and starts the animation. If the parent keeps the old side, nothing moves.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { nativeDriver } from '@/ui/animation/nativeDriver';
import { Touchable } from '@/ui/buttons/Touchable';
import { Typography } from '@/ui/text/Typography';

type Side = 'left' | 'right';

type Props = {
  leftOptionText: string;
  rightOptionText: string;
  activeSide: Side;
  onSideChange: (side: Side) => void;
};

const SWITCH_BAR_WIDTH = 240;
const OPTION_WIDTH = SWITCH_BAR_WIDTH / 2;

export const SwitchBar = ({ leftOptionText, rightOptionText, activeSide, onSideChange }: Props) => {
  // The initializer runs once, so the same Animated.Value lasts through rerenders and the
  // indicator keeps its position.
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The right side lies one option further, at 240 / 2 = 120. A timing started midway takes over
    // from the present offset, so quick switching makes no jump.
    const toValue = activeSide === 'left' ? 0 : OPTION_WIDTH;
    Animated.timing(offset, { toValue, duration: 200, easing: Easing.linear, ...nativeDriver }).start();
  }, [offset, activeSide]);

  // Pressing the active tab does nothing, so onSideChange always brings the other side.
  const renderOption = (side: Side, text: string) => (
    <Touchable
      role="tab"
      aria-selected={side === activeSide}
      hitSlop={null}
      activeOpacity={0.6}
      onPress={() => side !== activeSide && onSideChange(side)}
      style={styles.option}
    >
      <Typography
        variant="subhead"
        color={side === activeSide ? 'links' : 'onSurface'}
        align="center"
        numberOfLines={1}
      >
        {text}
      </Typography>
    </Touchable>
  );

  return (
    <View style={styles.bar}>
      <View role="tablist" style={styles.options}>
        {renderOption('left', leftOptionText)}
        {renderOption('right', rightOptionText)}
      </View>
      <Animated.View style={[styles.indicator, { transform: [{ translateX: offset }] }]} />
    </View>
  );
};

/**
 * The options are 44 high plus a border of 1, so the indicator starts at 45 - 3.5 = 41.5 and ends
 * at 47.5. Its middle, 44.5, is also the middle of the border.
 */
const styles = StyleSheet.create({
  bar: { width: SWITCH_BAR_WIDTH, alignSelf: 'center', marginTop: 4, marginBottom: 14 },
  options: { flexDirection: 'row', borderBottomWidth: 1, borderColor: nativeColor('grey-light') },
  option: { width: OPTION_WIDTH, height: 44, justifyContent: 'center' },
  indicator: {
    width: OPTION_WIDTH,
    height: 6,
    marginTop: -3.5,
    borderRadius: 6,
    backgroundColor: nativeColor('links'),
  },
});
