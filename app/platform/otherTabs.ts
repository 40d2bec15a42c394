/** A browser can run the app in several tabs that share one storage. A phone runs it only once. */
export type OtherTabs = {
  /** Runs the task once no other tab runs one under the same name. */
  exclusively<Result>(name: string, task: () => Promise<Result>): Promise<Result>;
  /** Joins a channel, and returns a function that posts to its listeners in the other tabs. */
  join<Message>(channel: string, onMessage: (message: Message) => void): (message: Message) => void;
};

export declare const otherTabs: OtherTabs;
