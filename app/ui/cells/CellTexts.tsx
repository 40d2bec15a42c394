/*
 * Stacks a row's text lines from overline to meta and leaves out those without content. The title
 * adapts to its neighbours: alone it is large and may wrap, otherwise it shrinks to one line.
 */
import { StyleSheet, View } from 'react-native';

import type { TypographyVariant } from '@/core/theme/typographyVariants';

import { Typography } from '../text/Typography';
import type { CellDataPropType } from './CellDataPropType';
import { StatusBadge } from './StatusBadge';

type Props = Pick<CellDataPropType, 'overline' | 'title' | 'notificationIcon' | 'status' | 'meta'> & {
  /** This variant only applies when the title is the cell's only line. */
  titleVariant: TypographyVariant;
  /**
   * This is narrower than the model's type, so the parent must reduce an array to one string
   * first.
   */
  description?: string | null;
  descriptionLines: number;
};

/**
 * The title line also appears without a title when there is an icon or a status to show.
 */
export const CellTexts = ({
  overline,
  title,
  titleVariant,
  notificationIcon,
  status,
  description,
  descriptionLines,
  meta,
}: Props) => {
  // The icon and the status don't count, because they share the title's line. A title with a
  // status keeps `titleVariant`, and adding a meta text makes it a subhead.
  const isAlone = !overline && !description && !meta;
  return (
    <View style={styles.texts}>
      {overline && (
        <Typography variant="overline" numberOfLines={1}>
          {overline}
        </Typography>
      )}
      {(title || notificationIcon || status) && (
        <View style={styles.titleLine}>
          {title && (
            <Typography
              variant={isAlone ? titleVariant : 'subhead'}
              numberOfLines={isAlone ? 2 : 1}
              style={styles.title}
            >
              {title}
            </Typography>
          )}
          {notificationIcon}
          {status && <StatusBadge status={status} />}
        </View>
      )}
      {description && (
        <Typography variant="caption" numberOfLines={descriptionLines}>
          {description}
        </Typography>
      )}
      {meta && (
        <Typography variant="overline" color="brand" numberOfLines={1} style={styles.meta}>
          {meta}
        </Typography>
      )}
    </View>
  );
};

/**
 * `title` may shrink, so a long one gives way to the icon and badge instead of pushing them out.
 */
const styles = StyleSheet.create({
  texts: { flex: 1 },
  titleLine: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  title: { flexShrink: 1 },
  /** With the variant's own spacing, a date and its time don't fit on a narrow phone. */
  meta: { letterSpacing: 0.2 },
});
