import { find } from 'linkifyjs';

import { truncateToLines, truncateToWord } from '@/core/texts/textHelpers';

const MAX_LINK_LENGTH = 50;

type TextLimits = { characters: number; lines: number };

export const previewOf = (text: string, { characters, lines }: TextLimits) =>
  truncateToLines(truncateToWord(text, characters), lines);

export const linkTextHandler = (link: string) => {
  const shown = truncateToWord(link, MAX_LINK_LENGTH);
  return shown.length < link.length ? `${shown}…` : link;
};

type TextPart = { text: string; url?: string };

/**
 * Splits the first `length` characters into plain text and web links. Links are detected in the whole text, so one
 * that the preview cuts short still opens its full address.
 */
export const textParts = (text: string, length = text.length): TextPart[] => {
  const shown = text.slice(0, length);
  const links = find(text, 'url', { defaultProtocol: 'https' }).filter(
    ({ href, start }) => start < length && /^https?:\/\//i.test(href),
  );
  const parts: TextPart[] = [];
  let position = 0;
  for (const { start, end, href } of links) {
    parts.push(
      { text: shown.slice(position, start) },
      { text: linkTextHandler(shown.slice(start, end)), url: href },
    );
    position = end;
  }
  return [...parts, { text: shown.slice(position) }].filter((part) => part.text !== '');
};
