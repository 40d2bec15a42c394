import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { nativeDriver } from '@/ui/animation/nativeDriver';
import { Avatar } from '@/ui/icons/Avatar';

import { AVATAR_SIZE, bubbleStyles } from './bubbleStyles';

type Props = { name: string; avatarURL?: string | null };

/** Each dot is at its highest at this point of the loop. */
const PEAKS = [0.2, 0.35, 0.5];

export const UserTyping = ({ name, avatarURL }: Props) => {
  const { t } = useTranslation();
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration: 1200, easing: Easing.linear, ...nativeDriver }),
    );
    loop.start();
    return () => loop.stop();
  }, [progress]);

  const liftAt = (peak: number) =>
    progress.interpolate({
      inputRange: [peak - 0.2, peak, peak + 0.2],
      outputRange: [0, -5, 0],
      extrapolate: 'clamp',
    });

  return (
    <View
      role="status"
      aria-label={t('pairvo.chat.typing', { name })}
      style={[bubbleStyles.row, styles.typing]}
    >
      <Avatar avatarURL={avatarURL} width={AVATAR_SIZE} />
      <View style={[bubbleStyles.bubble, styles.dots]}>
        {PEAKS.map((peak) => (
          <Animated.View key={peak} style={[styles.dot, { transform: [{ translateY: liftAt(peak) }] }]} />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  typing: { marginBottom: 8 },
  dots: { height: 38, flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 16 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: nativeColor('grey-dark') },
});
