/*
 * Draws one participant's goals with a plus button above and a minus button below, and reports
 * each press as a new number. It holds no state of its own: the shown number changes only when the
 * parent passes the reported one back as value. Without canChange the buttons go and the number
 * stays, in a lighter variant.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { Typography } from '@/ui/text/Typography';

type Props = {
  /** The participant's name tells screen readers whose goals the buttons change. */
  name: string;
  /** Without a value the stepper shows a dash. */
  value?: number;
  canChange: boolean;
  active: boolean;
  onChange: (value: number) => void;
};

/**
 * The keys double as the icon names of the buttons, so renaming one changes the icon that is asked
 * for.
 */
const STEPS = {
  plus: { by: 1, labelKey: 'pronostics_add_goal_label' },
  minus: { by: -1, labelKey: 'pronostics_remove_goal_label' },
} as const;

export const ScoreStepper = ({ name, value, canChange, active, onChange }: Props) => {
  const { t } = useTranslation();

  // A missing value counts as 0: plus on a dash reports 1, and minus on 2 reports 1.
  const renderButton = (icon: keyof typeof STEPS) => (
    <Button
      size="tiny"
      icon={icon}
      iconSize={16}
      surfaceColor="grey-dark"
      borderRadius={5}
      activeOpacity={0.6}
      accessibilityLabel={t(STEPS[icon].labelKey, { name })}
      onPress={() => onChange((value ?? 0) + STEPS[icon].by)}
      style={styles.button}
    />
  );

  return (
    <View style={styles.stepper}>
      {canChange && renderButton('plus')}
      <Typography
        variant={canChange ? 'title-3' : 'title-3-regular'}
        color={active ? 'primary' : 'grey-dark'}
        align="center"
        aria-live="polite"
      >
        {value ?? '-'}
      </Typography>
      {canChange && renderButton('minus')}
    </View>
  );
};

const styles = StyleSheet.create({
  stepper: { minWidth: 36, alignItems: 'center', gap: 4 },
  button: { width: 36, paddingHorizontal: 0 },
});
