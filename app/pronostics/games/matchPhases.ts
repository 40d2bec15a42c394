import { translatorFor } from '@/localisation/i18n';
import type { TextKey } from '@/localisation/Translate';

export const MATCH_PHASE_CHAMPIONSHIP = 'CHAMPIONSHIP';
export const MATCH_PHASE_GROUP = 'GROUP';
export const MATCH_PHASE_SIXTEENTH_FINALS = 'SIXTEENTHFINAL';
export const MATCH_PHASE_EIGHTH_FINALS = 'EIGHTHFINAL';
export const MATCH_PHASE_QUARTER_FINALS = 'QUARTERFINAL';
export const MATCH_PHASE_SEMI_FINALS = 'SEMIFINAL';
export const MATCH_PHASE_FINAL = 'FINAL';

/** The phases are listed in the order in which they are played. */
const PHASE_TEXT_KEYS: [phase: string, key: TextKey][] = [
  [MATCH_PHASE_CHAMPIONSHIP, 'pronostics_phase_championship'],
  [MATCH_PHASE_GROUP, 'pronostics_phase_group'],
  [MATCH_PHASE_SIXTEENTH_FINALS, 'pronostics_phase_sixteenth_finals'],
  [MATCH_PHASE_EIGHTH_FINALS, 'pronostics_phase_eighth_finals'],
  [MATCH_PHASE_QUARTER_FINALS, 'pronostics_phase_quarter_finals'],
  [MATCH_PHASE_SEMI_FINALS, 'pronostics_phase_semi_finals'],
  [MATCH_PHASE_FINAL, 'pronostics_phase_final'],
];

const GROUPS = ['A', 'B', 'C', 'D', 'E', 'F'];

/** An unknown phase has an empty text, like a game without a phase. */
export const getPhaseTranslation = (phase: string | undefined, locale: string) => {
  const key = PHASE_TEXT_KEYS.find(([known]) => known === phase)?.[1];
  return key ? translatorFor(locale)(key) : '';
};

/** Sorts phase texts in the order of play. Any other text comes first, in alphabetical order. */
export const sortPhaseNames = (names: readonly string[], locale: string) => {
  const order = PHASE_TEXT_KEYS.flatMap(([phase]) => {
    const name = getPhaseTranslation(phase, locale);
    return phase === MATCH_PHASE_GROUP ? GROUPS.map((group) => `${name} ${group}`) : name;
  });
  return [...names].sort((a, b) => order.indexOf(a) - order.indexOf(b) || a.localeCompare(b));
};
