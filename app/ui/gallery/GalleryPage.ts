import type { ComponentType } from 'react';

/** A page shows one family of components in each of their states. */
export type GalleryPage = {
  title: string;
  /** `render` is mounted as a component, so it may use hooks. */
  states: { name: string; render: ComponentType }[];
};
