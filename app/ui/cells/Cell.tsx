/*
 * Lays out one list row from a data record: an image, a block of texts, a trailing icon and a
 * checkbox, each drawn only as the record and props ask. `Cell` picks the measurements for its
 * size and wraps everything in `SwipeableCell`, which receives the ref and the swipe callbacks.
 * Inside it, `Row` decides whether the content can be pressed and what screen readers are told
 * about it, and an optional separator follows below.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { Typography } from '../text/Typography';
import type { CellDataPropType, CellID, SwipeActionPropType } from './CellDataPropType';
import { CellImage } from './CellImage';
import { CELL_SETTINGS_BY_SIZE, CELL_SIZE_SMALL, type CellSize } from './cellSizes';
import { CellTexts } from './CellTexts';
import { CheckMark } from './CheckMark';
import { Separator } from './Separator';
import { SwipeableCell, type SwipeableCellHandle } from './SwipeableCell';

export type CellProps = {
  ref?: Ref<SwipeableCellHandle>;
  data: CellDataPropType;
  size?: CellSize;
  /** The row shows a checkbox, and pressing anywhere on the row toggles it. */
  checkBox?: boolean;
  swipeActions?: readonly SwipeActionPropType[];
  onSwipeStart?: (id: CellID) => void;
  onSwipeRelease?: (id: CellID) => void;
  /** This chooses the feedback that the row gives while pressed. */
  touchableStyle?: 'opacity' | 'highlight';
  separator?: boolean;
};

/** A cell is one row of a list, styled like a row of the phone's settings. */
export const Cell = ({
  ref,
  data,
  size = CELL_SIZE_SMALL,
  checkBox = false,
  swipeActions,
  onSwipeStart,
  onSwipeRelease,
  touchableStyle = 'opacity',
  separator = true,
}: CellProps) => {
  // Destructuring lets the compiler memoise by field, so a new record with equal content does not re-render the row's
  // parts.
  const { id, item, image, onPress, disabled, backgroundColor, checkBoxValue = false, isSelected } = data;
  const { trailingIcon, trailingIconText, trailingIconColor, trailingIconNativeColor } = data;
  const { overline, title, notificationIcon, status, description, meta } = data;
  const { trailingIconSize, typographyVariant, descriptionLines } = CELL_SETTINGS_BY_SIZE[size];
  // A named theme colour takes precedence, and the native colour is used when the name yields
  // none. The icon and the text below it share the result.
  const trailingColor = nativeColor(trailingIconColor) ?? trailingIconNativeColor;

  // `CheckMark` only displays the value, as the press belongs to the whole row. A description
  // given as a list is joined into one string, so `['a', 'b']` reads "a, b". The record's
  // background follows `styles.row` in the array and so replaces the surface colour.
  // `trailingIconText` needs a `trailingIcon`, or it isn't drawn.
  return (
    <SwipeableCell
      ref={ref}
      itemId={id}
      item={item}
      swipeActions={swipeActions}
      onSwipeStart={onSwipeStart}
      onSwipeRelease={onSwipeRelease}
    >
      <Row
        onPress={onPress}
        disabled={disabled}
        role={checkBox ? 'checkbox' : 'radio'}
        isChecked={checkBox ? checkBoxValue : isSelected}
        isHighlighted={touchableStyle === 'highlight'}
        style={[
          styles.row,
          heights[size],
          backgroundColor && { backgroundColor: nativeColor(backgroundColor) },
        ]}
      >
        {image && <CellImage image={image} />}
        <CellTexts
          overline={overline}
          title={title}
          titleVariant={typographyVariant}
          notificationIcon={notificationIcon}
          status={status}
          description={typeof description === 'object' ? description?.join(', ') : description}
          descriptionLines={descriptionLines}
          meta={meta}
        />
        {trailingIcon && (
          <View style={styles.trailing}>
            <Icon icon={trailingIcon} size={trailingIconSize} nativeTintColor={trailingColor} />
            {trailingIconText && (
              <Typography variant="overline" nativeColor={trailingColor}>
                {trailingIconText}
              </Typography>
            )}
          </View>
        )}
        {checkBox && (
          <View style={styles.trailing}>
            <CheckMark isChecked={checkBoxValue} />
          </View>
        )}
      </Row>
      {separator && <Separator style={styles.separator} />}
    </SwipeableCell>
  );
};

/**
 * `Row` gets `onPress` and `disabled` straight from the record, so the caller decides for each row
 * whether it reacts.
 */
type RowProps = Pick<CellDataPropType, 'onPress' | 'disabled'> & {
  /** The role only applies when `isChecked` is defined. */
  role: 'checkbox' | 'radio';
  /** The row is a plain button when this is undefined. */
  isChecked?: boolean;
  /**
   * When true, a press changes the background; otherwise the whole row fades.
   */
  isHighlighted: boolean;
  style: React.ComponentProps<typeof View>['style'];
  children: ReactNode;
};

/**
 * Without `onPress` the row is a plain view, so `disabled`, `role` and `isChecked` have no effect
 * and it isn't announced as a control.
 */
const Row = ({ onPress, disabled = false, role, isChecked, isHighlighted, style, children }: RowProps) => {
  if (!onPress) return <View style={style}>{children}</View>;
  // Highlighting sets `activeOpacity` to 1, because `Touchable` would otherwise also fade the row
  // to 0.2. The underlay shows even on a row with its own background, since `Touchable` applies it
  // after `style`. The check for undefined, not for falsity, keeps the role and state on unchecked
  // rows.
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      hitSlop={null}
      {...(isHighlighted && { activeOpacity: 1, underlayColor: nativeColor('grey-medium') })}
      {...(isChecked !== undefined && {
        role,
        'aria-checked': isChecked,
      })}
      style={style}
    >
      {children}
    </Touchable>
  );
};

/** These styles are registered up front, because inline styles on every row are slow on the web. */
const heights = StyleSheet.create({
  small: { height: CELL_SETTINGS_BY_SIZE.small.cellMinHeight },
  medium: { height: CELL_SETTINGS_BY_SIZE.medium.cellMinHeight },
  large: { height: CELL_SETTINGS_BY_SIZE.large.cellMinHeight },
  'extra-large': { height: CELL_SETTINGS_BY_SIZE['extra-large'].cellMinHeight },
});

/**
 * The separator's margin of 15 equals the row's horizontal padding, so the line starts level with
 * the content; change both together. The surface colour is looked up once, when this module loads,
 * and not on each render.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 15,
    backgroundColor: nativeColor('surface'),
  },
  trailing: { alignItems: 'center', marginLeft: 15 },
  separator: { marginLeft: 15 },
});
