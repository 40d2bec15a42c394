import { type Ref, useImperativeHandle, useRef } from 'react';
import { type BlurEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { isIOS, statusBarHeight } from '@/core/edition/layoutConstants';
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
  /** Usually while the field has the focus: the owner hears of that. */
  showCancelButton?: boolean;
  cancelButtonText?: string;
  onSearchSubmitEditing?: (text: string) => void;
  onSearchFocus?: () => void;
  onSearchBlur?: () => void;
  /** Nothing is cleared before the owner does it. */
  onCancelPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  hasInternet: boolean;
  /** Makes a press handler that runs the action, or says that there is no connection. */
  callActionCheckingInternet: (action?: () => void) => () => void;
};

const { color, backgroundColor, actionsMargin } = navigationBarTheme;

/** The head of a list that can be searched. Without a connection nothing can be typed. */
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
  const field = useRef<SearchTextFieldHandle>(null);
  const cancelControls = useRef<View>(null);
  useImperativeHandle(ref, () => ({ clearAndUnfocus: () => field.current?.clearAndUnfocus() }), []);

  const leave = (event?: BlurEvent) => {
    if (!isMovingInto(cancelControls.current, event)) onSearchBlur?.();
  };

  return (
    <View style={[styles.bar, containerStyle]}>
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

/** The controls are gone as soon as the owner hears that the focus left: too soon for who is on the way to them. */
const isMovingInto = (view: View | null, event?: BlurEvent) => {
  // Only browsers tell where the focus goes.
  const { relatedTarget } = (event?.nativeEvent ?? {}) as { relatedTarget?: Node | null };
  return !!relatedTarget && !!(view as Node | null)?.contains(relatedTarget);
};

/** A press of the mouse on the controls must not take the focus, either. */
const keepFocusInField = { onMouseDown: (event: Event) => event.preventDefault() };

const SLOP = { top: 15, right: 15, bottom: 15, left: 15 };

const styles = StyleSheet.create({
  bar: {
    height: 84 + statusBarHeight,
    paddingTop: statusBarHeight,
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
