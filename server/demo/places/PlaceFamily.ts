import type { Section } from '../catalogue/attributes';
import type { Point } from '../geography/quarters';
import type { HoursName } from '../hours';
import type { Random } from '../Random';
import type { SceneName } from '../../pictures/scenes';
import type { Texts } from '../texts';

/** A name is enough; some places are there to be out of the ordinary. */
export type Spot =
  | string
  | {
      name: string;
      at?: Point;
      hours?: HoursName | null;
      /** How many pictures it has. */
      pictures?: number;
      isUnrated?: true;
      isFrenchOnly?: true;
      isTop10?: true;
      ownedBy?: string;
    };

export type PlaceKind = {
  category: string;
  spots: Spot[];
  /** Where it may lie; anywhere when left out. */
  quarters?: string[];
  hours: HoursName[];
  tags: string[];
  scenes: SceneName[];
  /** First sentence. "{special}" takes one of the specialities. */
  leads: Texts[];
  specials: Texts[];
};

export type PlaceFamily = {
  kinds: PlaceKind[];
  /** Second and third sentence, shared by all kinds. */
  details: Texts[];
  endings: Texts[];
  sections: (itemID: number, random: Random, kind: PlaceKind) => Section[];
};
