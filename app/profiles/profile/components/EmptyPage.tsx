/*
 * Chooses the message for a profile page that has no entries. The owner's own text comes first,
 * then the privacy notice, then the notice of a block, and last the plain empty text.
 */
import { type AccountSettings, PRIVACY_SETTING_VALUE } from '@/accounts/privacy/AccountSettings';
import { useSelector } from '@/core/store/useSelector';
import type { IconName } from '@/ui/icons/icons';

import type { ProfilePageProps } from '../ProfilePageProps';
import { getProfileRecord, type ProfileState } from '../profileSelectors';
import { PageMessage, PrivateContent } from './PageMessage';

/**
 * The keys become part of the translation keys below, so a new page needs its texts for both the
 * owner and a visitor.
 */
const PAGES = {
  photos: { icon: 'image', setting: 'content_privacy_photos' },
  visits: { icon: 'address-outline', setting: 'content_privacy_visits' },
  fanwall: { icon: 'image', setting: 'content_privacy_fanwall' },
  pronostics: { icon: 'pronostics', setting: 'betting_privacy_display' },
} satisfies Record<string, { icon: IconName; setting: keyof AccountSettings }>;

type Props = ProfilePageProps & { page: keyof typeof PAGES };

/** The server sends an empty list to those who may not see the content, and no posts to whoever has blocked their author. */
export const EmptyPage = ({ page, userID, isCurrentUser }: Props) => {
  const { icon, setting } = PAGES[page];
  const profile = useSelector((state: ProfileState) => getProfileRecord(state, { userID }));
  // With a match-only setting, a pending request counts as withheld and a matched one doesn't.
  // Without a stored profile nothing is withheld.
  const isWithheld =
    profile?.[setting] === PRIVACY_SETTING_VALUE.ONLY_MATCH_USER &&
    profile.pairvo_request?.status !== 'matched';
  if (isCurrentUser)
    return <PageMessage icon={icon} textKey={`current_user_profile_${page}_content_empty`} />;
  if (isWithheld) return <PrivateContent />;
  // This comes after the privacy check, so a blocked user with a match-only wall shows the privacy
  // notice.
  if (page === 'fanwall' && profile?.pairvo_request?.status === 'blocked')
    return <PageMessage icon="eye-barred" textKey="pairvo.user_is_blocked" />;
  return <PageMessage icon={icon} textKey={`user_profile_${page}_content_empty`} />;
};
