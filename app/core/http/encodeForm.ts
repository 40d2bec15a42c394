export const FORM_HEADERS = { 'Content-Type': 'application/x-www-form-urlencoded' };

/** Builds the body that goes with `FORM_HEADERS`. */
export const encodeForm = (fields: Record<string, number | string>) =>
  Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
