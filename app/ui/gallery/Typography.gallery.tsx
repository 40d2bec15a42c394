import { type TypographyVariant, typographyVariants } from '@/core/theme/typographyVariants';

import { LocalizedTypography } from '../text/LocalizedTypography';
import { TextLink } from '../text/TextLink';
import { Typography } from '../text/Typography';
import type { GalleryPage } from './GalleryPage';

const LONG = 'Des lieux et des événements près de vous, sur une carte et en listes : le guide de la ville. ';

const variants = Object.keys(typographyVariants) as TypographyVariant[];

export const gallery: GalleryPage = {
  title: 'Text',
  states: [
    {
      name: 'Variants',
      render: () =>
        variants.map((variant) => (
          <Typography key={variant} variant={variant}>
            {variant} 0123456789
          </Typography>
        )),
    },
    {
      name: 'Localised',
      render: () => <LocalizedTypography locKey="unauthenticated_popup_title" variant="headline" />,
    },
    { name: 'Disabled', render: () => <Typography disabled>{LONG}</Typography> },
    {
      name: 'One line at most',
      render: () => (
        <Typography align="center" numberOfLines={1}>
          {LONG}
        </Typography>
      ),
    },
    { name: 'Two lines at most', render: () => <Typography numberOfLines={2}>{LONG + LONG}</Typography> },
    {
      name: 'Pressable',
      render: () => (
        <Typography color="links" onPress={() => undefined}>
          Voir plus
        </Typography>
      ),
    },
    {
      name: 'With a link',
      render: () => (
        <Typography>
          {LONG}
          <TextLink onPress={() => undefined}>En savoir plus</TextLink>
        </Typography>
      ),
    },
  ],
};
