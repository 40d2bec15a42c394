/*
 * Describes three kinds of demo sports places, climbing halls, pools and grounds, and builds their
 * sections. The kinds, details and endings are lists of choices and pairs of French and English
 * text; only the sections function computes anything. It takes the place's own random source and
 * category, and returns the contact section followed by a training section that depends on both.
 */
import { attributes as a, section, templates } from '../attributes';
import { contactSection } from './contactSection';
import type { PlaceFamily } from './PlaceFamily';

/**
 * Each pair holds the bounds for random.integer, the lower one first. Grounds have no entry, so
 * their lookup gives undefined and sections falls back to 5 and 12. A key that doesn't match the
 * category's spelling would fall back silently too.
 */
const ENTRY_PRICES: Record<string, [number, number]> = { climbing: [10, 17], pools: [3, 7] };

/**
 * No spot here has a special of its own, so the phrases for the {special} gap all stand with the
 * kind. The boules ground names its own cover, since the kind's cover is a pitch.
 */
export const sport: PlaceFamily = {
  kinds: [
    {
      category: 'climbing',
      spots: [
        'La Paroi',
        'Bloc des Verriers',
        'Bloc Grand Écart',
        'Les Prises du Plateau',
        'Le Mur des Platanes',
        'Grimper Sous les Toits',
        'Le Hangar à Prises',
        'Escalade Vertigo',
      ],
      hours: ['allDay'],
      tags: [],
      covers: ['climbing'],
      leads: [
        ['On transpire en bonne compagnie, avec {special}.', 'You sweat in good company, with {special}.'],
        [
          'Une salle claire, des profs patients et {special}.',
          'A bright hall, patient coaches and {special}.',
        ],
      ],
      specials: [
        ['des voies pour tous les niveaux', 'routes for every level'],
        ['un café au pied du mur', 'a café at the foot of the wall'],
        ['un bar à soupes pour récupérer', 'a soup bar to recover in'],
      ],
    },
    {
      category: 'pools',
      spots: [
        'Piscine de la Baignade',
        'Bains des Charmilles',
        'Piscine Jeanne-Paget',
        'Le Grand Bassin',
        'Bains du Vingt-Juin',
      ],
      hours: ['allDay'],
      tags: [],
      covers: ['pool'],
      leads: [
        [
          'Huit couloirs, une eau à vingt-sept degrés et {special}.',
          'Eight lanes, water at twenty-seven degrees and {special}.',
        ],
        [
          'On nage tôt pour avoir la ligne à soi, puis on essaie {special}.',
          'Swim early to have a lane to yourself, then try {special}.',
        ],
      ],
      specials: [
        ['un bassin extérieur chauffé', 'a heated outdoor pool'],
        ['un toboggan pour les grands enfants', 'a slide for grown-up children'],
      ],
    },
    {
      category: 'grounds',
      spots: [
        'Stade des Gravières',
        'Terrains du Vieux-Fort',
        { name: 'Boulodrome des Platanes', covers: ['boules'] },
        'Stade Marthe-Roussel',
      ],
      quarters: ['south-bank', 'airfield', 'workshops'],
      hours: ['daylight'],
      tags: [],
      covers: ['pitch'],
      leads: [
        [
          'Un terrain bien tenu, des tribunes qui chantent et {special}.',
          'A well-kept pitch, stands that sing and {special}.',
        ],
        [
          'Le dimanche, le quartier entier vient pour {special}.',
          'On Sundays the whole neighbourhood comes for {special}.',
        ],
      ],
      specials: [
        ['les frites de la buvette', 'the chips at the refreshment stand'],
        ['le tournoi des rues', 'the tournament of the streets'],
      ],
    },
  ],
  details: [
    [
      'Les vestiaires sont propres et les casiers ferment.',
      'The changing rooms are clean and the lockers lock.',
    ],
    ['On prête le matériel pour la première séance.', 'Equipment is lent for your first session.'],
    [
      'Les débutants ont leur créneau, sans spectateurs.',
      'Beginners have their own hours, without an audience.',
    ],
  ],
  endings: [
    ['Le matin, il y a toujours de la place.', 'There is always room in the morning.'],
    ['Le carnet de dix entrées revient moins cher.', 'Ten tickets at once cost less.'],
    ['Personne ne vous chronomètre.', 'Nobody is timing you.'],
  ],
  sections: (place) => {
    const { id, random, category } = place;
    // These draws run before the category is checked, so grounds make them too and then drop them.
    // The inner integer is drawn first, as the sample size: a 2 asks for two of the levels 0, 1
    // and 2.
    const lessons = [
      a.level.value(...random.sample([0, 1, 2], random.integer(1, 3))),
      a.trial.value(random.chance(0.5)),
    ];
    // A pool's training section holds level, trial and a price drawn between 3 and 7; a ground's
    // holds just the price, drawn between 5 and 12.
    return [
      contactSection(place),
      section(id, templates.training, [
        ...(category === 'grounds' ? [] : lessons),
        a.entryPrice.value(random.integer(...(ENTRY_PRICES[category] ?? [5, 12]))),
      ]),
    ];
  },
};
