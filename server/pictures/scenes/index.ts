/*
 * Collects the drawing functions of the subject modules in one table, and derives the type of
 * valid names from its keys. Each function gets a Random and returns an SVG text.
 */
import type { Random } from '../../demo/Random';
import { concert, cinema, discoBall, gallery, microphone, stage } from './culture';
import { beers, cocktail, wineRack } from './drinks';
import { bakery, bowl, coffee, fineTable, foodTruck, greenBowl, table, teaTime } from './food';
import { bedroom, bookshelf, ceramics, climbing, clothesRail, pitch, pool } from './indoors';
import { festival, garden, market, waterside } from './outdoors';
import { portrait } from './people';
import { courtyard, facade, mural, oldTown, riverboat, terrace, viewpoint } from './town';

/** Each draws one subject in endless variations: the same seed always gives the same picture, as an SVG text. */
export const scenes = {
  bakery,
  bedroom,
  beers,
  bookshelf,
  bowl,
  ceramics,
  cinema,
  climbing,
  clothesRail,
  cocktail,
  coffee,
  concert,
  courtyard,
  discoBall,
  facade,
  festival,
  fineTable,
  foodTruck,
  gallery,
  garden,
  greenBowl,
  market,
  microphone,
  mural,
  oldTown,
  pitch,
  pool,
  portrait,
  riverboat,
  stage,
  table,
  teaTime,
  terrace,
  viewpoint,
  waterside,
  wineRack,
} satisfies Record<string, (random: Random) => string>;

/**
 * A scene added to the table is added here too. That works because satisfies checks the table but
 * keeps its exact keys; annotated as a Record, it would make this type a plain string.
 */
export type SceneName = keyof typeof scenes;
