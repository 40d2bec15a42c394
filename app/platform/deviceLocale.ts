/** Returns the device's language without its region, such as "en" or "fr". */
export declare const getDeviceLocale: () => string;
