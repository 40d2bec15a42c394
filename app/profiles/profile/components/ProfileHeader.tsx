/*
 * Shows the top of a profile, with the avatar beside the name and up to three lines of details.
 * The details are collected into a list first, so a missing one leaves no gap.
 */
import { StyleSheet, View } from 'react-native';

import { stringifyAddress } from '@/catalogue/items/Address';
import type { UserProfile } from '@/core/user/UserProfile';
import { useTranslation } from '@/localisation/useTranslation';
import { Avatar } from '@/ui/icons/Avatar';
import { Typography } from '@/ui/text/Typography';

type Props = { profile: UserProfile };

export const ProfileHeader = ({ profile: { avatar, fullName, age, email, city, country } }: Props) => {
  const { t } = useTranslation();
  // Null, empty and 0 are all dropped. With age 36 and a hidden e-mail, the address follows the
  // age directly. The texts also serve as React keys below, so they have to differ from one
  // another.
  const details = [
    age ? t('user_profile_age', { age }) : null,
    email,
    stringifyAddress({ city, country }),
  ].filter((line) => !!line);

  return (
    <View style={styles.header}>
      <Avatar avatarURL={avatar} />
      <View style={styles.texts}>
        <Typography variant="title-2" role="heading" numberOfLines={2}>
          {fullName}
        </Typography>
        {details.length > 0 && (
          <View style={styles.details}>
            {details.map((line) => (
              <Typography
                key={line}
                variant="subhead"
                color="grey-extra-dark"
                numberOfLines={1}
                style={styles.detail}
              >
                {line}
              </Typography>
            ))}
          </View>
        )}
      </View>
    </View>
  );
};

/**
 * The minimum height lets the header grow for a two-line name with three details, and `flex: 1`
 * confines the texts to the width beside the avatar so that long lines are cut off.
 */
const styles = StyleSheet.create({
  header: { minHeight: 152, flexDirection: 'row', alignItems: 'center', gap: 20, paddingHorizontal: 13 },
  texts: { flex: 1, gap: 10 },
  details: { gap: 3 },
  /** An e-mail address can't wrap, and needs the room on a narrow phone. */
  detail: { letterSpacing: 0 },
});
