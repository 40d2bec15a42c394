import type { CreateSliceStorage } from './SliceStorage';

type SecretPart<Slice, Open, Secret> = {
  /** A null secret removes the stored one. */
  split(slice: Slice): { open: Open; secret: Secret | null };
  /** The two parts may come from different writes, because storage can fail between them. */
  join(open: Open, secret: Secret | null): Slice;
};

/** Splits a slice between ordinary storage and the device's secret store. */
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
