import type { Category } from '@/catalogue/categories/Category';

import { CardFrame } from './CardFrame';

type Props = { category: Category; isActive: boolean; onPress?: (categoryID: number) => void };

/** The server's image record is stored as it came. */
const urlOf = (image: unknown) =>
  image instanceof Object && 'url' in image && typeof image.url === 'string' ? image.url : undefined;

/** The card has no texts of its own, because its image carries the title. */
export const Top10CategoryCard = ({ category, isActive, onPress }: Props) => (
  <CardFrame
    variant="large"
    imageURL={urlOf(category.coverImage)}
    placeholder={category.name ?? undefined}
    accessibilityLabel={[category.parent?.name, category.name].filter(Boolean).join(', ')}
    isActive={isActive}
    onPress={() => onPress?.(category.id)}
  />
);
