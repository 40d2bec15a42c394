import type { User } from '@/core/user/User';

export type ValueAlignment = 'left' | 'right' | 'center';

/** What every view of an attribute's value gets. Each reads only what it needs. */
export type ValueViewProps<Value> = {
  value: Value;
  align?: ValueAlignment;
  currentUser?: User | null;
  /** The place or the event that the attribute belongs to. */
  item?: object | null;
  currentLocale?: string | null;
};
