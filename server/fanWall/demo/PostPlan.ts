/** People are named by their first name. A deleted account has an empty one. */
export type PostPlan = {
  by: string;
  hoursAgo: number;
  text?: string;
  /** Each image shows one of the server's scenes. */
  scenes?: string[];
  likes?: number;
  isEdited?: boolean;
  /** Comments are listed oldest first. */
  comments?: [by: string, text: string][];
  /** The author hasn't seen the comments and the last like yet. */
  hasUpdates?: boolean;
};
