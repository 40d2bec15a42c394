import { openSafeURL } from '@/core/links/openSafeURL';

import { addressInText } from './addressInText';
import { ValueText } from './ValueText';
import type { ValueViewProps } from './ValueViewProps';

/** A text. One that holds an address opens it. */
export const RawTextValueView = ({ value, align }: ValueViewProps<string | null | undefined>) => {
  const address = addressInText(value);
  if (!address) return <ValueText align={align}>{value}</ValueText>;
  return (
    <ValueText align={align} color="links" role="link" onPress={() => void openSafeURL(address)}>
      {value}
    </ValueText>
  );
};
