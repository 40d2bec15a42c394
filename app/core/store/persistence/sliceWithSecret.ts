import type { CreateSliceStorage } from './SliceStorage';

type SecretPart<Slice, Open, Secret> = {
  /** A null secret is none. */
  split(slice: Slice): { open: Open; secret: Secret | null };
  /** The two may stem from different writes: the device can fail between them. */
  join(open: Open, secret: Secret | null): Slice;
};

/** Keeps one part of a slice where anybody may find it, and the other in the device's secret store. */
export const sliceWithSecret =
  <Slice, Open, Secret>({ split, join }: SecretPart<Slice, Open, Secret>): CreateSliceStorage<Slice> =>
  (name, { secretStore }, encoding) => {
    let storedText: string | null = null;
    let text: string | null = null;

    return {
      async read(openText) {
        const open = encoding.fromText<Open>(openText);
        text = storedText = await secretStore.getItem(name);
        const secret = text === null ? null : encoding.fromText<Secret>(text);
        return open === undefined ? undefined : join(open, secret ?? null);
      },
      change(slice) {
        const { open, secret } = split(slice);
        text = secret === null ? null : encoding.toText(secret);
        return encoding.toText(open);
      },
      async write() {
        const next = text;
        if (next === storedText) return;
        await (next === null ? secretStore.removeItem(name) : secretStore.setItem(name, next));
        storedText = next;
      },
    };
  };
