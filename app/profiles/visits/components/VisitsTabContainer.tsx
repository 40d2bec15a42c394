/*
 * Shows a user's check-ins as a list sectioned by date, on a tab of their profile. The selectors
 * supply the rows and tell whether more can be loaded, while the profile hook gets the two fetch
 * actions and returns the loading props for the list.
 */
import { useNavigation } from '@react-navigation/native';

import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { PaginatedByDateSectionedList } from '@/ui/cells/ByDateSectionedList';

import { EmptyPage } from '../../profile/components/EmptyPage';
import type { ProfilePageProps } from '../../profile/ProfilePageProps';
import { useProfileList } from '../../profile/useProfileList';
import { getUserCheckInsListData, getUserHasMoreCheckIns, type VisitsState } from '../visitsSelectors';

export const VisitsTabContainer = (props: ProfilePageProps) => {
  const { userID } = props;
  const { locale } = useTranslation();
  const navigation = useNavigation();
  const { fetchCheckInsForUser, fetchMoreCheckInsForUser } = useActionCreators();
  // The selector needs the navigation as well, because each row carries its own press handler.
  const rows = useSelector((state: VisitsState) => getUserCheckInsListData(state, { userID, navigation }));
  const hasMore = useSelector((state: VisitsState) => getUserHasMoreCheckIns(state, { userID }));
  const loading = useProfileList(props, fetchCheckInsForUser, fetchMoreCheckInsForUser);

  // While a refresh runs, the empty component is null, so the tab doesn't claim that there are no
  // visits before the answer is in.
  return (
    <PaginatedByDateSectionedList
      {...loading}
      data={rows}
      hasMoreItems={hasMore}
      currentLocale={locale}
      separator={false}
      bounce
      listEmptyComponent={loading.refreshing ? null : <EmptyPage {...props} page="visits" />}
    />
  );
};
