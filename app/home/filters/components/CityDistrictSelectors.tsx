import { useEffect, useState } from 'react';
import { View } from 'react-native';

import type { FiltersState } from '@/catalogue/filters/filtersReducers';
import { getCitiesFilterFromItems, getDistrictsFilterFromItems } from '@/catalogue/filters/filtersSelectors';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';

import { FilterPicker } from './FilterPicker';

export const CityDistrictSelectors = () => {
  const { t } = useTranslation();
  const { changeCityDistrict, fetchDistrictsForCity } = useActionCreators();
  const cities = useSelector(getCitiesFilterFromItems);
  const districts = useSelector(getDistrictsFilterFromItems);
  const selection = useSelector((state: FiltersState) => state.selectedFilterCityDistrict);
  const cityID = Number(selection.cityID) || undefined;

  // The store keeps the previous city's districts until a request succeeds, and those must not be offered.
  const [cityOfDistricts, setCityOfDistricts] = useState<number>();
  useEffect(() => {
    if (!cityID) return;
    void fetchDistrictsForCity(cityID).then(({ error, stale }) => {
      if (!error && !stale) setCityOfDistricts(cityID);
    });
  }, [cityID, fetchDistrictsForCity]);

  return (
    <View>
      <FilterPicker
        label={t('filters_city_field_label')}
        placeHolder={t('filters_city_field_placeholder')}
        items={cities}
        value={cityID}
        onValueChange={(id) => changeCityDistrict(id)}
      />
      <FilterPicker
        label={t('filters_district_field_label')}
        placeHolder={t('filters_district_field_placeholder')}
        items={cityID && cityID === cityOfDistricts ? districts : []}
        value={Number(selection.districtID) || undefined}
        onValueChange={(id) => cityID && changeCityDistrict(cityID, id)}
      />
    </View>
  );
};
