/** Headers whose value is undefined are not sent. */
export type HeaderValues = Record<string, string | undefined>;

/** Holds the default headers that a client sends with every request. */
export class ApiHeaders {
  readonly headers: HeaderValues = {
    Accept: 'application/json',
    'Content-Type': 'application/json',
    'X-Requested-With': 'XMLHttpRequest',
    'Accept-Language': 'en',
  };

  /** Maps a lower-case header name to the spelling that is sent. */
  private readonly customKeys: Record<string, string> = {
    'content-type': 'Content-Type',
    accept: 'Accept',
    'x-requested-with': 'X-Requested-With',
    'accept-language': 'Accept-Language',
    authorization: 'Authorization',
  };

  private __normalizedName(name: string) {
    return (this.customKeys[name.toLowerCase()] ??= name);
  }

  get(name: string) {
    return this.headers[this.__normalizedName(name)];
  }

  set(name: string, value: string | undefined) {
    this.headers[this.__normalizedName(name)] = value;
  }

  toDictionary() {
    return this.headers;
  }

  get accept() {
    return this.headers['Accept'];
  }

  set accept(value) {
    this.headers['Accept'] = value;
  }

  get authorization() {
    return this.headers['Authorization'];
  }

  set authorization(value) {
    this.headers['Authorization'] = value;
  }

  get contentType() {
    return this.headers['Content-Type'];
  }

  set contentType(value) {
    this.headers['Content-Type'] = value;
  }

  get language() {
    return this.headers['Accept-Language'];
  }

  set language(value) {
    this.headers['Accept-Language'] = value;
  }
}
