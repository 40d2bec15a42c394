import { StyleSheet, type ViewStyle } from 'react-native';

import { isIOS } from '@/core/edition/layoutConstants';
import { nativeColor } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';

import { Touchable } from '../buttons/Touchable';
import { Typography } from '../text/Typography';

type Props<ID> = {
  /** The index is passed back to `onSelectItem`. */
  index: number;
  id: ID;
  name?: string;
  selected?: boolean;
  /** This is called on every press, also when the chip is already selected. */
  onSelectItem?: (id: ID, index: number) => void;
  /** An unselected chip gets an outline, which it needs on the page's own background. */
  usesAlternativeStyleWhenNotSelected?: boolean;
  /** iOS ignores this prop and the next, because it has its own colours and corners. */
  nonSelectedTextColor?: ColorName;
  selectedBorderRadius?: number;
};

type AppearanceProps = Omit<Props<unknown>, 'id' | 'onSelectItem'>;
type Appearance = { box: ViewStyle; text: ColorName };

const outlined = (color: ColorName): ViewStyle => ({
  padding: 6,
  borderWidth: 1,
  borderColor: nativeColor(color),
});

const iosAppearance = ({ selected, usesAlternativeStyleWhenNotSelected }: AppearanceProps): Appearance => {
  if (selected) return { box: outlined('links'), text: 'links' };
  if (usesAlternativeStyleWhenNotSelected) return { box: outlined('grey-dark'), text: 'grey-dark' };
  return { box: {}, text: 'primary' };
};

const defaultAppearance = ({
  selected,
  usesAlternativeStyleWhenNotSelected,
  nonSelectedTextColor = 'onPrimary',
  selectedBorderRadius = 14,
}: AppearanceProps): Appearance => {
  if (!selected) {
    return {
      box: usesAlternativeStyleWhenNotSelected ? outlined('grey-dark') : {},
      text: nonSelectedTextColor,
    };
  }
  const filled = { ...styles.filled, borderRadius: selectedBorderRadius };
  return { box: filled, text: 'onPrimary' };
};

export const TagChip = <ID extends string | number>(props: Props<ID>) => {
  const { index, id, name = '', selected = false, onSelectItem } = props;
  const { box, text } = (isIOS ? iosAppearance : defaultAppearance)(props);
  return (
    <Touchable
      role="checkbox"
      accessibilityLabel={name}
      aria-checked={selected}
      onPress={() => onSelectItem?.(id, index)}
      style={[styles.chip, box]}
    >
      <Typography variant="callout" color={text}>
        {name}
      </Typography>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  chip: { alignSelf: 'center', marginHorizontal: 4, padding: 7, borderRadius: 4 },
  // A filled chip is one point larger on each side. The margins compensate, so that selecting it does not shift its
  // neighbours.
  filled: { marginHorizontal: 3, marginVertical: -1, padding: 8, backgroundColor: nativeColor('primary') },
});
