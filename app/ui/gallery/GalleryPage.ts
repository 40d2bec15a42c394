import type { ComponentType } from 'react';

/** One family of components, each drawn in the states that it can be in. */
export type GalleryPage = {
  title: string;
  /** `render` is drawn as a component: it may use hooks. */
  states: { name: string; render: ComponentType }[];
};
