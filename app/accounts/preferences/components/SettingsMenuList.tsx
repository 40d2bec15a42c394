/*
 * Turns a list of entries into rows that each open a screen. An entry holds a text key and not a
 * finished text, so it can be made outside a component and is translated when the list renders.
 */
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { NavigationService } from '@/screen/navigation/NavigationService';
import type { ParamsArgument, RouteName } from '@/screen/routes';
import { CellList } from '@/ui/cells/CellList';

export type SettingsMenuEntry = { labelKey: TextKey; open: () => void };

/**
 * The route name fixes which params the compiler accepts, so an entry cannot be built with those
 * of another screen. Navigation happens only when open is called.
 */
export const createMenuEntry = <Name extends RouteName>(
  labelKey: TextKey,
  route: Name,
  ...params: ParamsArgument<Name>
): SettingsMenuEntry => ({ labelKey, open: () => NavigationService.navigate(route, ...params) });

/** A menu whose rows each open a screen. */
export const SettingsMenuList = ({ entries }: { entries: readonly SettingsMenuEntry[] }) => {
  // The label key also serves as the row's id, so two entries in one menu must not share a key.
  const { t } = useTranslation();
  return (
    <CellList
      touchableStyle="highlight"
      data={entries.map(({ labelKey, open }) => ({
        id: labelKey,
        title: t(labelKey),
        trailingIcon: 'arrow-right-simple',
        onPress: open,
      }))}
    />
  );
};
