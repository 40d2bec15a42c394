/*
 * Builds the tab pages of an item's full view. The hook first gathers what the pages depend on:
 * the signed-in user, the event's place and whether the venue has tournaments. It then writes the
 * pages down in display order, with a falsy entry wherever a condition fails, and filters those
 * entries out at the end. A press on a related event or place goes back to the caller through one
 * shared callback.
 */
import type { ReactNode } from 'react';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { ItemTabKey } from '@/catalogue/routes';
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUser } from '@/core/user/currentUserSelectors';
import { FanWallTabContent } from '@/fan_wall/gates/components/FanWallTabContent';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { PronosticsTabContent } from '@/pronostics/tournaments/components/PronosticsTabContent';
import { getVenueHasTournaments, type PronosticsState } from '@/pronostics/tournaments/tournamentsSelectors';
import type { TabPage } from '@/ui/tabs/TabPages';

import { AboutTabContent } from './components/AboutTabContent';
import { EventsTabContent } from './components/EventsTabContent';
import { PlaceTabContent } from './components/PlaceTabContent';
import { ReviewsTabContent } from './components/ReviewsTabContent';
import { useEventPlace } from './useEventPlace';

/** Returns the tabs that an item has, in their order. An unpublished item only has the first. */
export const useItemTabs = (
  item: ItemPropType,
  onRelatedItemPress: (item: ItemPropType) => void,
): TabPage[] => {
  const { t } = useTranslation();
  const itemID = item.id;
  const currentUser = useSelector(getCurrentUser);
  const { place, isLoadingPlace } = useEventPlace(item);
  // A hook can't be skipped for one kind of item, so this lookup runs for events too, with the
  // event's own ID.
  const hasTournaments = useSelector((state: PronosticsState) =>
    getVenueHasTournaments(state, { venueID: itemID }),
  );

  // The key has the same type as the route's tab key, so a route can name the page to open first.
  const tab = (key: ItemTabKey, labelKey: TextKey, content: ReactNode) => ({
    key,
    label: t(labelKey),
    content,
  });

  const about = tab(
    'about',
    'detailed_view_tab_about_us',
    <AboutTabContent item={item} currentUser={currentUser} />,
  );
  // This return has to stay below the hooks: React needs the same ones on each render, and the
  // item's status may differ between renders.
  if (!item.isPublished) return [about];
  // An event whose place is still loading, without tournaments, gets about, reviews, place and
  // fan-wall.
  return [
    about,
    tab('reviews', 'detailed_view_tab_rating', <ReviewsTabContent item={item} />),
    !item.isAnEvent &&
      item.hasEvents &&
      tab(
        'events',
        'detailed_view_tab_events',
        <EventsTabContent place={item} onEventPress={onRelatedItemPress} />,
      ),
    // A tab that came only with its place would push the next one away from under the user's finger.
    (place || isLoadingPlace) &&
      tab(
        'place',
        'detailed_view_tab_place',
        <PlaceTabContent place={place} onPlacePress={onRelatedItemPress} />,
      ),
    tab('fan-wall', 'detailed_view_tab_fan_wall', <FanWallTabContent venue={item} />),
    hasTournaments &&
      tab('pronostics', 'detailed_view_tab_pronostics', <PronosticsTabContent venue={item} />),
  ].filter((page) => !!page);
};
