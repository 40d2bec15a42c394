import type { User } from '@/core/user/User';

export type ValueAlignment = 'left' | 'right' | 'center';

/** Every value view gets the same props and reads those that it needs. */
export type ValueViewProps<Value> = {
  value: Value;
  align?: ValueAlignment;
  currentUser?: User | null;
  /** The attribute belongs to this place or event. */
  item?: object | null;
  currentLocale?: string | null;
};
