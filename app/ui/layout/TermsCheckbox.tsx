import type { StyleProp, ViewStyle } from 'react-native';

import { Checkbox } from '../cells/Checkbox';
import { TextWithLink } from '../forms/fields/TextWithLink';

type Props = {
  /** The link takes the place of each "{0}". */
  templateText: string;
  linkText: string;
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  onLinkPress?: () => void;
  enabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A box to agree to something that can be read behind the link. Only the box itself answers. */
export const TermsCheckbox = ({ templateText, linkText, onLinkPress, ...checkbox }: Props) => (
  <Checkbox {...checkbox}>
    <TextWithLink template={templateText} link={linkText} onLinkPress={onLinkPress} linkStyle={null} />
  </Checkbox>
);
