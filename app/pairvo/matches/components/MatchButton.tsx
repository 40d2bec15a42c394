/*
 * Draws one main match button, with colours chosen by its name and a smaller form for rows. At
 * full size, an arrow over the button shows that a press opens a menu.
 */
import { StyleSheet, View } from 'react-native';

import type { ColorName } from '@/core/theme/palette';
import { useTranslation } from '@/localisation/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';

import type { MatchButtonName } from '../matchButtonsFor';

type Look = { type: 'filled' | 'outlined'; color: ColorName; surfaceColor: ColorName; opensMenu?: boolean };

const FILLED: Look = { type: 'filled', color: 'surface', surfaceColor: 'links' };
const OUTLINED: Look = { type: 'outlined', color: 'onSurface', surfaceColor: 'surface' };

/**
 * The `Record` type makes a new `MatchButtonName` fail to compile until it has a look here.
 * `opensMenu` has to agree with the cases in `ProfileMatchActions` that open a drawer, `requested`
 * and `matched`.
 */
const LOOKS: Record<MatchButtonName, Look> = {
  match: FILLED,
  requested: { ...OUTLINED, opensMenu: true },
  accept: FILLED,
  reject: OUTLINED,
  matched: { ...OUTLINED, color: 'links', opensMenu: true },
  blocked: FILLED,
  delete: OUTLINED,
};

type Props = {
  name: MatchButtonName;
  isCompact: boolean;
  disabled: boolean;
  loading: boolean;
  onPress: () => void;
};

export const MatchButton = ({ name, isCompact, ...props }: Props) => {
  const { t } = useTranslation();
  // `opensMenu` is split off because the rest is spread onto `Button`. The arrow takes its tint
  // from the same `look`.
  const { opensMenu, ...look } = LOOKS[name];
  return (
    <View style={styles.slot}>
      <Button
        {...look}
        {...props}
        text={t(`pairvo.buttons.${name}`)}
        size={isCompact ? 'small' : 'base'}
        textVariant={isCompact ? 'footnote' : 'button'}
        replaceWithLoader={isCompact}
        style={styles.button}
      />
      {opensMenu && !isCompact && (
        <View style={styles.arrow}>
          <Icon icon="arrow-down-simple" size={16} tintColor={look.color} />
        </View>
      )}
    </View>
  );
};

/**
 * The arrow lies over the button and ignores touches, or a press on it wouldn't reach the button.
 */
const styles = StyleSheet.create({
  slot: { flex: 1, justifyContent: 'center' },
  button: { borderWidth: 1, paddingHorizontal: 4 },
  arrow: { position: 'absolute', right: 15, pointerEvents: 'none' },
});
