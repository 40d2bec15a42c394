/*
 * Gathers the scene functions from the sibling modules into one lookup object, from which the type
 * of valid scene names is derived. A scene becomes available by importing it here and adding it to
 * the object. Keys carry meaning beyond lookup: frame.ts does not mirror a scene whose name ends
 * in "Front".
 */
import type { Random } from '../../demo/Random';
import { cinema, concert, discoBall, gallery, microphone, stage } from './culture';
import { beers, cocktail, wineRack } from './drinks';
import { bakery, bowl, coffee, fineTable, foodTruck, greenBowl, table, teaTime } from './food';
import { bedroom, bookshelf, ceramics, climbing, clothesRail, pitch, pool } from './indoors';
import { festival, garden, market, waterside } from './outdoors';
import { portrait } from './people';
import { topTen } from './topTen';
import {
  bakeryFront,
  barFront,
  bookshopFront,
  boutiqueFront,
  cafeFront,
  courtyard,
  hotelFront,
  mural,
  musicFront,
  oldTown,
  restaurantFront,
  riverboat,
  terrace,
  theatreFront,
  viewpoint,
} from './town';

/** Each draws one subject in endless variations: the same seed always gives the same picture, as an SVG text. */
export const scenes = {
  bakery,
  bakeryFront,
  barFront,
  bedroom,
  beers,
  bookshelf,
  bookshopFront,
  boutiqueFront,
  bowl,
  cafeFront,
  ceramics,
  cinema,
  climbing,
  clothesRail,
  cocktail,
  coffee,
  concert,
  courtyard,
  discoBall,
  festival,
  fineTable,
  foodTruck,
  gallery,
  garden,
  greenBowl,
  hotelFront,
  market,
  microphone,
  mural,
  musicFront,
  oldTown,
  pitch,
  pool,
  portrait,
  restaurantFront,
  riverboat,
  stage,
  table,
  teaTime,
  terrace,
  theatreFront,
  topTen,
  viewpoint,
  waterside,
  wineRack,
} satisfies Record<string, (random: Random) => string>;

/**
 * The object is checked with satisfies rather than annotated as a Record, because an annotation
 * would widen its keys to any string. This way the close-up table in frame.ts rejects a misspelt
 * or removed scene at compile time.
 */
export type SceneName = keyof typeof scenes;
