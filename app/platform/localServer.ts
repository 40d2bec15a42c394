/** This is the URL of the local server, with a trailing slash. */
export declare const localServerURL: string;
