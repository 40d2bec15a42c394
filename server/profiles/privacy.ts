import type { Account, AccountSettings, Privacy } from '../accounts/Account';
import { signedInUser } from '../accounts/viewer';
import type { Context } from '../http/Context';
import { areMatched } from '../pairvo/matches';

type ContentSetting = {
  [Key in keyof AccountSettings]: AccountSettings[Key] extends Privacy ? Key : never;
}[keyof AccountSettings];

/** Says whether the caller may see one kind of the owner's content. A list that they may not see is sent empty. */
export const maySee = (c: Context, owner: Account, setting: ContentSetting): boolean => {
  const viewer = signedInUser(c);
  const privacy = owner.settings[setting];
  if (viewer.id === owner.id || privacy === 'public') return true;
  return privacy === 'Only Matched Users' && areMatched(c.var.world, viewer.id, owner.id);
};
