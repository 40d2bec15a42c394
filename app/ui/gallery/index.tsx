import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

import { current } from '@/core/theme/currentTheme';
import { smallScreenTheme } from '@/core/theme/themes';

import { galleryQuery } from './galleryQuery';

// The theme is chosen when its module loads. Here, and only here, another can take its place.
if (galleryQuery.theme === 'small') Object.assign(current, smallScreenTheme);

const { ComponentGallery } = require('./ComponentGallery') as { ComponentGallery: ComponentType };

registerRootComponent(ComponentGallery);
