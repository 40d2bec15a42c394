import { render, screen } from '@testing-library/react-native';

import { Icon } from './Icon';
import { iconExists } from './iconExists';

test.each([
  ['https://ulvara.example/bar.png', true],
  ['http://localhost:4000/bar.png', true],
  ['no such icon', false],
])('%s', async (icon, isImage) => {
  await render(<Icon icon={icon} />);
  expect(iconExists(icon)).toBe(isImage);
  expect(screen.root?.props.source).toEqual(isImage ? { uri: icon } : undefined);
});
