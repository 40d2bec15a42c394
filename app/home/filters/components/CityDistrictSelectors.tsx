/*
 * Offers a city and then a district of that city, both kept in the store as one selection. The
 * parent owns the request for the cities, while the districts are requested here as soon as a city
 * is known. Without a city the district picker has no options and is therefore disabled.
 */
import { useLayoutEffect } from 'react';
import { View } from 'react-native';

import type { FiltersState } from '@/catalogue/filters/filtersReducers';
import { getCitiesFilterFromItems, getDistrictsFilterFromItems } from '@/catalogue/filters/filtersSelectors';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { useFirstPage } from '@/ui/lists/usePagedList';

import { FilterPicker, type FilterPickerProps } from './FilterPicker';

type Props = { citiesRequest: FilterPickerProps['request'] };

export const CityDistrictSelectors = ({ citiesRequest }: Props) => {
  const { t } = useTranslation();
  const { changeCityDistrict } = useActionCreators();
  const cities = useSelector(getCitiesFilterFromItems);
  const selection = useSelector((state: FiltersState) => state.selectedFilterCityDistrict);
  // A missing, zero or non-numeric ID becomes undefined, which the pickers take as no choice.
  const cityID = Number(selection.cityID) || undefined;

  const district = {
    label: t('filters_district_field_label'),
    placeHolder: t('filters_district_field_placeholder'),
    value: Number(selection.districtID) || undefined,
    // A district is stored along with its city, so nothing is dispatched without one. Choosing a
    // city passes no district, as the old one belongs to another city.
    onValueChange: (id: number) => cityID && changeCityDistrict(cityID, id),
  };

  return (
    <View>
      <FilterPicker
        label={t('filters_city_field_label')}
        placeHolder={t('filters_city_field_placeholder')}
        items={cities}
        request={citiesRequest}
        value={cityID}
        onValueChange={(id) => changeCityDistrict(id)}
      />
      {cityID ? (
        <DistrictPicker key={cityID} {...district} cityID={cityID} />
      ) : (
        <FilterPicker {...district} items={[]} />
      )}
    </View>
  );
};

type DistrictPickerProps = Omit<FilterPickerProps, 'items' | 'request'> & { cityID: number };

/**
 * The parent uses the city's ID as the key, so another city mounts a new picker with its own
 * request state instead of taking over the last one's.
 */
const DistrictPicker = ({ cityID, ...props }: DistrictPickerProps) => {
  const { fetchDistrictsForCity } = useActionCreators();
  const districts = useSelector(getDistrictsFilterFromItems);
  const request = useFirstPage(fetchDistrictsForCity, cityID);
  const { refreshing, loadError, onRefresh } = request;
  // A layout effect runs before the browser or device paints, so the request can already count as
  // refreshing in the first frame and hide the old districts.
  useLayoutEffect(() => onRefresh(), [onRefresh]);
  // The store keeps the previous city's districts until a request succeeds, and those must not be offered.
  return <FilterPicker {...props} items={refreshing || loadError ? [] : districts} request={request} />;
};
