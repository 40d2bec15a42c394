import { otherTabs } from '@/platform/otherTabs';

import type { OpenForm } from './OpenForm';

export type Write = { method: string; url: string; content: string | undefined };

type Unanswered = Write & { key: string; since: number };

/** After this time, what was written in no form is more likely meant as something new. */
const REPEAT_TIME = 10 * 60_000;

const pathOf = ({ url }: Write) => url.replace(/\?.*/, '').replace(/\/*$/, '/');
const parentOf = (write: Write) => pathOf(write).replace(/[^/]*\/$/, '');

const isSame = (a: Write, b: Write) => a.method === b.method && a.url === b.url && a.content === b.content;

/**
 * A write may undo an earlier one when it changes the same resource, edits or deletes the record that the earlier one has
 * created, or is another verb of its resource, such as a check-out after a check-in. Likes and comments undo nothing.
 */
const mayUndo = (write: Write, earlier: Write) =>
  pathOf(write) === pathOf(earlier) ||
  parentOf(write) === pathOf(earlier) ||
  (write.method === earlier.method && parentOf(write) === parentOf(earlier));

/**
 * Remembers the writes that got no verdict, and which the server may have handled all the same. When the person sends one
 * again, it gets the same key. A key that is reused for a new write would lose it. So a form's attempt is a repeat only in
 * the same form, as long as it is unchanged. Without a form only the content tells, and its key is forgotten after a
 * write that may have undone it, also when nobody knows whether that one has arrived.
 */
export class UnansweredWrites {
  private readonly ofForms = new WeakMap<OpenForm, Unanswered>();
  private writes: Unanswered[] = [];
  private tellOtherTabs?: (answered: Write) => void;

  /** Another browser tab may undo what this one has sent. */
  followOtherTabs() {
    this.tellOtherTabs = otherTabs.join<Write>('answered-writes', (answered) => this.forgetUndone(answered));
  }

  keyOf(write: Write, form?: OpenForm): string | undefined {
    if (form) {
      const known = this.ofForms.get(form);
      return known && isSame(known, write) ? known.key : undefined;
    }
    const isRecent = ({ since }: Unanswered) => Date.now() - since < REPEAT_TIME;
    return this.writes.find((known) => isSame(known, write) && isRecent(known))?.key;
  }

  add(write: Write, key: string | undefined, form?: OpenForm) {
    this.forgetUndone(write);
    if (!key || write.content === undefined) return;
    const unanswered = { ...write, key, since: Date.now() };
    if (form) this.ofForms.set(form, unanswered);
    else this.writes.push(unanswered);
  }

  settle(write: Write, form?: OpenForm) {
    if (form) this.ofForms.delete(form);
    this.forgetUndone(write);
    // What a tab has written, such as a password, is none of the others' business.
    this.tellOtherTabs?.({ ...write, content: undefined });
  }

  clear() {
    this.writes = [];
  }

  private forgetUndone(write: Write) {
    // A deletion can't be undone, so only its own answer settles it.
    this.writes = this.writes.filter((known) =>
      known.method === 'DELETE' ? !isSame(known, write) : !mayUndo(write, known),
    );
  }
}
