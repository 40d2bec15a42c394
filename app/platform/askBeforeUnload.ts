/**
 * Lets the browser ask whether to close or reload the page, as long as `isNeeded` holds. Returns the function that ends
 * this. A phone lets no app ask that.
 */
export declare const askBeforeUnload: (isNeeded: () => boolean) => () => void;
