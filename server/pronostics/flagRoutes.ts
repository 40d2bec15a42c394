/*
 * Serves each team's flag as an SVG drawn on request, and gives the other routes the URL to it.
 * Both sides rely on the same file name, the team's code followed by '.svg'.
 */
import { type Context, router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { originOf } from '../http/originOf';
import { icon } from '../images/icon';
import { group, rect } from '../images/shapes';
import { teams } from './demo/teams';
import type { Team } from './Tournament';

/** The darker colour covers a half, a diagonal half or two quarters. */
const DIVISIONS = ['M50 0h50v100H50z', 'M100 0v100H0z', 'M0 0h50v100h50V50H0z'];

/**
 * The first colour fills the square and the second covers part of it. The id picks the division,
 * so team 1 gets the diagonal (1 % 3 = 1) and team 3 the half.
 */
const drawFlag = ({ id, flag: { emblem, colors } }: Team) =>
  '<svg xmlns="http://www.w3.org/2000/svg" width="100" height="100" viewBox="0 0 100 100">' +
  rect(0, 0, 100, 100, colors[0]) +
  `<path d="${DIVISIONS[id % DIVISIONS.length]}" fill="${colors[1]}"/>` +
  group('translate(18 18) scale(0.25)', icon(emblem, '#fff')) +
  '</svg>';

export const flagURL = (c: Context, team: Team) => `${originOf(c)}/flags/${team.code}.svg`;

export const flagRoutes = router().get('/flags/:file', (c) => {
  // The whole file name is compared, so another extension ends in a 404 just like an unknown code.
  const team = teams.find(({ code }) => `${code}.svg` === c.req.param('file'));
  if (!team) throw notFound();
  return c.body(drawFlag(team), 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=86400' });
});
