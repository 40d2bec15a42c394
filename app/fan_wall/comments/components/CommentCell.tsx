/*
 * Shows one comment with its author, its text and a like button. Likes go to the store through an
 * attempt that has a failure text, while editing, deleting and reporting are left to the menu
 * behind the more button. What the cell shows of the comment comes from its props, and the one
 * thing it keeps locally is whether a long text is unfolded.
 */
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { useOpenProfile } from '@/screen/navigation/useOpenProfile';
import { useActionCreators } from '@/screen/useActionCreators';
import { Touchable } from '@/ui/buttons/Touchable';
import { Typography } from '@/ui/text/Typography';

import { entryStyles } from '../../entries/components/entryStyles';
import { EntryText } from '../../entries/components/EntryText';
import { LikePostButton } from '../../entries/components/LikePostButton';
import { PostAuthorHeader, resourceOf } from '../../entries/components/PostAuthorHeader';
import { commentLikeFailureText } from '../../entries/failureTexts';
import { previewOf } from '../../entries/textParts';
import { useBanners } from '../../entries/useBanners';
import type { FanWallComment } from '../FanWallComment';
import { useCommentMenu } from '../useCommentMenu';

type Props = {
  comment: FanWallComment;
  venueID: number;
  venueIsAnEvent: boolean;
  onEditPress: (commentID: string) => void;
};

const PREVIEW = { characters: 200, lines: 3 };

export const CommentCell = ({ comment, venueID, venueIsAnEvent: isAnEvent, onEditPress }: Props) => {
  const { id: commentID, commentableID: postID } = comment;
  const { likeComment, unlikeComment } = useActionCreators();
  const { attempt } = useBanners();
  const openProfile = useOpenProfile();
  const openMenu = useCommentMenu(onEditPress);

  const toggleLike = () => {
    // The direction comes from the like that is shown now. The reducer moves the thumb as soon as
    // the request starts, so a second quick press asks for the opposite.
    const toggle = comment.userHasLiked ? unlikeComment : likeComment;
    void attempt(() => toggle(venueID, isAnEvent, postID, commentID), commentLikeFailureText);
  };

  return (
    <View role="article" style={styles.cell}>
      <PostAuthorHeader
        resource={resourceOf(comment.commenter)}
        createdAt={comment.createdAt}
        showEditedFlag={comment.wasEdited}
        onPress={openProfile}
        onMoreButtonPress={() => openMenu(comment, venueID, isAnEvent)}
      />
      <CollapsibleText text={comment.body} />
      <View style={entryStyles.footer}>
        <LikePostButton count={comment.likesQuantity} liked={comment.userHasLiked} onPress={toggleLike} />
      </View>
    </View>
  );
};

/**
 * Starts folded and cuts the text by length. The full text stays in memory, so unfolding needs no
 * request.
 */
const CollapsibleText = ({ text }: { text: string }) => {
  const { t } = useTranslation();
  const [isExpanded, setIsExpanded] = useState(false);
  // This is how many characters the folded text shows. It equals the length of the whole text when
  // nothing has to be cut, and then there is no toggle.
  const { length } = previewOf(text, PREVIEW);

  const toggle = () => {
    // This has to come before the state change, because it animates the next layout only.
    LayoutAnimation.configureNext(LayoutAnimation.create(200, 'easeInEaseOut', 'opacity'));
    setIsExpanded(!isExpanded);
  };

  // Unfolded, the length passed on is that of the whole text, so EntryText leaves out the cut
  // mark. The toggle compares the preview's length instead and therefore stays, which lets the
  // reader fold the text again.
  return (
    <View style={entryStyles.text}>
      <EntryText text={text} length={isExpanded ? text.length : length} cutMark="..." />
      {length < text.length && (
        <Touchable aria-expanded={isExpanded} onPress={toggle} style={styles.toggle}>
          <Typography variant="footnote" color="links">
            {t(isExpanded ? 'general_text_hide' : 'fan_wall_post_show_more_label')}
          </Typography>
        </Touchable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  cell: { marginBottom: 1, backgroundColor: nativeColor('surface') },
  toggle: { alignSelf: 'flex-start', paddingVertical: 3 },
});
