/*
 * Holds demo texts and facts for gardens, viewpoints, riversides and fountains, places with no
 * entry price or menu among their facts. The kinds carry their own leads and specials, and the
 * family adds shared details and endings in the same French and English pairs. For a given place,
 * sections turns its id and random source into a single contact section. It builds that section
 * here from wayThere and one more attribute instead of calling contactSection as the nightlife and
 * restaurant families do.
 */
import { attributes as a, section, templates } from '../attributes';
import { wayThere } from './contactSection';
import type { PlaceFamily } from './PlaceFamily';

/**
 * With "une serre aux palmiers" in its gap, the second garden lead reads "Le poumon du quartier,
 * avec une serre aux palmiers." The waterside lead ending in "jusqu’à {special}" works because its
 * specials start with "un" or "une"; one starting with "le" would need "au" instead. Hours are a
 * list on a kind but a single value on a spot, and the null on Jardin Rosa-Vernay differs from
 * leaving the field out, so a plain truthiness test would confuse the two. The sentence about
 * birds and running shoes stands in both the garden details and the family details, so rewording
 * it means two edits.
 */
export const outdoors: PlaceFamily = {
  kinds: [
    {
      category: 'gardens',
      spots: [
        { name: 'Parc de la Grande Serre', hours: 'daylight', imageCount: 8 },
        'Jardin des Cerisiers',
        'Square Sœur-Apolline',
        'Jardin des Curiosités Douces',
        'Parc des Gravières',
        { name: 'Jardin Rosa-Vernay', hours: null },
        'Clos des Charmilles',
        'Parc du Vieux-Fort',
        'Jardin Partagé du Lavoir',
        'Arboretum des Vergers',
      ],
      hours: ['daylight', 'alwaysInHalves'],
      tags: ['family', 'quiet', 'couple'],
      covers: ['garden', 'waterside'],
      leads: [
        [
          'De vieux arbres, des pelouses où l’on a le droit de s’allonger et {special}.',
          'Old trees, lawns you may lie on and {special}.',
        ],
        ['Le poumon du quartier, avec {special}.', 'The lungs of the neighbourhood, with {special}.'],
        [
          'On vient lire, courir ou ne rien faire\u00a0; pour le décor, {special}.',
          'Come to read, to run or to do nothing at all; the scenery is {special}.',
        ],
      ],
      specials: [
        ['un étang aux cygnes', 'a swan pond'],
        ['trois cents variétés de roses', 'three hundred kinds of roses'],
        ['un kiosque à musique', 'a bandstand'],
        ['une serre aux palmiers', 'a palm house'],
      ],
      details: [
        [
          'Les enfants ont leur fontaine, les joueurs de boules leur allée.',
          'Children have their fountain, boules players their lane.',
        ],
        [
          'Il y a des bancs au soleil et des bancs à l’ombre, à chacun sa saison.',
          'There are benches in the sun and benches in the shade, one for every season.',
        ],
        [
          'Le matin, on n’entend que les oiseaux et quelques baskets.',
          'In the morning there are only birds and a few running shoes.',
        ],
      ],
    },
    {
      category: 'viewpoints',
      spots: [
        'Belvédère des Canisses',
        'Esplanade de la Colline',
        'Le Balcon du Plateau',
        'Terrasse des Carillons',
        'Table des Pierres-Dorées',
        'Panorama du Gros-Tilleul',
        'Belvédère de la Poterne',
      ],
      quarters: ['plateau', 'old-town', 'slopes', 'golden-hills'],
      hours: ['always'],
      tags: ['view', 'couple', 'quiet'],
      covers: ['viewpoint', 'oldTown'],
      leads: [
        [
          'Deux fleuves, mille toits et, par temps clair, {special}.',
          'Two rivers, a thousand roofs and, on a clear day, {special}.',
        ],
        [
          'La montée est raide, la récompense aussi : {special}.',
          'The climb is steep, and so is the reward: {special}.',
        ],
      ],
      specials: [
        ['les Alpes enneigées', 'the snowy Alps'],
        ['le soleil qui se lève sur la plaine', 'the sun rising over the plain'],
        ['toute la ville qui s’allume', 'the whole city lighting up'],
      ],
    },
    {
      category: 'waterside',
      spots: [
        'Berges de la Baignade',
        'Promenade du Halage',
        'Plage des Saules',
        'Quai des Péniches',
        'L’Île-Verte',
        'Étang des Hérons',
      ],
      quarters: ['south-bank', 'north-quays', 'lake', 'park-side'],
      hours: ['always'],
      tags: ['family', 'friends', 'couple'],
      covers: ['waterside', 'riverboat'],
      surroundings: ['oldTown'],
      leads: [
        [
          'Des marches qui descendent jusqu’à l’eau, de l’ombre et {special}.',
          'Steps down to the water, some shade and {special}.',
        ],
        [
          'À pied, à vélo ou en barque, on suit la rive jusqu’à {special}.',
          'On foot, by bicycle or in a rowing boat, follow the bank to {special}.',
        ],
      ],
      specials: [
        ['une petite guinguette', 'a little riverside bar'],
        ['une plage de galets', 'a pebble beach'],
        ['un ponton pour les pieds nus', 'a jetty made for bare feet'],
      ],
    },
    {
      category: 'fountains',
      spots: [
        'Fontaine des Trois Carpes',
        'Fontaine du Porteur d’Eau',
        'La Borne Qui Chante',
        'Fontaine du Vieux Saule',
      ],
      quarters: ['old-town', 'east-bank'],
      hours: ['always'],
      tags: [],
      covers: ['fountain', 'wallFountain'],
      surroundings: ['courtyard', 'oldTown'],
      leads: [['De l’eau potable, un banc et {special}.', 'Drinking water, a bench and {special}.']],
      specials: [
        ['un poisson de bronze que tout le monde caresse', 'a bronze fish that everybody strokes'],
        ['l’ombre d’un platane', 'the shade of a plane tree'],
      ],
    },
  ],
  details: [
    ['Les habitués apportent une couverture et un thermos.', 'Regulars bring a blanket and a flask.'],
    [
      'Le matin, on n’entend que les oiseaux et quelques baskets.',
      'In the morning there are only birds and a few running shoes.',
    ],
  ],
  endings: [
    ['La piste cyclable passe devant.', 'The cycle path goes right past it.'],
    ['Pensez à remporter vos déchets.', 'Please take your litter home.'],
    [
      'Le coucher du soleil attire du monde : venez un peu avant.',
      'Sunset draws a crowd: come a little early.',
    ],
  ],
  // Takes only id and random from the place, so nothing else about it can influence the result.
  // The array is evaluated from left to right: wayThere receives the generator first, then
  // stepFree makes its own draw and is true about six times in ten. Swapping the two would give
  // different results for the same seed. The result is still an array, though it holds one
  // section, the same shape the other families return.
  sections: ({ id, random }) => [
    section(id, templates.contact, [wayThere(random), a.stepFree.value(random.chance(0.6))]),
  ],
};
