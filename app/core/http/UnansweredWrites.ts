export type Write = { method: string; url: string; content: string | undefined };

type Unanswered = Write & { key: string; since: number };

/** After this time, the same content is more likely meant as something new. */
const REPEAT_TIME = 10 * 60_000;

const pathOf = ({ url }: Write) => url.replace(/\?.*/, '').replace(/\/*$/, '/');
const parentOf = (write: Write) => pathOf(write).replace(/[^/]*\/$/, '');

const isSame = (a: Write, b: Write) => a.method === b.method && a.url === b.url && a.content === b.content;

/** One may undo the other: they change the same resource, or are two verbs of one, such as check-in and check-out. */
const areRelated = (a: Write, b: Write) =>
  pathOf(a).startsWith(pathOf(b)) ||
  pathOf(b).startsWith(pathOf(a)) ||
  (a.method === b.method && parentOf(a) === parentOf(b));

/**
 * Remembers the writes that got no verdict, and which the server may have handled all the same. When the person sends one
 * again, it gets the same key. A key that is reused for a new write would lose it, so a key is forgotten as soon as a
 * related write has been answered.
 */
export class UnansweredWrites {
  private writes: Unanswered[] = [];

  keyOf(write: Write): string | undefined {
    const isRecent = ({ since }: Unanswered) => Date.now() - since < REPEAT_TIME;
    return this.writes.find((known) => isSame(known, write) && isRecent(known))?.key;
  }

  add(write: Write, key: string | undefined) {
    this.writes = this.writes.filter((known) => !isSame(known, write));
    if (key && write.content !== undefined) this.writes.push({ ...write, key, since: Date.now() });
  }

  settle(write: Write) {
    // A deletion can't be undone, so only its own answer settles it.
    this.writes = this.writes.filter((known) =>
      known.method === 'DELETE' ? !isSame(known, write) : !areRelated(known, write),
    );
  }

  clear() {
    this.writes = [];
  }
}
