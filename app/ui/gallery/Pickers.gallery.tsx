/*
 * Builds a gallery page of a form picker in its different conditions, from nothing chosen to
 * options that failed to load. Most examples go through one wrapper, which keeps the selected
 * value and supplies the translated texts, and differ only in the props they pass. One shows the
 * picker's button by itself.
 */
import { useState } from 'react';

import { useTranslation } from '@/localisation/useTranslation';

import { PickerButton } from '../forms/pickers/PickerButton';
import { PickerFormField } from '../forms/pickers/PickerFormField';
import type { GalleryPage } from './GalleryPage';

/**
 * The value is the position in this list, so 6 is “Givors”. Inserting a name shifts the values
 * after it, including those preset in the examples below.
 */
const CITIES = [
  'Bron',
  'Caluire-et-Cuire',
  'Champagne-au-Mont-d’Or',
  'Décines-Charpieu',
  'Écully',
  'Francheville',
  'Givors',
  'Irigny',
  'Lyon',
  'Oullins',
  'Sainte-Foy-lès-Lyon',
  'Tassin-la-Demi-Lune',
  'Vénissieux',
  'Villeurbanne',
].map((label, value) => ({ label, value }));

/**
 * Values start at 0 and labels at 1, so the preset 239 selects “Quartier 240”, the last option.
 */
const MANY = Array.from({ length: 240 }, (_, value) => ({ label: `Quartier ${value + 1}`, value }));

type Props = {
  chosen?: number;
  items?: typeof CITIES;
  disabled?: boolean;
  alternativeDesign?: boolean;
  showRequiredCharacter?: boolean;
  onRetry?: () => void;
};

/**
 * The chosen prop only seeds the state, so changing it later has no effect on a mounted picker.
 * The default cities apply when items is undefined, and an empty array stays empty.
 */
const CityPicker = ({ chosen, items = CITIES, ...props }: Props) => {
  const { t, locale } = useTranslation();
  const [value, setValue] = useState(chosen);
  return (
    <PickerFormField
      label={t('edit_account_city_field_label')}
      placeHolder={t('edit_account_city_field_placeholder')}
      items={items}
      value={value}
      onValueChange={setValue}
      locale={locale}
      {...props}
    />
  );
};

export const gallery: GalleryPage = {
  title: 'Pickers',
  states: [
    { name: 'Nothing chosen', render: () => <CityPicker /> },
    { name: 'Chosen', render: () => <CityPicker chosen={6} showRequiredCharacter={false} /> },
    { name: 'Many options', render: () => <CityPicker items={MANY} chosen={239} /> },
    { name: 'Alternative design', render: () => <CityPicker chosen={1} alternativeDesign /> },
    { name: 'Disabled', render: () => <CityPicker chosen={1} disabled /> },
    { name: 'No options', render: () => <CityPicker items={[]} /> },
    {
      name: 'Options that failed to load',
      // Only the retry handler separates this state from the one without options, as both pass an
      // empty list.
      render: () => <CityPicker items={[]} onRetry={() => undefined} />,
    },
    {
      name: 'Button alone, long text',
      render: () => <PickerButton label="Saint-Germain-au-Mont-d’Or, quartier de la gare" />,
    },
  ],
};
