import { safeURLOfLink } from '@/core/links/openSafeURL';
import { fieldsOf } from '@/core/serialization/serializationHelpers';
import type { Run } from '@/ui/html/toBlocks';

const BLOCK_TYPES = [
  'unstyled',
  'paragraph',
  'header-one',
  'header-two',
  'header-three',
  'header-four',
  'header-five',
  'header-six',
  'unordered-list-item',
  'ordered-list-item',
  'code-block',
  'blockquote',
] as const;

const ALIGNMENTS = ['left', 'center', 'right', 'justify'] as const;

/** Deeper items would be indented off a phone's screen. */
const MAX_DEPTH = 4;

export type PrizeBlock = {
  type: (typeof BLOCK_TYPES)[number];
  align?: (typeof ALIGNMENTS)[number];
  /** Only list items have a bullet or a number. */
  marker?: string;
  depth: number;
  runs: Run[];
};

type Format = Omit<Run, 'text'>;

const FORMATS = new Map<string, Format>([
  ['bold', { bold: true }],
  ['italic', { italic: true }],
  ['underline', { underline: true }],
  ['strikethrough', { struck: true }],
]);

type Fields = Partial<Record<string, unknown>>;

const listOf = (value: unknown): Fields[] => (Array.isArray(value) ? value.map(fieldsOf) : []);
const clamp = (value: unknown, max: number) => Math.min(Math.max(Math.trunc(Number(value)) || 0, 0), max);

const linkTo = (entity: unknown): Format | undefined => {
  const { url } = fieldsOf(fieldsOf(entity).data);
  const href = typeof url === 'string' ? safeURLOfLink(url) : undefined;
  return href ? { href } : undefined;
};

/** Cuts the text wherever a range starts or ends. Ranges may overlap, and may reach beyond the text. */
const toRuns = ({ text, inlineStyleRanges, entityRanges }: Fields, entities: Fields): Run[] => {
  // Offsets count code points, so an emoji is one character.
  const characters = Array.from(typeof text === 'string' ? text : '');
  const span = ({ offset, length }: Fields, format?: Format) => ({
    start: clamp(offset, characters.length),
    end: clamp(Number(offset) + Number(length), characters.length),
    format,
  });
  const spans = [
    ...listOf(inlineStyleRanges).map((range) => span(range, FORMATS.get(String(range.style).toLowerCase()))),
    ...listOf(entityRanges).map((range) => span(range, linkTo(entities[String(range.key)]))),
  ].filter(({ format }) => format);

  const cuts = [...new Set([0, ...spans.flatMap(({ start, end }) => [start, end])])]
    .filter((cut) => cut < characters.length)
    .sort((a, b) => a - b);
  return cuts.map((cut, index) =>
    spans
      .filter(({ start, end }) => start <= cut && cut < end)
      .reduce<Run>((run, { format }) => ({ ...run, ...format }), {
        text: characters.slice(cut, cuts[index + 1]).join(''),
      }),
  );
};

/** Reads a block-structured rich text from outside. Whatever is malformed or of an unknown type is left out. */
export const toPrizeBlocks = (document: unknown): PrizeBlock[] => {
  const { blocks, entityMap } = fieldsOf(document);
  const entities = fieldsOf(entityMap);
  /** It holds the last number given at each depth of the current list. */
  let numbers: number[] = [];

  const markerOf = (type: unknown, depth: number) => {
    if (type === 'ordered-list-item') {
      numbers = numbers.slice(0, depth + 1);
      numbers[depth] = (numbers[depth] ?? 0) + 1;
      return `${numbers[depth]}.`;
    }
    const isBulleted = type === 'unordered-list-item';
    numbers = numbers.slice(0, isBulleted ? depth : 0);
    return isBulleted ? '•' : undefined;
  };

  return listOf(blocks).flatMap((block) => {
    const depth = clamp(block.depth, MAX_DEPTH);
    const marker = markerOf(block.type, depth);
    const type = BLOCK_TYPES.find((known) => known === block.type);
    const align = ALIGNMENTS.find((known) => known === fieldsOf(block.data).textAlignment);
    return type ? { type, align, marker, depth, runs: toRuns(block, entities) } : [];
  });
};
