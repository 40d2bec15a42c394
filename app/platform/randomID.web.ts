/** `crypto.randomUUID` is unavailable over plain HTTP. */
export const randomID = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );
