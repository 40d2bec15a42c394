const scriptsOf = (page: Document) =>
  Array.from(page.querySelectorAll('script[src]'), (script) => script.getAttribute('src'));

/**
 * Reloads the page if the server has a newer build. A deployment removes the chunks that the running build refers to,
 * so no retry could load them. On a phone all code is installed with the app, and this does nothing.
 */
export const reloadIfOutdated = async () => {
  if (typeof document === 'undefined') return;
  try {
    const response = await fetch('/', { cache: 'no-store' });
    if (!response.ok) return;
    const deployed = scriptsOf(new DOMParser().parseFromString(await response.text(), 'text/html'));
    const running = scriptsOf(document);
    if (deployed.some((script) => !running.includes(script))) window.location.reload();
  } catch {
    // The server is unreachable, so a reload would replace the app with the browser's error page.
  }
};
