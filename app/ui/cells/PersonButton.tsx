import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Touchable } from '../buttons/Touchable';
import { Avatar } from '../icons/Avatar';
import { Typography } from '../text/Typography';

type Props = {
  avatarURL?: string | null;
  name: string;
  nameLines?: number;
  /** It follows the name on the same line. */
  badge?: ReactNode;
  caption?: string | null;
  /** The name of someone whose account is gone is grey. */
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Shows an avatar, a name and a caption at the start of a row, as one button that leads to their owner. */
export const PersonButton = ({
  avatarURL,
  name,
  nameLines = 1,
  badge,
  caption,
  disabled = false,
  onPress,
  style,
}: Props) => (
  <Touchable disabled={disabled} onPress={onPress} hitSlop={null} style={[styles.button, style]}>
    <Avatar avatarURL={avatarURL} width={36} />
    <View style={styles.shrinking}>
      <View style={styles.title}>
        <Typography
          variant="subhead-bold"
          disabled={disabled}
          numberOfLines={nameLines}
          style={styles.shrinking}
        >
          {name}
        </Typography>
        {badge}
      </View>
      {!!caption && (
        <Typography variant="caption" color="grey-dark">
          {caption}
        </Typography>
      )}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 10, paddingVertical: 8 },
  shrinking: { flexShrink: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
