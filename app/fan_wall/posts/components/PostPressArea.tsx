import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { PressArea } from '@/ui/buttons/PressArea';
import { Touchable } from '@/ui/buttons/Touchable';

type Props = {
  /** This author's or venue's name tells the posts apart for screen readers. */
  name: string;
  onPress: () => void;
  children: ReactNode;
};

/**
 * Makes a whole card open its post. A button must not contain other buttons, so the area itself has no role, and a
 * button behind the content serves keyboards and screen readers.
 */
export const PostPressArea = ({ name, onPress, children }: Props) => {
  const { t } = useTranslation();
  return (
    <PressArea onPress={onPress} style={({ pressed }) => pressed && styles.pressed}>
      <Touchable
        accessibilityLabel={t('fan_wall_accessibility_open_post', { name })}
        onPress={onPress}
        hitSlop={null}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </PressArea>
  );
};

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
