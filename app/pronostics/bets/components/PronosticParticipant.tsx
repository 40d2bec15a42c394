/*
 * Shows one side of a game with its flag and short name, and marks it when it is the winner. It
 * holds no selection: the parent passes it in and is told about presses. Only a selectable side
 * can be pressed and gets the fading shade, while the thicker ring marks a winner in either case.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { nativeDriver } from '@/ui/animation/nativeDriver';
import { Touchable } from '@/ui/buttons/Touchable';
import { Typography } from '@/ui/text/Typography';

import { Flag } from '../../games/components/Flag';
import type { Participant } from '../../games/Participant';

type Props = {
  participant: Participant;
  /** A press chooses the participant as the winner of a tie. */
  selectable: boolean;
  selected: boolean;
  /**
   * It only affects the colour of the name, and doesn't decide whether the side can be pressed.
   */
  active: boolean;
  onPress: () => void;
};

export const PronosticParticipant = ({ participant, selectable, selected, active, onPress }: Props) => {
  const content = (
    <>
      <Flag
        imageURL={participant.imageURL}
        size={32}
        ringSize={40}
        ringStyle={selected ? styles.winnerRing : styles.ring}
      />
      <Typography
        variant="footnote"
        color={active ? 'primary' : 'grey-dark'}
        align="center"
        style={styles.name}
      >
        {participant.shortName}
      </Typography>
    </>
  );
  // A side that can't be chosen is a plain view, so it isn't offered as a control.
  if (!selectable) return <View style={styles.column}>{content}</View>;
  // The ring and the shade show the selection only to the eye, so it is also stated for assistive
  // technology.
  return (
    <Touchable
      {...{ 'aria-pressed': selected }}
      accessibilityState={{ selected }}
      hitSlop={null}
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.column}
    >
      <Shade isShown={selected} />
      {content}
    </Touchable>
  );
};

const Shade = ({ isShown }: { isShown: boolean }) => {
  // The animated value is created once and starts at its target, so a side that is already
  // selected when it appears has its shade at once, without a fade.
  const [opacity] = useState(() => new Animated.Value(Number(isShown)));
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: Number(isShown), duration: 200, ...nativeDriver });
    fade.start();
    // Stopping the running fade lets a quick change of selection start from the opacity reached so
    // far, with no two fades driving the same value.
    return () => fade.stop();
  }, [opacity, isShown]);
  return <Animated.View style={[styles.shade, { opacity }]} />;
};

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6 },
  ring: { borderWidth: 1, borderColor: nativeColor('grey-light') },
  winnerRing: { borderWidth: 2, borderColor: nativeColor('primary') },
  /** The column is narrow, and wider letters would break a name of ten. A longer word only breaks in a stretched text. */
  name: { alignSelf: 'stretch', letterSpacing: 0 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(151, 151, 151, 0.1)' },
});
