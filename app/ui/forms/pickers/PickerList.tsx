import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, type View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { fallbackLanguage } from '@/localisation/i18n';

import type { KeyPress } from '../../buttons/KeyPress';
import { Touchable } from '../../buttons/Touchable';
import { Icon } from '../../icons/Icon';
import { Typography } from '../../text/Typography';
import { optionForKey } from './optionForKey';
import { PICKER_FRAME_HEIGHT, PickerDialog } from './PickerDialog';
import type { PickerItem } from './PickerItem';

export type PickerListHandle = { show(): void };

type Props<Value> = {
  popupRef?: Ref<PickerListHandle>;
  selectedValue?: Value | null;
  title: string;
  items?: readonly PickerItem<Value>[];
  onValueSelect?: (value: Value) => void;
  locale?: string;
};

/** The parent only learns of a selection when the user confirms it. */
export const PickerList = <Value,>({ popupRef, onValueSelect, ...choice }: Props<Value>) => {
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle(popupRef, () => ({ show: () => setIsOpen(true) }), []);
  if (!isOpen) return null;
  return (
    <OpenList
      {...choice}
      onClose={() => setIsOpen(false)}
      onConfirm={(value) => {
        setIsOpen(false);
        onValueSelect?.(value);
      }}
    />
  );
};

type OpenListProps<Value> = Omit<Props<Value>, 'popupRef' | 'onValueSelect'> & {
  onClose: () => void;
  onConfirm: (value: Value) => void;
};

const OpenList = <Value,>({
  selectedValue,
  title,
  items = [],
  locale = fallbackLanguage,
  onClose,
  onConfirm,
}: OpenListProps<Value>) => {
  const list = useRef<FlatList<PickerItem<Value>>>(null);
  // The first option is preselected when there is no value yet.
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      items.findIndex(({ value }) => value === selectedValue),
    ),
  );

  const spaceForRows = useWindowDimensions().height - PICKER_FRAME_HEIGHT;
  const visibleRows = Math.floor(Math.min(MAX_VISIBLE_ROWS, spaceForRows / ROW_HEIGHT));
  // On phones the rows above this index only render after a scroll, so it must be one that the list can scroll to.
  const [initialScrollIndex] = useState(Math.max(0, Math.min(index - 2, items.length - visibleRows)));

  // A browser's list renders no further rows at its top for as long as it has that index.
  const [hasScrolled, setHasScrolled] = useState(false);

  const confirm = () => {
    const item = items[index];
    if (item) onConfirm(item.value);
  };

  const keys = {
    onKeyDown: (press: KeyPress) => {
      const next = optionForKey(press.key, items, index);
      if (next === undefined) return;
      press.preventDefault();
      setIndex(next);
      // Focusing an adjacent option scrolls it into view, but a distant one may not be rendered yet.
      if (Math.abs(next - index) > 1) list.current?.scrollToIndex({ index: next, animated: false });
    },
  };

  return (
    <PickerDialog title={title} onConfirm={confirm} onCancel={onClose} locale={locale}>
      <FlatList
        // The dialog's focus trap enters whatever scrolls, so the list is the named group itself.
        role="radiogroup"
        aria-label={title}
        {...keys}
        ref={list}
        style={styles.options}
        data={items}
        extraData={index}
        keyExtractor={(_, place) => String(place)}
        getItemLayout={(_, place) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * place, index: place })}
        initialScrollIndex={hasScrolled ? undefined : initialScrollIndex}
        onScroll={() => setHasScrolled(true)}
        renderItem={({ item, index: place }) => (
          <Option
            label={item.label}
            isSelected={place === index}
            // Pressing the selected option again, or pressing Enter on it, confirms it.
            onPress={() => (place === index ? confirm() : setIndex(place))}
          />
        )}
      />
    </PickerDialog>
  );
};

type OptionProps = { label: string; isSelected: boolean; onPress: () => void };

const Option = ({ label, isSelected, onPress }: OptionProps) => {
  const row = useRef<View>(null);
  useEffect(() => {
    if (!isSelected) return;
    // Focusing is deferred, because the modal must first record the focused element that it will restore on close.
    const timer = setTimeout(() => row.current?.focus());
    return () => clearTimeout(timer);
  }, [isSelected]);

  return (
    <Touchable
      ref={row}
      role="radio"
      aria-checked={isSelected}
      tabIndex={isSelected ? 0 : -1}
      hitSlop={null}
      // A double press chooses the option and confirms it.
      purpose={label}
      onPress={onPress}
      style={[styles.option, isSelected && styles.selected]}
    >
      <Typography variant="callout" numberOfLines={2} style={styles.label}>
        {label}
      </Typography>
      {isSelected && <Icon icon="check" size={20} tintColor="brand" />}
    </Touchable>
  );
};

const ROW_HEIGHT = 48;
/** The half row shows that the list goes on. */
const MAX_VISIBLE_ROWS = 9.5;

const styles = StyleSheet.create({
  options: { flexGrow: 0, maxHeight: MAX_VISIBLE_ROWS * ROW_HEIGHT },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW_HEIGHT,
    paddingHorizontal: 24,
    outlineOffset: -2,
  },
  selected: { backgroundColor: nativeColor('grey-extra-light') },
  label: { flex: 1, marginRight: 8 },
});
