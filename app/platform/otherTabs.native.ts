import type { OtherTabs } from './otherTabs';

export const otherTabs: OtherTabs = {
  exclusively: (_name, task) => task(),
  join: () => () => undefined,
};
