/*
 * Draws one setting as a row with a name, a description and a switch, followed by a separator. The
 * row keeps no state: the switch shows the status it is given and reports a change to the caller,
 * who has to pass the new status back.
 */
import { StyleSheet, View } from 'react-native';

import { spacings } from '@/core/theme/spacings';
import { Separator } from '@/ui/cells/Separator';
import { FormSwitch } from '@/ui/forms/fields/FormSwitch';
import { Typography } from '@/ui/text/Typography';

type Props = {
  name: string;
  description: string;
  status: boolean;
  onValueChange: (status: boolean) => void;
  disabled?: boolean;
  /**
   * Unlike disabled, this is required, so each caller has to decide when a change is under way.
   */
  locked: boolean;
};

/**
 * The name doubles as the switch's accessibility label, because the visible text is a separate
 * element that a screen reader would not tie to it.
 */
export const SettingsListCell = ({ name, description, status, ...switchProps }: Props) => (
  <>
    <View style={styles.row}>
      <View style={styles.texts}>
        <Typography variant="subhead">{name}</Typography>
        <Typography variant="caption" color="primary-light">
          {description}
        </Typography>
      </View>
      <FormSwitch {...switchProps} accessibilityLabel={name} value={status} />
    </View>
    <Separator style={styles.separator} />
  </>
);

/**
 * The texts take the width the switch leaves, and the separator starts at the same 15 as the row's
 * padding, so it lines up with them.
 */
const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: spacings.small, padding: 15 },
  texts: { flex: 1, gap: spacings['xx-small'] },
  separator: { marginLeft: 15 },
});
