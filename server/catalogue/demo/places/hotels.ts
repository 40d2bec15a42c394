/*
 * Supplies the demo data for city hotels, guest houses and hostels, and builds their contact and
 * room sections. Each kind lists the budgets that suit it, and the budget of the finished place
 * then drives two things in `sections`: the range of the night price and the choice of services.
 * The other values, breakfast and pets, are drawn without regard to it.
 */
import { attributes as a, section, templates } from '../attributes';
import { contactSection } from './contactSection';
import type { Budget, PlaceFamily } from './PlaceFamily';

/**
 * All bounds are multiples of 5, so the rounding in `sections` cannot leave the range. The ranges
 * do not overlap either, which keeps a low budget cheaper than a medium one. A new `Budget` value
 * will not compile until it has a range here.
 */
const NIGHT_PRICES: Record<Budget, [number, number]> = { low: [30, 60], medium: [75, 135], high: [160, 290] };

/**
 * Hostels allow only `low`, so they stay between 30 and 60 a night, while city hotels never go
 * below 75. The specials mix singular and plural, which works because no lead has a verb or
 * adjective that must agree with them.
 */
export const hotels: PlaceFamily = {
  kinds: [
    {
      category: 'city_hotels',
      spots: [
        { name: 'Hôtel des Deux Rives', imageCount: 6 },
        'Hôtel du Carillon',
        'Grand Hôtel Honorine',
        'L’Oreiller de Soie',
        'Hôtel Passerelle',
        'Le Quatrième Étage',
        'Hôtel Bellegarde-Vassy',
        'Villa des Magnolias',
        'Hôtel du Télégraphe',
        'Le Bon Sommeil',
        'Hôtel de la Loge',
        'Résidence des Quais',
      ],
      hours: ['always'],
      tags: [],
      budgets: ['medium', 'high'],
      covers: ['bedroom', 'hotelFront', 'oldTown'],
      leads: [
        [
          'Des chambres calmes, un accueil à toute heure et {special}.',
          'Quiet rooms, a welcome at any hour and {special}.',
        ],
        [
          'On pose sa valise, on ouvre la fenêtre, et voilà {special}.',
          'Put down your bag, open the window, and there it is: {special}.',
        ],
        [
          'Une maison du dix-neuvième siècle qui a gardé {special}.',
          'A nineteenth-century house that has kept {special}.',
        ],
      ],
      specials: [
        ['une vue sur les toits', 'a view over the roofs'],
        ['un vieil ascenseur à grille', 'an old cage lift'],
        ['un jardin caché', 'a hidden garden'],
        ['une bibliothèque ouverte la nuit', 'a library that stays open all night'],
      ],
    },
    {
      category: 'guest_houses',
      spots: [
        'Chez Lucien et Rose',
        'La Chambre du Tisserand',
        'Maison Aubépine',
        'Les Volets Verts',
        'Une Nuit sur la Colline',
        'La Petite Ficelle',
        'Le Clos du Belvès',
        'Chambres du Marronnier',
      ],
      quarters: ['plateau', 'slopes', 'old-town', 'golden-hills'],
      hours: ['allDay'],
      tags: [],
      budgets: ['medium', 'low'],
      covers: ['bedroom', 'courtyard'],
      surroundings: ['garden', 'teaTime'],
      leads: [
        [
          'Deux chambres, une clé sous le pot de fleurs et {special}.',
          'Two rooms, a key under the flowerpot and {special}.',
        ],
        [
          'On dort chez l’habitant, on se réveille avec {special}.',
          'You sleep in somebody’s home and wake up to {special}.',
        ],
      ],
      specials: [
        ['des confitures de la maison', 'home-made jam'],
        ['une terrasse plein sud', 'a terrace facing south'],
        ['les conseils d’une vraie Lyonnaise', 'tips from a true Lyonnaise'],
      ],
    },
    {
      category: 'hostels',
      spots: ['Auberge du Grand Dortoir', 'Sac à Dos Palace', 'L’Escale des Péniches', 'Les Lits Voisins'],
      quarters: ['south-bank', 'old-town', 'east-bank'],
      hours: ['always'],
      tags: [],
      budgets: ['low'],
      covers: ['bedroom', 'hotelFront'],
      surroundings: ['terrace'],
      leads: [
        [
          'Une grande cuisine, des lits bien pensés et {special}.',
          'A big kitchen, well-made bunks and {special}.',
        ],
        [
          'Voyageurs du monde entier, prix légers, et {special}.',
          'Travellers from everywhere, light prices, and {special}.',
        ],
      ],
      specials: [
        ['un toit pour les soirs d’été', 'a rooftop for summer nights'],
        ['des vélos à prêter', 'bicycles to borrow'],
      ],
    },
  ],
  details: [
    ['Le petit déjeuner vient de la boulangerie d’à côté.', 'Breakfast comes from the bakery next door.'],
    [
      'Les clés sont de vraies clés, les voisins de vrais voisins.',
      'The keys are real keys, and the neighbours real neighbours.',
    ],
    [
      'Les matelas sont neufs, les parquets beaucoup moins.',
      'The mattresses are new; the floorboards are anything but.',
    ],
    [
      'À l’accueil, on vous dessine un plan sur un coin de nappe.',
      'At the desk they will draw you a map on a napkin.',
    ],
  ],
  endings: [
    ['Les chambres du haut sont les plus belles.', 'The top rooms are the finest.'],
    ['Demandez une chambre sur cour pour dormir tard.', 'Ask for a room on the courtyard to sleep late.'],
    ['On garde vos bagages jusqu’au soir.', 'They will keep your bags until the evening.'],
  ],
  sections: (place) => {
    // A place without a budget counts as `medium`, so the price lookup below always finds a range.
    const { id, random, budget = 'medium' } = place;
    // The price is rounded to the nearest 5: a draw of 98 becomes 19.6, then 20, then 100.
    // Breakfast always starts at 07:00 and only its end varies. One to three services are sampled;
    // the low budget list leaves out 1 and 4 and holds exactly three entries, so a higher upper
    // limit would ask for more than it has.
    return [
      contactSection(place),
      section(id, templates.rooms, [
        a.nightPrice.value(Math.round(random.integer(...NIGHT_PRICES[budget]) / 5) * 5),
        a.breakfast.value('07:00:00', random.pick(['10:00:00', '10:30:00', '11:00:00'])),
        a.services.value(
          ...random.sample(budget === 'low' ? [0, 2, 3] : [0, 1, 2, 3, 4], random.integer(1, 3)),
        ),
        a.pets.value(random.chance(0.5)),
      ]),
    ];
  },
};
