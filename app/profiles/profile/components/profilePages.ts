/*
 * Defines the tabs of a profile as plain data, which the profile view turns into labels and
 * content. The owner gets each page, and a visitor gets those whose privacy flag is true.
 */
import type { ComponentType } from 'react';

import type { TextKey } from '@/localisation/Translate';
import type { ProfileTabKey } from '@/screen/routes';

import { PronosticsTabContainer } from '../../bets/components/PronosticsTabContainer';
import { PairvoTabContainer } from '../../matches/components/PairvoTabContainer';
import { PhotosTabContainer } from '../../photos/components/PhotosTabContainer';
import { FanWallTabContainer } from '../../posts/components/FanWallTabContainer';
import { VisitsTabContainer } from '../../visits/components/VisitsTabContainer';
import type { ProfilePageProps } from '../ProfilePageProps';
import type { PrivacyFlag } from '../profileSelectors';

type ProfilePage = {
  /**
   * Links and screens that ask for a certain tab use this key too, so it has to stay in step with
   * the routes.
   */
  key: ProfileTabKey;
  labelKey: TextKey;
  /** Without this flag a visitor is told that the content is private, and the page is not mounted. */
  privacyFlag: PrivacyFlag;
  /**
   * Its local state is lost when the match becomes matched or blocked, because the view then
   * mounts it again.
   */
  Page: ComponentType<ProfilePageProps>;
};

/**
 * The tabs appear in this order. The flag for matched users is computed by the same check as the
 * others, so true means here too that the page may be mounted.
 */
export const profilePages: readonly ProfilePage[] = [
  {
    key: 'photos',
    labelKey: 'user_profile_photos_tab',
    privacyFlag: 'photosContentIsPublic',
    Page: PhotosTabContainer,
  },
  {
    key: 'visits',
    labelKey: 'user_profile_visits_tab',
    privacyFlag: 'visitsContentIsPublic',
    Page: VisitsTabContainer,
  },
  {
    key: 'fan-wall',
    labelKey: 'user_profile_fan_wall_tab',
    privacyFlag: 'fanwallContentIsPublic',
    Page: FanWallTabContainer,
  },
  {
    key: 'pairvo',
    labelKey: 'user_profile_pairvo_tab',
    privacyFlag: 'pairvoContentOnlyMatchedUsers',
    Page: PairvoTabContainer,
  },
  {
    key: 'pronostics',
    labelKey: 'user_profile_pronostics_tab',
    privacyFlag: 'pronosticsContentIsPublic',
    Page: PronosticsTabContainer,
  },
];
