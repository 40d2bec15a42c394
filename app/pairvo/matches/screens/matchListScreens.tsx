/*
 * Makes the screens for the signed-in user's own match lists from one factory, which differ only
 * in section and icon. The section picks the list, the title and whether opening the screen marks
 * its entries as seen.
 */
import { useEffect } from 'react';

import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderBackButton } from '@/screen/headers/HeaderBackButton';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import type { IconName } from '@/ui/icons/icons';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';

import { ListMatches } from '../components/ListMatches';
import { COUNTED_SECTIONS, MATCH_SECTION, type MatchSection } from '../matchSections';

/**
 * Public profiles are excluded because their lists are kept per user, not under a bare section
 * name. For 'my_matches' the title key becomes `pairvo.my_matches.header_title`.
 */
const createMatchListScreen = (section: Exclude<MatchSection, 'public_profile'>, emptyIcon: IconName) => {
  const MatchListScreen = () => {
    useBaseScreen();
    const { markAsSeenMatches } = useActionCreators();

    useEffect(() => {
      // Sections without a counter of unseen entries send nothing. The section is fixed for each
      // component, so it need not be a dependency of the effect.
      if (COUNTED_SECTIONS.includes(section)) void markAsSeenMatches([section]);
    }, [markAsSeenMatches]);

    return (
      <AboveKeyboard>
        <ListMatches sectionFor={section} emptyIcon={emptyIcon} />
      </AboveKeyboard>
    );
  };

  // The list is the first screen of its modal, where a header shows no back arrow by itself.
  MatchListScreen.navigationOptions = createLocalizedNavigationOptions(({ navigation }, t) => ({
    title: t(`pairvo.${section}.header_title`),
    headerLeft: () => <HeaderBackButton onPress={() => navigation.goBack()} />,
  }));

  return MatchListScreen;
};

/**
 * Created once at module level, since a component made anew during rendering would lose its state
 * each time.
 */
export const MyMatches = createMatchListScreen(MATCH_SECTION.myMatches, 'user-matched');
export const MatchRequests = createMatchListScreen(MATCH_SECTION.matchRequests, 'user-follow');
export const PendingRequests = createMatchListScreen(MATCH_SECTION.pendingRequests, 'send-outline');
export const BlockedUsers = createMatchListScreen(MATCH_SECTION.blockedRequests, 'block');
