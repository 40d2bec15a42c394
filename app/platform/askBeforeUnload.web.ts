let isOpeningApplication = false;

export const askBeforeUnload = (isNeeded: () => boolean) => {
  const ask = (event: Event) => {
    if (isNeeded() && !isOpeningApplication) event.preventDefault();
  };
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
};

/** Browsers announce an unload for a link such as `mailto:`, too, although the page stays. */
export const openApplication = (url: string) => {
  isOpeningApplication = true;
  window.location.assign(url);
  isOpeningApplication = false;
};
