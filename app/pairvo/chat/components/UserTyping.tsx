/*
 * Shows the other user's avatar beside a bubble of three hopping dots, and gives screen readers a
 * status label with the name instead.
 */
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { Avatar } from '@/ui/icons/Avatar';

import { AVATAR_SIZE, bubbleStyles } from './bubbleStyles';
import { TypingDot } from './TypingDot';

type Props = { name: string; avatarURL?: string | null };

/**
 * The hops start 0.15 of a loop apart, which is 180 ms. The first starts with the loop, as its
 * peak equals HOP_RISE, and the last lands at 0.7, so all dots then rest for 360 ms.
 */
const PEAKS = [0.2, 0.35, 0.5];

export const UserTyping = ({ name, avatarURL }: Props) => {
  const { t } = useTranslation();
  return (
    <View
      role="status"
      aria-label={t('pairvo.chat.typing', { name })}
      style={[bubbleStyles.row, styles.typing]}
    >
      <Avatar avatarURL={avatarURL} width={AVATAR_SIZE} />
      <View style={[bubbleStyles.bubble, styles.dots]}>
        {PEAKS.map((peak) => (
          <TypingDot key={peak} peak={peak} style={styles.dot} />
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
