/** A tile says how often the container is halved to get the image's size, and on which sides it has neighbours. */
type Tile = { halvedWidth: 0 | 1 | 2; halvedHeight: 0 | 1; hasRight?: boolean; hasBelow?: boolean };

/** A layout divides a container among up to five images. */
export abstract class ImagesLayout {
  /** When this is false, the first image fills the left half and the others share the right half. */
  abstract readonly isOneContainerLayout: boolean;
  /**
   * Entries are in image order. Subclasses fill this field after the base constructor has run, so
   * that constructor must not read it.
   */
  protected abstract readonly tiles: readonly Tile[];

  constructor(
    readonly containerWidth: number,
    readonly containerHeight: number,
    /** The padding is the gap between two images. */
    readonly imagesPadding: number,
  ) {}

  /**
   * This equals the width of a tile that is halved once, so the first image of a split layout
   * fills its half exactly.
   */
  get subcontainersWidth() {
    return this.halve(this.containerWidth, 1);
  }

  /**
   * An index without a tile is not halved at all and gets the full width.
   */
  widthForImage(index: number) {
    return this.halve(this.containerWidth, this.tiles[index]?.halvedWidth);
  }

  heightForImage(index: number) {
    return this.halve(this.containerHeight, this.tiles[index]?.halvedHeight);
  }

  marginRightForImage(index: number) {
    return this.tiles[index]?.hasRight ? this.imagesPadding : 0;
  }

  marginBottomForImage(index: number) {
    return this.tiles[index]?.hasBelow ? this.imagesPadding : 0;
  }

  /**
   * Each round takes off half of the gap, so that two halves and the gap between them add up to
   * the length again. With a gap of 4, 204 becomes 102 - 2 = 100, and a second round gives 50 - 2
   * = 48.
   */
  private halve(length: number, times = 0): number {
    return times === 0 ? length : this.halve(length / 2 - this.imagesPadding / 2, times - 1);
  }
}

export class OneImageLayout extends ImagesLayout {
  readonly isOneContainerLayout = true;
  protected readonly tiles: Tile[] = [{ halvedWidth: 0, halvedHeight: 0 }];
}

export class TwoImagesLayout extends ImagesLayout {
  readonly isOneContainerLayout = true;
  protected readonly tiles: Tile[] = [
    { halvedWidth: 1, halvedHeight: 0, hasRight: true },
    { halvedWidth: 1, halvedHeight: 0 },
  ];
}

/**
 * The first image has a neighbour on its right but no `hasRight`, because the gap between the two
 * halves is the left subcontainer's margin. Setting it here would add the gap twice.
 */
export class ThreeImagesLayout extends ImagesLayout {
  readonly isOneContainerLayout = false;
  protected readonly tiles: Tile[] = [
    { halvedWidth: 1, halvedHeight: 0 },
    { halvedWidth: 1, halvedHeight: 1, hasBelow: true },
    { halvedWidth: 1, halvedHeight: 1 },
  ];
}

export class FourImagesLayout extends ImagesLayout {
  readonly isOneContainerLayout = true;
  protected readonly tiles: Tile[] = [
    { halvedWidth: 1, halvedHeight: 1, hasRight: true, hasBelow: true },
    { halvedWidth: 1, halvedHeight: 1, hasBelow: true },
    { halvedWidth: 1, halvedHeight: 1, hasRight: true },
    { halvedWidth: 1, halvedHeight: 1 },
  ];
}

/**
 * The last four images form a grid of two by two in the right half, hence the width that is halved
 * twice.
 */
export class FiveImagesLayout extends ImagesLayout {
  readonly isOneContainerLayout = false;
  protected readonly tiles: Tile[] = [
    { halvedWidth: 1, halvedHeight: 0 },
    { halvedWidth: 2, halvedHeight: 1, hasRight: true, hasBelow: true },
    { halvedWidth: 2, halvedHeight: 1, hasBelow: true },
    { halvedWidth: 2, halvedHeight: 1, hasRight: true },
    { halvedWidth: 2, halvedHeight: 1 },
  ];
}

/**
 * The position in this list is the image count minus one, so the order matters.
 */
const layouts = [OneImageLayout, TwoImagesLayout, ThreeImagesLayout, FourImagesLayout, FiveImagesLayout];

export const layoutForImagesCount = (
  count: number,
  containerWidth: number,
  containerHeight: number,
  imagesPadding: number,
): ImagesLayout => {
  // A count of 0 looks up index -1, finds nothing and throws, just as 6 does.
  const Layout = layouts[count - 1];
  if (!Layout) throw new Error('There is no layout for that amount of images');
  return new Layout(containerWidth, containerHeight, imagesPadding);
};
