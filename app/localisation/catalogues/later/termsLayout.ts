type Phone = { system: string; store: string };

/** Where the text names the phone's system and its shop, each phone reads about its own. */
export const forEachPhone = (appStore: string) => (html: (phone: Phone) => string) => ({
  android: html({ system: 'Android', store: 'Google Play' }),
  ios: html({ system: 'iOS', store: appStore }),
});

export const article = (heading: string, ...paragraphs: string[]) =>
  `<p><b><u>${heading}</u></b></p>${paragraphs.map((text) => `<p>${text}</p>`).join('')}`;
