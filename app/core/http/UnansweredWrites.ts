import { otherTabs } from '@/platform/otherTabs';

export type Write = { method: string; url: string; content: string | undefined };

type Unanswered = Write & { key: string; since: number };

/** After this time, the same content is more likely meant as something new. */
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
 * again, it gets the same key. A key that is reused for a new write would lose it, so a key is forgotten as soon as a
 * write that may have undone it has been answered.
 */
export class UnansweredWrites {
  private writes: Unanswered[] = [];
  private tellOtherTabs?: (answered: Write) => void;

  /** Another browser tab may undo what this one has sent. */
  followOtherTabs() {
    this.tellOtherTabs = otherTabs.join<Write>('answered-writes', (answered) => this.forgetUndone(answered));
  }

  keyOf(write: Write): string | undefined {
    const isRecent = ({ since }: Unanswered) => Date.now() - since < REPEAT_TIME;
    return this.writes.find((known) => isSame(known, write) && isRecent(known))?.key;
  }

  add(write: Write, key: string | undefined) {
    this.writes = this.writes.filter((known) => !isSame(known, write));
    if (key && write.content !== undefined) this.writes.push({ ...write, key, since: Date.now() });
  }

  settle(write: Write) {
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
