/** Only a browser window can be too wide for the app, so phones have nothing to do here. */
export {};
