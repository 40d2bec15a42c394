/*
 * Shows an avatar and a name as one pressable title for the navigation bar. Without a userId the
 * press is disabled, and name and avatar still show.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { navigationBarTheme } from '@/core/theme/navigationBarTheme';
import { HeaderTitle } from '@/screen/headers/HeaderTitle';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/icons/Avatar';

type Props = { fullName: string; avatar?: string | null; userId?: string };

/** A press opens the other user's profile, if they still have one. */
export const ConversationTitle = ({ fullName, avatar, userId }: Props) => {
  const navigation = useNavigation();
  return (
    <Touchable
      disabled={!userId}
      activeOpacity={0.6}
      onPress={() => userId && navigation.navigate('userProfile', { userId })}
      style={styles.title}
    >
      <Avatar avatarURL={avatar} width={32} />
      <View style={styles.name}>
        <HeaderTitle color={navigationBarTheme.color} margin={10}>
          {fullName}
        </HeaderTitle>
      </View>
    </Touchable>
  );
};

/**
 * React Native doesn't shrink children by default, so without flexShrink a long name would run
 * past the end of the row instead of giving way.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
});
