import type { ReactElement } from 'react';

export type WebPageProps = {
  url: string;
  /** Names the page for those who have it read to them. */
  title: string;
  onLoad: () => void;
  /**
   * Somebody follows a link that wants a window of its own, or leads to no page, as a telephone number. Browsers
   * see to that themselves.
   */
  onExternalLink: (url: string) => void;
};

/** A page of the web inside the app, which it can neither read nor change. */
export declare const WebPage: (props: WebPageProps) => ReactElement;
