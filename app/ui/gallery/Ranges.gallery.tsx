/*
 * Builds a gallery page with a price slider and a month calendar. Both keep their selection in
 * local state and pass it back to the component, so the chosen values stay visible after a change.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { CalendarType } from '../forms/dates/chooseDay';
import { MonthCalendar } from '../forms/dates/MonthCalendar';
import { RangeSlider } from '../forms/slider/RangeSlider';
import type { GalleryPage } from './GalleryPage';

const Price = () => {
  // The initial ends lie within 0 to 80 and on steps of 5. The state is replaced through
  // onValuesChangeFinish, so it holds finished selections.
  const [values, setValues] = useState({ min: 15, max: 60 });
  return (
    <View style={{ padding: 16 }}>
      <RangeSlider
        accessibilityLabel="Prix"
        min={0}
        max={80}
        step={5}
        values={values}
        showMinMax
        processLabelValue={(value) => `${value} €`}
        onValuesChangeFinish={setValues}
      />
    </View>
  );
};

/**
 * An array of strings serves both calendar types, and it starts with no day selected.
 */
const Days = ({ type }: { type: CalendarType }) => {
  const [days, setDays] = useState<string[]>([]);
  return <MonthCalendar type={type} selectedDays={days} onChange={setDays} />;
};

export const gallery: GalleryPage = {
  title: 'Slider and calendar',
  states: [
    { name: 'A range of numbers', render: () => <Price /> },
    { name: 'Several days', render: () => <Days type="multi-date" /> },
    { name: 'A period', render: () => <Days type="period" /> },
  ],
};
