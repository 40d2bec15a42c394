/** The language that the device is set to, as "en" or "fr", without its region. */
export declare const getDeviceLocale: () => string;
