import { parseOptionalDate, parseText } from '@/core/serialization/serializationHelpers';

/** An entry is a post or a comment. These are the fields that they share. */
export type ServerEntry = {
  id: string;
  body?: unknown;
  created_at?: string | null;
  updated_at?: string | null;
  likes_quantity?: number;
  user_has_liked?: boolean;
};

export type EntryRecord = ReturnType<typeof parseEntry> & {
  /** The count includes the user's like. Without this field, that is what `user_has_liked` says. */
  own_like_counted?: boolean;
};

export const parseEntry = (entry: ServerEntry) => ({
  id: entry.id,
  body: parseText(entry.body),
  created_at: parseOptionalDate(entry.created_at),
  updated_at: parseOptionalDate(entry.updated_at),
  likes_quantity: Number(entry.likes_quantity) || 0,
  user_has_liked: Boolean(entry.user_has_liked),
});

export const hasID = <Json extends { id: unknown }>(json: Json | null): json is Json => json?.id != null;
