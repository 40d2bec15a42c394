import type { StyleProp, ViewStyle } from 'react-native';

import { Checkbox } from '../cells/Checkbox';
import { TextWithLink } from '../forms/fields/TextWithLink';

type Props = {
  /** The link replaces each "{0}" in the template. */
  templateText: string;
  linkText: string;
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  onLinkPress?: () => void;
  enabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Only the box toggles the value, so that pressing the link in the label does not accept the terms. */
export const TermsCheckbox = ({ templateText, linkText, onLinkPress, ...checkbox }: Props) => (
  <Checkbox {...checkbox}>
    <TextWithLink template={templateText} link={linkText} onLinkPress={onLinkPress} linkStyle={null} />
  </Checkbox>
);
