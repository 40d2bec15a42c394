/** The slides beside the active one look like this. A positive `shift` lowers them by that many points. */
export type SideSlides = { opacity?: number; scale?: number; shift?: number };
