/*
 * Defines the cell sizes and the measurements that belong to each. The size type derives from the
 * array and the table is keyed by that type, so a size added without settings doesn't compile.
 */
import type { TypographyVariant } from '@/core/theme/typographyVariants';

export const CELL_SIZE_SMALL = 'small';
export const CELL_SIZE_MEDIUM = 'medium';
export const CELL_SIZE_LARGE = 'large';
export const CELL_SIZE_EXTRA_LARGE = 'extra-large';

/**
 * Without `as const`, the element type would widen to string.
 */
export const CELL_SIZES = [
  CELL_SIZE_SMALL,
  CELL_SIZE_MEDIUM,
  CELL_SIZE_LARGE,
  CELL_SIZE_EXTRA_LARGE,
] as const;

export type CellSize = (typeof CELL_SIZES)[number];

type CellSettings = {
  /** Despite the name, this is the row's exact height. */
  cellMinHeight: number;
  trailingIconSize: number;
  /** This variant only applies when the title is the cell's only line. */
  typographyVariant: TypographyVariant;
  descriptionLines: number;
};

/**
 * `cellLayout` derives offsets from these heights: a large row with a separator takes 84 + 1 = 85
 * points, so the third one starts at 170.
 */
export const CELL_SETTINGS_BY_SIZE: Record<CellSize, CellSettings> = {
  small: { cellMinHeight: 48, trailingIconSize: 16, typographyVariant: 'body', descriptionLines: 1 },
  medium: { cellMinHeight: 60, trailingIconSize: 16, typographyVariant: 'body', descriptionLines: 1 },
  large: { cellMinHeight: 84, trailingIconSize: 16, typographyVariant: 'title-2', descriptionLines: 2 },
  'extra-large': {
    cellMinHeight: 108,
    trailingIconSize: 16,
    typographyVariant: 'title-1',
    descriptionLines: 2,
  },
};
