import type { Point } from '../../../demo/geography/quarters';
import type { Random } from '../../../demo/Random';
import type { Texts } from '../../../demo/texts';
import type { SceneName } from '../../../images/scenes';
import type { Section } from '../attributes';
import type { HoursName } from '../hours';
import type { Cuisine } from './cuisines';

export type Budget = 'low' | 'medium' | 'high';

/** These overrides turn a place into an edge case. */
export type Spot = {
  name: string;
  at?: Point;
  hours?: HoursName | null;
  /** This is the number of images. */
  imageCount?: number;
  isUnrated?: true;
  isFrenchOnly?: true;
  isTop10?: true;
  ownedBy?: string;
  /** It overrides the speciality when the name implies one. */
  special?: Texts;
  cuisine?: Cuisine;
  covers?: SceneName[];
};

export type PlaceKind = {
  category: string;
  /** Most places need only a name. */
  spots: (string | Spot)[];
  /** Without it, a place can be in any quarter. */
  quarters?: string[];
  /** A barge must be on a quay. */
  isOnQuay?: true;
  hours: HoursName[];
  tags: string[];
  budgets?: Budget[];
  cuisine?: Cuisine;
  /** These scenes show the subject, the best first. */
  covers: SceneName[];
  /** These scenes appear only in the gallery. */
  surroundings?: SceneName[];
  /** These are first sentences. "{special}" is replaced by one of the specialities. */
  leads: Texts[];
  specials: Texts[];
  /** These replace the family's second and third sentences where those would not fit. */
  details?: Texts[];
  endings?: Texts[];
};

/** A place's sections are built from these values. */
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
