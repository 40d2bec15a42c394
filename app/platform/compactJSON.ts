/** Returns equivalent JSON in the form that the device's storage reads fastest. A phone's storage takes it as it is. */
export const compactJSON = (json: string) => json;
