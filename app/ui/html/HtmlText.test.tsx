import { render, screen } from '@testing-library/react-native';
import { loadAsync } from 'expo-font';

import { loadFonts } from '../fonts/loadFonts';
import { HtmlText } from './HtmlText';

jest.mock('expo-font', () => ({ loadAsync: jest.fn() }));

test.each([
  ['<p><i>Canuts</i></p>', 'Raleway-Italic'],
  ['<h3><i>Canuts</i></h3>', 'Raleway-BoldItalic'],
])('the italic text of %s has an italic face, which is loaded', async (html, fontFamily) => {
  await render(<HtmlText html={html} />);
  expect(screen.getByText('Canuts')).toHaveStyle({ fontFamily });
  await loadFonts();
  expect(loadAsync).toHaveBeenCalledWith(expect.objectContaining({ [fontFamily]: expect.anything() }));
});
