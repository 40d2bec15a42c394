import { render, screen } from '@testing-library/react-native';

import { Icon } from './Icon';
import { iconExists } from './iconExists';

test.each([
  ['https://ulvara.example/bar.png', true],
  ['http://localhost:4000/bar.png', true],
  ['no such icon', false],
])('%s', async (icon, isPicture) => {
  await render(<Icon icon={icon} />);
  expect(iconExists(icon)).toBe(isPicture);
  expect(screen.root?.props.source).toEqual(isPicture ? { uri: icon } : undefined);
});
