import type { AttributeValue } from '../catalogue/attributes';
import { attributes as a, section, templates } from '../catalogue/attributes';
import type { Random } from '../Random';

const twoDigits = (random: Random) => String(random.whole(0, 99)).padStart(2, '0');

/** Numbers of a range that is kept free for fiction, and addresses that lead nowhere. */
export const contactSection = (itemID: number, random: Random, more: AttributeValue[] = []) =>
  section(itemID, templates.contact, [
    a.phone.value([`04 65 71 ${twoDigits(random)} ${twoDigits(random)}`]),
    ...(random.chance(0.5) ? [a.email.value([`bonjour@maison${itemID}.example`])] : []),
    ...(random.chance(0.6) ? [a.website.value([`https://maison${itemID}.example`])] : []),
    a.stepFree.value(random.chance(0.7)),
    ...more,
  ]);
