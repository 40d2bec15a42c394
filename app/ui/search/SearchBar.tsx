import { type Ref, useImperativeHandle, useRef } from 'react';
import { type BlurEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isIOS } from '@/core/edition/layoutConstants';
import { nativeColor } from '@/core/theme/currentTheme';
import { navigationBarTheme } from '@/core/theme/navigationBarTheme';
import { useTranslation } from '@/localisation/useTranslation';

import { Button } from '../buttons/Button';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { IconButton } from '../icons/IconButton';
import { SearchTextField, type SearchTextFieldHandle } from './SearchTextField';

export type SearchBarHandle = Pick<SearchTextFieldHandle, 'clearAndUnfocus'>;

type Props = {
  ref?: Ref<SearchBarHandle>;
  placeHolder?: string;
  /** Parents usually set this between `onSearchFocus` and `onSearchBlur`. */
  showCancelButton?: boolean;
  cancelButtonText?: string;
  onSearchSubmitEditing?: (text: string) => void;
  onSearchFocus?: () => void;
  onSearchBlur?: () => void;
  /** The bar does not clear itself on cancel; the parent calls `clearAndUnfocus`. */
  onCancelPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  hasInternet: boolean;
  /** The returned press handler runs the action, or tells the user that there is no connection. */
  callActionCheckingInternet: (action?: () => void) => () => void;
};

const { color, backgroundColor, actionsMargin } = navigationBarTheme;

const BAR_HEIGHT = 84;

/** This header sits above a searchable list. Its field is read-only while offline. */
export const SearchBar = ({
  ref,
  placeHolder = '',
  showCancelButton = false,
  cancelButtonText = 'Cancel',
  onSearchSubmitEditing,
  onSearchFocus,
  onSearchBlur,
  onCancelPress,
  containerStyle,
  hasInternet,
  callActionCheckingInternet,
}: Props) => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const field = useRef<SearchTextFieldHandle>(null);
  const cancelControls = useRef<View>(null);
  useImperativeHandle(ref, () => ({ clearAndUnfocus: () => field.current?.clearAndUnfocus() }), []);

  const leave = (event?: BlurEvent) => {
    if (!isMovingInto(cancelControls.current, event)) onSearchBlur?.();
  };

  return (
    <View style={[styles.bar, { height: BAR_HEIGHT + top, paddingTop: top }, containerStyle]}>
      <View style={styles.lens}>
        <Icon icon="lens" tintColor={color} />
      </View>
      <View style={styles.field}>
        <SearchTextField
          ref={field}
          placeHolder={placeHolder}
          color={color}
          placeHolderColor="grey-light"
          editable={hasInternet}
          onSubmitEditing={onSearchSubmitEditing}
          onFocus={onSearchFocus}
          onBlur={leave}
        />
        {!hasInternet && (
          <Touchable
            accessibilityLabel={placeHolder}
            onPress={callActionCheckingInternet()}
            hitSlop={null}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      {showCancelButton && (
        <View ref={cancelControls} style={styles.cancelControls} {...keepFocusInField}>
          <IconButton
            icon="circle-cross"
            accessibilityLabel={t('accessibility_clear_search') ?? ''}
            size={16}
            color={isIOS ? 'grey-light' : 'onPrimary'}
            hitSlop={SLOP}
            onPress={onCancelPress}
            onBlur={leave}
          />
          <Button
            text={cancelButtonText}
            type="text"
            color={color}
            backgroundColor={backgroundColor}
            onPress={onCancelPress}
            onBlur={leave}
            style={styles.cancel}
          />
        </View>
      )}
    </View>
  );
};

/**
 * Reporting a blur makes the parent unmount the cancel controls, which must not happen while the focus is moving to
 * them.
 */
const isMovingInto = (view: View | null, event?: BlurEvent) => {
  // Only browsers report which element receives the focus.
  const { relatedTarget } = (event?.nativeEvent ?? {}) as { relatedTarget?: Node | null };
  return !!relatedTarget && !!(view as Node | null)?.contains(relatedTarget);
};

/** A mouse press on the controls must not blur the field either. */
const keepFocusInField = { onMouseDown: (event: Event) => event.preventDefault() };

const SLOP = { top: 15, right: 15, bottom: 15, left: 15 };

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderColor: 'rgba(0, 0, 0, 0.25)',
    backgroundColor: nativeColor(backgroundColor),
  },
  lens: { height: 40, justifyContent: 'center', marginHorizontal: actionsMargin },
  field: { flex: 1, paddingLeft: isIOS ? 7 : 0 },
  cancelControls: { flexDirection: 'row', alignItems: 'center', marginLeft: 8 },
  cancel: { marginHorizontal: 8 },
});
