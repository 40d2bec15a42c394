import { openSafeURL } from '@/core/links/openSafeURL';

import { findLink } from './findLink';
import { ValueText } from './ValueText';
import type { ValueViewProps } from './ValueViewProps';

/** A text that contains a URL, an e-mail address or a phone number is a link. */
export const RawTextValueView = ({ value, align }: ValueViewProps<string | null | undefined>) => {
  const url = findLink(value);
  if (!url) return <ValueText align={align}>{value}</ValueText>;
  return (
    <ValueText align={align} color="links" role="link" onPress={() => void openSafeURL(url)}>
      {value}
    </ValueText>
  );
};
