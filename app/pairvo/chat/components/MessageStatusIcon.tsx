import { StyleSheet, View } from 'react-native';

import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { Icon } from '@/ui/icons/Icon';

import type { PairvoState } from '../../pairvoReducer';
import { getConversation } from '../chatSelectors';
import { statusOf } from '../conversation';
import type { PrivateMessage } from '../PrivateMessage';

/** The ticks read their status from the store themselves, so that a read mark renders no bubble. */
export const MessageStatusIcon = ({ message }: { message: PrivateMessage }) => {
  const { t } = useTranslation();
  const record = message.toJSON();
  const status = useSelector((state: PairvoState) =>
    statusOf(getConversation(state, { chatId: record.chat_id }), record),
  );
  return (
    <View
      role="img"
      aria-label={t(`pairvo.chat.${status}`)}
      style={[styles.ticks, status !== 'readed' && styles.backed]}
    >
      <Icon
        icon={status === 'sending' ? 'check-thick' : 'double-check'}
        size={16}
        tintColor={status === 'readed' ? 'onPrimary' : 'primary'}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  ticks: { paddingHorizontal: 3, borderRadius: 8 },
  /** Black ticks would hardly show on a dark brand colour. */
  backed: { backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});
