import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

import { current } from '@/core/theme/currentTheme';
import { smallScreenTheme } from '@/core/theme/themes';

import { galleryQuery } from './galleryQuery';

// Modules read the theme when they load, so it must be replaced before any component is required.
if (galleryQuery.theme === 'small') Object.assign(current, smallScreenTheme);

// The menu stands beside a page, so it needs more than the phone's column.
if (!galleryQuery.page) Object.assign(document.body.style, { width: 'auto', maxWidth: 'none' });

const { ComponentGallery } = require('./ComponentGallery') as { ComponentGallery: ComponentType };

registerRootComponent(ComponentGallery);
