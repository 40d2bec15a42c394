/** This matches runs of characters that need no quoting, joined by single dots. */
const PLAIN_LOCAL_PART = String.raw`[^\s"<>()[\]\\.,;:@]+(?:\.[^\s"<>()[\]\\.,;:@]+)*`;
const IP_DOMAIN = String.raw`\[\d{1,3}(?:\.\d{1,3}){3}\]`;
const NAME_DOMAIN = String.raw`(?:[a-z\d-]+\.)+[a-z]{2,}`;
const HOST_LABEL = String.raw`(?:[a-z\d]+|[a-z\d][a-z\d-]+[a-z\d])`;

const EMAIL = new RegExp(`^(?:${PLAIN_LOCAL_PART}|"[^]+")@(?:${IP_DOMAIN}|${NAME_DOMAIN})$`, 'i');
const PHONE_NUMBER = /^\+*\(?\d{1,4}\)?[\d\s./-]*$/;
const MAP_LOCATION = /^-?\d{1,3}(?:\.\d{1,10})?$/;
const URL_WITHIN = new RegExp(String.raw`(?:https?://(?:www\.|(?!www))|www\.)${HOST_LABEL}\.\S{2,}`, 'i');

const formatTest = (format: RegExp) => (value: unknown) => Boolean(value) && format.test(String(value));

export const isEmail = formatTest(EMAIL);
export const isPhoneNumber = formatTest(PHONE_NUMBER);
/** Accepts one coordinate in decimal degrees. */
export const isMapLocation = formatTest(MAP_LOCATION);
/** This is also true for a sentence that merely contains a URL. */
export const isURL = formatTest(URL_WITHIN);
