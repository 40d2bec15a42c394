/** Returns an id that nobody can guess. */
export declare const randomID: () => string;
