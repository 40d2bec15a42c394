/*
 * Draws the thumb and the number of likes. It keeps no state: the caller passes the like and the
 * count, and changes them after a press.
 */
import { StyleSheet } from 'react-native';

import { cappedCount } from '@/core/numbers/mathUtils';
import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { Typography } from '@/ui/text/Typography';

type Props = { count: number; liked: boolean; onPress: () => void };

/**
 * Larger counts go through cappedCount with this limit, which keeps the label short.
 */
const MAX_COUNT = 9999;

export const LikePostButton = ({ count, liked, onPress }: Props) => {
  const { t } = useTranslation();
  // With no likes the label is a plain invitation instead of a zero. The thumb depends on the
  // user's own like, not on the count.
  return (
    <Touchable
      aria-pressed={liked}
      accessibilityState={{ selected: liked }}
      onPress={onPress}
      style={styles.button}
    >
      <Icon
        icon={liked ? 'thumbs-up-filled' : 'thumbs-up'}
        size={24}
        tintColor={liked ? 'links' : 'grey-dark'}
      />
      <Typography variant="caption" color="grey-dark">
        {count > 0
          ? t('fan_wall_likes_quantity', { count: cappedCount(count, MAX_COUNT) })
          : t('fan_wall_like_button_label')}
      </Typography>
    </Touchable>
  );
};

const styles = StyleSheet.create({ button: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
