import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import type { MenuDrawerEntry } from '@/screen/drawer/drawerActions';
import { BottomDrawer, type BottomDrawerHandle, type BottomDrawerProps } from '@/ui/drawer/BottomDrawer';

import { DrawerMenuCell } from './DrawerMenuCell';

type Props = Omit<BottomDrawerProps, 'ref' | 'accessibilityLabel' | 'children' | 'style'> & {
  entries?: MenuDrawerEntry[];
};

/** Shows a list of actions in a bottom drawer. */
export const MenuDrawer = ({ entries = [], ...props }: Props) => {
  const { t } = useTranslation();
  const drawer = useRef<BottomDrawerHandle>(null);

  const pressHandler = ({ onPress, closeOnActionCompleted }: MenuDrawerEntry) => {
    if (!onPress || !closeOnActionCompleted) return onPress;
    return async () => {
      try {
        const outcome = onPress();
        // A popup that the action has just opened only waits for the menu if that is already closing when it renders.
        if (outcome instanceof Promise) await outcome;
      } catch {
        // Whoever opened the menu reports the action's failure; the menu only closes.
      }
      drawer.current?.hide();
    };
  };

  return (
    <BottomDrawer {...props} ref={drawer} accessibilityLabel={t('accessibility_menu')} style={styles.menu}>
      {entries.map((entry, index) => (
        <DrawerMenuCell
          key={index}
          icon={entry.icon}
          text={entry.text}
          isRunning={entry.isRunning}
          onPress={pressHandler(entry)}
        />
      ))}
    </BottomDrawer>
  );
};

const styles = StyleSheet.create({ menu: { paddingTop: 8 } });
