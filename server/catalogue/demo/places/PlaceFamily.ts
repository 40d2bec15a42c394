import type { Point } from '../../../demo/geography/quarters';
import type { Random } from '../../../demo/Random';
import type { Texts } from '../../../demo/texts';
import type { SceneName } from '../../../images/scenes';
import type { Section } from '../attributes';
import type { HoursName } from '../hours';
import type { Cuisine } from './cuisines';

export type Budget = 'low' | 'medium' | 'high';

/** Some places are there to be out of the ordinary. */
export type Spot = {
  name: string;
  at?: Point;
  hours?: HoursName | null;
  /** How many pictures it has. */
  imageCount?: number;
  isUnrated?: true;
  isFrenchOnly?: true;
  isTop10?: true;
  ownedBy?: string;
  /** What it is known for, when its name promises something of its own. */
  special?: Texts;
  cuisine?: Cuisine;
};

export type PlaceKind = {
  category: string;
  /** For most a name is enough. */
  spots: (string | Spot)[];
  /** Where it may lie; anywhere when left out. */
  quarters?: string[];
  /** Moored, and not in any other street. */
  isOnQuay?: true;
  hours: HoursName[];
  tags: string[];
  budgets?: Budget[];
  cuisine?: Cuisine;
  scenes: SceneName[];
  /** First sentence. "{special}" takes one of the specialities. */
  leads: Texts[];
  specials: Texts[];
  /** Second and third sentence, where those of the family would not be true. */
  details?: Texts[];
  endings?: Texts[];
};

/** What the sections of one place depend on. */
export type PlaceFacts = {
  id: number;
  slug: string;
  category: string;
  random: Random;
  budget?: Budget;
  cuisine?: Cuisine;
};

export type PlaceFamily = {
  kinds: PlaceKind[];
  details: Texts[];
  endings: Texts[];
  sections: (place: PlaceFacts) => Section[];
};
