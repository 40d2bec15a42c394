/*
 * Builds the contact section that most families put first, with random phone digits and a
 * slug-based email and website that may each be absent. Attributes passed as `more` go last, but a
 * caller that draws them from the same `random` does so before the phone digits are drawn.
 */
import type { Random } from '../../../demo/Random';
import { attributes as a, type AttributeValue, section, templates } from '../attributes';
import type { PlaceFacts } from './PlaceFamily';

/**
 * Pads to keep both digit groups two wide: 7 becomes “07”.
 */
const twoDigits = (random: Random) => String(random.integer(0, 99)).padStart(2, '0');

/**
 * Exported separately for places that show directions without a phone number.
 */
export const wayThere = (random: Random) =>
  a.transport.value(
    random.pick([
      ['Métro, puis cinq minutes à pied', 'Metro, then a five-minute walk'],
      ['Bus et vélos en libre-service à deux minutes', 'Buses and shared bicycles two minutes away'],
      ['Tramway, puis dix minutes à pied', 'Tram, then a ten-minute walk'],
      ['Le bus s’arrête devant', 'The bus stops right outside'],
    ]),
  );

/** The phone numbers and domains are from ranges that are reserved for fiction. */
export const contactSection = ({ id, slug, random }: PlaceFacts, more: AttributeValue[] = []) =>
  section(id, templates.contact, [
    a.phone.value([`04 65 71 ${twoDigits(random)} ${twoDigits(random)}`]),
    ...(random.chance(0.5) ? [a.email.value([`bonjour@${slug}.example`])] : []),
    ...(random.chance(0.6) ? [a.website.value([`https://${slug}.example`])] : []),
    a.stepFree.value(random.chance(0.7)),
    ...more,
  ]);
