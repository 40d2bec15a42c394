import type { Filter } from '@/catalogue/filters/Filter';

/** A widget reads its filter's selection from the store and writes every change to it at once. */
export type FilterWidgetProps = { filter: Filter; onChange: () => void };
