/*
 * Draws the fixed words TOP TEN under a crown, on sixteen rays that are 22.5 degrees apart and so
 * fill the circle. Chance places just the confetti.
 */
import type { Random } from '../../demo/Random';
import { icon } from '../icon';
import { backdrop, canvas, circle, glow, group, repeat, stroke } from '../shapes';

/** The letters are strokes, so that the server needs no fonts. */
const TOP = 'M0 0H70M35 0V90M135 0a40 45 0 1 0 .1 0M210 90V0H240a26 26 0 0 1 0 52H210';
/**
 * The O stops 0.1 short of its start, because SVG leaves out an arc whose two ends are the same
 * point.
 */
const TEN = 'M0 40L50 0V190M160 0a62 95 0 1 0 .1 0';

export const topTen = (random: Random) =>
  canvas(
    backdrop(['#7d1220', '#c4342f', '#f08a4b']),
    repeat(16, (index) =>
      group(
        `translate(400 330) rotate(${index * 22.5})`,
        '<path d="M0 0L-46 -720H46Z" fill="#ffffff" opacity="0.07"/>',
      ),
    ),
    glow(400, 330, 330, '#ffe0a0', 0.5),
    repeat(40, () =>
      circle(
        random.integer(0, 800),
        random.integer(0, 600),
        random.integer(3, 8),
        random.pick(['#ffd166', '#ffffff', '#ffb35c']),
      ),
    ),
    group('translate(328 44) scale(0.56)', icon('crown-simple', '#ffd166')),
    group('translate(268 196)', stroke(TOP, '#fff6e0', 22)),
    group('translate(286 340)', stroke(TEN, '#ffd166', 38)),
  );
