/*
 * Builds the prize descriptions of the two demo tournaments as rich text in the raw content format
 * of Draft.js, already turned into JSON strings. Lines of a type, a text and optional marks go in,
 * and each becomes one block whose marks are stored as character ranges. Each exported list holds
 * the French text first and the English one second, and everything is built once, when the module
 * loads.
 */
import type { Texts } from '../../demo/texts';

/** `bold` and `link` name the part of the text that they apply to. */
type Line = [type: string, text: string, marks?: { bold?: string; link?: string }];

const RULES_URL = 'https://ulvara.example/reglement';

/**
 * Finds only the first occurrence, and a part that is missing from the text gives an offset of -1,
 * so a mark has to repeat its words exactly. In 'A dinner for two, from starter to dessert', the
 * part 'dinner for two' gives offset 2 and length 14.
 */
const rangeOf = (text: string, part: string) => ({ offset: text.indexOf(part), length: part.length });

/**
 * A line can have one bold part and one link. Every link points to entity 0, the rules page, which
 * is in the map even if no line uses it.
 */
const richText = (...lines: Line[]) =>
  JSON.stringify({
    blocks: lines.map(([type, text, { bold, link } = {}], index) => ({
      key: `block${index}`,
      type,
      text,
      depth: 0,
      inlineStyleRanges: bold ? [{ ...rangeOf(text, bold), style: 'BOLD' }] : [],
      entityRanges: link ? [{ ...rangeOf(text, link), key: 0 }] : [],
      data: {},
    })),
    entityMap: { 0: { type: 'LINK', data: { url: RULES_URL } } },
  });

export const trophyPrizes: Texts = [
  richText(
    ['header-two', 'Le podium'],
    ['ordered-list-item', 'Un dîner pour deux, du tablier de sapeur au dessert', { bold: 'dîner pour deux' }],
    ['ordered-list-item', 'Un mâchon du samedi matin', { bold: 'mâchon' }],
    ['ordered-list-item', 'Une tarte aux pralines entière', { bold: 'tarte aux pralines' }],
    ['header-three', 'Le barème'],
    ['unordered-list-item', '3 points pour le bon vainqueur', { bold: '3 points' }],
    ['unordered-list-item', '5 points de plus pour le score exact', { bold: '5 points' }],
    ['blockquote', '« Le dernier du classement essuie les verres. » Gustin'],
    ['unstyled', 'Les lots se retirent au comptoir. Voir le règlement.', { link: 'règlement' }],
  ),
  richText(
    ['header-two', 'The podium'],
    ['ordered-list-item', 'A dinner for two, from starter to dessert', { bold: 'dinner for two' }],
    ['ordered-list-item', 'A silk workers’ breakfast on a Saturday', { bold: 'silk workers’ breakfast' }],
    ['ordered-list-item', 'A whole praline tart', { bold: 'praline tart' }],
    ['header-three', 'Scoring'],
    ['unordered-list-item', '3 points for the right winner', { bold: '3 points' }],
    ['unordered-list-item', '5 more points for the exact score', { bold: '5 more points' }],
    ['blockquote', '“Whoever comes last dries the glasses.” Gustin'],
    ['unstyled', 'Collect your prize at the counter. See the rules.', { link: 'rules' }],
  ),
];

export const cupPrizes: Texts = [
  richText(
    ['header-two', 'Merci à tous !'],
    ['unstyled', 'Le jambon est parti avec le premier du classement.'],
  ),
  richText(['header-two', 'Thank you all!'], ['unstyled', 'The ham went home with the top of the ranking.']),
];
