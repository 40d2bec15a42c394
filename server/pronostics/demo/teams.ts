/*
 * Turns a compact table of clubs into the teams that the demo games are drawn from. The order of
 * the rows matters: it gives each team its id and its index.
 */
import type { Team } from '../Tournament';

// prettier-ignore
const clubs = [
  ['CRX', 'Croix-Rousse', 'Les Canuts de la Croix-Rousse', 'butterfly', '#c1272d', '#8e1b20'],
  ['FOU', 'Fourvière', 'L’Étoile de Fourvière', 'star', '#1f5fbf', '#143f80'],
  ['GUI', 'Guillotière', 'Les Matous de la Guillotière', 'cat', '#ef7d1a', '#c25a08'],
  ['CON', 'Confluence', 'Les Mariniers de Confluence', 'anchor', '#0f9aa8', '#0a6d78'],
  ['VAI', 'Vaise', 'L’Éclair de Vaise', 'lightning', '#7440b8', '#4f2a82'],
  ['GER', 'Gerland', 'Les Chênes de Gerland', 'tree', '#2f9443', '#1d672d'],
  ['MON', 'Monplaisir', 'Les Bobines de Monplaisir', 'film-reel', '#3a3f4b', '#1b1e26'],
  ['BRO', 'Brotteaux', 'La Couronne des Brotteaux', 'crown-simple', '#d6407f', '#a32659'],
] as const;

/**
 * Ids start at 1 while indexes start at 0, so Croix-Rousse is index 0 but id 1. The last two
 * columns are gathered into `colors`.
 */
export const teams: Team[] = clubs.map(([code, shortName, fullName, emblem, ...colors], index) => ({
  id: index + 1,
  code,
  shortName,
  fullName,
  flag: { emblem, colors },
}));

/**
 * Takes an index, not an id, and throws rather than let a game be built without a team.
 */
export const teamAt = (index: number): Team => {
  const team = teams[index];
  if (!team) throw new Error(`There is no team at ${index}.`);
  return team;
};
