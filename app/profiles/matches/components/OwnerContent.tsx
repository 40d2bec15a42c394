/*
 * Shows the owner's match sections as a list of cells, each with a badge for its new matches. The
 * counters live in the store; loading them on show and on pull to refresh both go through
 * countUnseenMatches, and the cells redraw when the store changes.
 */
import { useNavigation } from '@react-navigation/native';

import { cappedCount } from '@/core/numbers/mathUtils';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { MATCH_SECTION } from '@/pairvo/matches/matchSections';
import type { PairvoState } from '@/pairvo/pairvoReducer';
import { useActionCreators } from '@/screen/useActionCreators';
import { Cell } from '@/ui/cells/Cell';
import { Badge } from '@/ui/icons/Badge';
import { ScrollArea } from '@/ui/lists/ScrollArea';
import { useLoadingCallback } from '@/ui/lists/useLoadingCallback';

import { useLoadOnShow } from '../../profile/useLoadOnShow';

/**
 * The array order is the order on screen. A section also serves as the counter key and the end of
 * the title key, while the route is separate: blockedRequests opens blockedUsers. With "as const"
 * the routes stay literal types, so navigate can check them.
 */
const ENTRIES = [
  { section: MATCH_SECTION.myMatches, route: 'myMatches' },
  { section: MATCH_SECTION.matchRequests, route: 'matchRequests' },
  { section: MATCH_SECTION.pendingRequests, route: 'pendingRequests' },
  { section: MATCH_SECTION.blockedRequests, route: 'blockedUsers' },
] as const;

/** Leads the owner of a profile to their four match lists. */
export const OwnerContent = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { countUnseenMatches } = useActionCreators();
  const counters = useSelector((state: PairvoState) => state.pairvo.newMatchesCounters);
  // The spinner follows this callback, that is, a pull by the user. The load on show below calls
  // the action directly and leaves the spinner alone.
  const [refreshing, onRefresh] = useLoadingCallback(countUnseenMatches, [countUnseenMatches]);
  useLoadOnShow(countUnseenMatches, true);

  return (
    <ScrollArea refreshing={refreshing} onRefresh={onRefresh}>
      {ENTRIES.map(({ section, route }) => {
        // A section without a counter counts as 0 and gets no badge. The comparison uses the real
        // count, and capping applies just to the text.
        const count = counters.get(section, 0);
        return (
          <Cell
            key={section}
            size="large"
            data={{
              id: section,
              title: t(`pairvo.tabs.owner_entries.${section}`),
              notificationIcon: count > 0 ? <Badge text={String(cappedCount(count))} /> : null,
              trailingIcon: 'arrow-right-simple',
              onPress: () => navigation.navigate(route),
            }}
          />
        );
      })}
    </ScrollArea>
  );
};
