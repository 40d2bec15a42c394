import { accounts } from '@/accounts/state';
import { catalogue } from '@/catalogue/state';
import { core } from '@/core/state';
import { fanWall } from '@/fan_wall/state';
import { home } from '@/home/state';
import { itemDetail } from '@/item_detail/state';
import { localisation } from '@/localisation/state';
import { notifications } from '@/notifications/state';
import { pairvo } from '@/pairvo/state';
import { proItems } from '@/pro_items/state';
import { profiles } from '@/profiles/state';
import { pronostics } from '@/pronostics/state';
import { screen } from '@/screen/state';

import { frame } from './state';

/** The root reducer, the action creators, the persisted keys and the loader's rule all derive from this list. */
export const features = [
  core,
  localisation,
  screen,
  catalogue,
  notifications,
  accounts,
  fanWall,
  pronostics,
  itemDetail,
  home,
  pairvo,
  profiles,
  proItems,
  frame,
] as const;
