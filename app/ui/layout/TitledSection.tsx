/*
 * Lays out a heading row above arbitrary content, with an optional text and icon at the right end
 * of the row. Both of these controls call the same handler and report the same expanded state. The
 * section doesn't hide its children itself: a caller that collapses it has to change the children
 * along with `isExpanded`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { itemInformationHorizontalMargin } from '@/core/edition/layoutConstants';
import { capitalize } from '@/core/texts/textHelpers';
import type { TypographyVariant } from '@/core/theme/typographyVariants';

import type { IconProps } from '../icons/Icon';
import { IconButton } from '../icons/IconButton';
import { Typography } from '../text/Typography';

type Props = {
  title: string;
  children: ReactNode;
  titleVariant?: TypographyVariant;
  /**
   * Unless this is set, neither the text nor the icon below is rendered, even if they are passed.
   */
  hasRightButton?: boolean;
  /**
   * This is also the icon's accessibility label. When it is missing or empty, the section's title
   * is used for that instead.
   */
  rightButtonText?: string;
  rightButtonTextVariant?: TypographyVariant;
  rightButtonIcon?: IconProps['icon'];
  onRightButtonPress?: () => void;
  /** This tells screen readers the state of a right button that expands and collapses the section. */
  isExpanded?: boolean;
  /** This style replaces the default vertical margins. */
  style?: StyleProp<ViewStyle>;
};

export const TitledSection = ({
  title,
  children,
  titleVariant = 'headline',
  hasRightButton = false,
  rightButtonText,
  rightButtonTextVariant = 'caption',
  rightButtonIcon,
  onRightButtonPress = () => undefined,
  isExpanded,
  style = styles.section,
}: Props) => (
  <View style={style}>
    <View style={styles.header}>
      <Typography variant={titleVariant} role="heading" adjustsFontSizeToFit style={styles.title}>
        {capitalize(title)}
      </Typography>
      {hasRightButton && (
        <View style={styles.rightButton}>
          {rightButtonText && (
            <Typography
              variant={rightButtonTextVariant}
              color="brand"
              align="right"
              aria-expanded={isExpanded}
              onPress={onRightButtonPress}
            >
              {rightButtonText}
            </Typography>
          )}
          {rightButtonIcon && (
            <IconButton
              icon={rightButtonIcon}
              accessibilityLabel={rightButtonText || title}
              aria-expanded={isExpanded}
              size={20}
              color="primary"
              onPress={onRightButtonPress}
            />
          )}
        </View>
      )}
    </View>
    {children}
  </View>
);

/**
 * `section` is only the default value of `style`, so a caller who passes a style without margins
 * gets none. The title's `flex` lets it take the width that the right button leaves, which keeps
 * the button at the far end of the row.
 */
const styles = StyleSheet.create({
  section: { marginVertical: 10 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: itemInformationHorizontalMargin,
    marginBottom: 4,
  },
  title: { flex: 1 },
  rightButton: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
