/*
 * Lists comments page by page, with one cell for each and a message when there are none. Paging
 * and data come from the caller, whose props are passed through to the list.
 */
import { type ComponentProps, useCallback } from 'react';
import type { ListRenderItem } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { PaginatedList } from '@/ui/lists/PaginatedList';

import { entryStyles } from '../../entries/components/entryStyles';
import type { FanWallComment } from '../FanWallComment';
import { CommentCell } from './CommentCell';

type Props = Omit<ComponentProps<typeof PaginatedList<FanWallComment>>, 'renderItem'> & {
  venueID: number;
  venueIsAnEvent: boolean;
  onEditPress: (commentID: string) => void;
};

export const CommentsList = ({ venueID, venueIsAnEvent, onEditPress, ...listProps }: Props) => {
  const { t } = useTranslation();
  // The function keeps its identity while these three values stay the same, so a render of the
  // parent alone gives the list no new renderItem.
  const renderComment = useCallback<ListRenderItem<FanWallComment>>(
    ({ item }) => (
      <CommentCell
        comment={item}
        venueID={venueID}
        venueIsAnEvent={venueIsAnEvent}
        onEditPress={onEditPress}
      />
    ),
    [venueID, venueIsAnEvent, onEditPress],
  );
  // The props after the spread win over those of the same name from the caller.
  return (
    <PaginatedList
      {...listProps}
      renderItem={renderComment}
      emptyMessage={{ icon: 'comment', text: t('fan_wall_no_comments_message') }}
      emptyStyle={entryStyles.empty}
      expandEmpty
      style={entryStyles.list}
      isAboveFooter
    />
  );
};
