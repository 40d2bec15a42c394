import type { ReactElement } from 'react';

export type WebPageProps = {
  url: string;
  /** Screen readers announce the page by this title. */
  title: string;
  onLoad: () => void;
  /**
   * This is called for a link that opens a new window or isn't a web page, such as a phone number. Browsers handle
   * those links themselves.
   */
  onExternalLink: (url: string) => void;
};

/** Embeds a web page, which can neither read nor change the app. */
export declare const WebPage: (props: WebPageProps) => ReactElement;
