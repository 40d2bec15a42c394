type SharedContent = {
  title: string;
  subject: string;
  /** The message already contains the link. */
  message: string;
  /** A browser without a share sheet copies this instead. */
  link: string;
  /** The image is left out when it can't be downloaded. */
  imageURL?: string | null;
};

/** "closed" covers a sheet that was dismissed too, since not every system tells the two apart. */
export type ShareOutcome = 'closed' | 'linkCopied';

export type OpenShareSheet = (content: SharedContent) => Promise<ShareOutcome>;

export declare const openShareSheet: OpenShareSheet;
