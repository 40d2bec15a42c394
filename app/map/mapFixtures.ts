import { fireEvent, screen } from '@testing-library/react-native';

/** Jest computes no layout, and the map renders its pins only once it has a size. */
export const layOutMap = async (height = 640) =>
  fireEvent(await screen.findByTestId('map'), 'layout', {
    nativeEvent: { layout: { x: 0, y: 0, width: 390, height } },
  });
