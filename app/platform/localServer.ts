/** Where the local server answers while developing, with "/" at the end. */
export declare const localServerURL: string;
