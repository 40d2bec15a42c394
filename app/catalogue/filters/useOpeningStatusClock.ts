import { useEffect } from 'react';

import { useSelector } from '@/core/store/useSelector';
import { currentMinute } from '@/core/time/minuteClock';
import { useClock } from '@/core/time/useClock';
import { useActionCreators } from '@/screen/useActionCreators';

import type { FiltersState } from './filtersReducers';
import { STATUS_FILTER_ALL } from './openingStatusFilter';

/** Places open and close without an action, so the store changes with each minute while a filter depends on it. */
export const useOpeningStatusClock = () => {
  const { setOpeningStatusMinute } = useActionCreators();
  const isFiltered = useSelector(
    (state: FiltersState) => state.selectedFilterOpeningStatus !== STATUS_FILTER_ALL,
  );
  const minute = useClock(() => (isFiltered ? currentMinute() : 0));
  useEffect(() => {
    if (minute) setOpeningStatusMinute(minute);
  }, [minute, setOpeningStatusMinute]);
};
