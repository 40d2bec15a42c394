import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { useTranslation } from '@/localisation/useTranslation';

import { NavigationService } from '../navigation/NavigationService';
import { HeaderIconButton } from './HeaderIconButton';

/** Leads a signed-in user to their chats, from every screen whose header has no button of its own. */
export const HeaderChatButton = () => {
  const isSignedIn = useSelector(getCurrentUserID) !== null;
  const { t } = useTranslation();
  if (!isSignedIn) return null;
  return (
    <HeaderIconButton
      icon="comment"
      accessibilityLabel={t('pairvo.chat.header_title')}
      onPress={() => NavigationService.navigate('myChats')}
    />
  );
};
