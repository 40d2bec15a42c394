/*
 * Supplies the demo data for courtyard passages and painted walls, which are sights rather than
 * businesses. That is why `sections` fills the contact template itself instead of calling
 * `contactSection`: the places get directions and a step-free flag, but no phone number, email or
 * website. Passages have `details` of their own, while the lists at the bottom are worded for both
 * kinds.
 */
import { attributes as a, section, templates } from '../attributes';
import { wayThere } from './contactSection';
import type { PlaceFamily } from './PlaceFamily';

/**
 * Passage specials must stay singular, in both languages, because the leads say “vous attend
 * {special}” and “what remains is {special}”. The leads of the painted walls have no verb that
 * must agree, so a plural such as “les visages des voisins” works there.
 */
export const hiddenLyon: PlaceFamily = {
  kinds: [
    {
      category: 'passages',
      spots: [
        'Passage du Fil-de-Soie',
        'Cour aux Galeries',
        'Passage des Ourdisseuses',
        'La Tour Rose Pâle',
        'Cour du Puits-Gaillard',
        'Passage de l’Arbre-Rose',
        { name: 'L’Escalier aux Cent Marches', covers: ['stairway'] },
      ],
      quarters: ['old-town', 'slopes'],
      hours: ['daylight'],
      tags: ['quiet', 'couple'],
      covers: ['courtyard', 'stairway'],
      surroundings: ['oldTown'],
      leads: [
        [
          'Poussez la lourde porte : au bout du couloir vous attend {special}.',
          'Push the heavy door: at the end of the passage waits {special}.',
        ],
        [
          'Les tisseurs y portaient leurs étoffes à l’abri de la pluie\u00a0; il en reste {special}.',
          'Weavers carried their cloth through here, out of the rain; what remains is {special}.',
        ],
      ],
      specials: [
        ['une tour en colimaçon', 'a spiral tower'],
        ['une cour à trois galeries', 'a courtyard with three galleries'],
        ['un puits couvert de fougères', 'a well covered in ferns'],
      ],
      details: [
        [
          'Des gens y habitent : on parle bas et l’on referme derrière soi.',
          'People live here: speak softly and close the door behind you.',
        ],
        [
          'Peu de guides le mentionnent, c’est dommage et c’est tant mieux.',
          'Few guidebooks mention it, which is a pity and a blessing.',
        ],
      ],
    },
    {
      category: 'painted_walls',
      spots: [
        'Le Mur des Navettes',
        'La Fresque aux Cinquante Fenêtres',
        'Le Mur du Vingt-Juin',
        'La Bibliothèque Peinte',
        'Les Nageuses du Quai',
      ],
      hours: ['always'],
      tags: ['family', 'view'],
      covers: ['mural'],
      leads: [
        [
          'De loin, on y croit\u00a0; de près, on découvre {special}.',
          'From afar you believe it; up close you discover {special}.',
        ],
        ['Six peintres, un été, et {special}.', 'Six painters, one summer, and {special}.'],
      ],
      specials: [
        ['les visages des voisins', 'the faces of the neighbours'],
        ['un chat caché par étage', 'a cat hidden on every floor'],
      ],
    },
  ],
  details: [
    ['La lumière est la plus belle en fin d’après-midi.', 'The light is at its best in the late afternoon.'],
    ['Reculez de vingt pas, puis de vingt autres.', 'Step back twenty paces, and then twenty more.'],
  ],
  endings: [
    ['Comptez dix minutes, ou une heure si vous dessinez.', 'Allow ten minutes, or an hour if you draw.'],
    ['Le plus simple est de se perdre un peu.', 'The easiest way there is to get slightly lost.'],
  ],
  // Returns a single section, with no second one for prices. The directions are drawn before the
  // step-free flag, which is true in about three cases in ten, against seven in ten in
  // `contactSection`. The category plays no part.
  sections: ({ id, random }) => [
    section(id, templates.contact, [wayThere(random), a.stepFree.value(random.chance(0.3))]),
  ],
};
