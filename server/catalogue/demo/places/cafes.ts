/*
 * Supplies the demo data for coffee shops, tea rooms and bakeries, and builds the sections of such
 * a place. As with the other families, a lead and a special of the same kind combine into an
 * opening sentence, while `details` and `endings` are shared by the three kinds and stand on their
 * own. One café gets fixed coordinates derived from `CITY_CENTRE`, so it moves along when the
 * centre is changed. None of the kinds names any quarters. Prices and the terrace do not depend on
 * the category.
 */
import { CITY_CENTRE } from '../../../demo/geography/centre';
import { attributes as a, section, templates } from '../attributes';
import { contactSection } from './contactSection';
import type { PlaceFamily } from './PlaceFamily';

/**
 * The fixed café lies 0.00015 degrees north and 0.0001 degrees east of the centre, about 20 metres
 * away at most, so larger offsets could defeat its purpose. An `imageCount` of 0 is a set value
 * and differs from leaving the field out. The repeated `hours` are deliberate weights for a
 * uniform pick: `allDay` would come up two times in three for coffee shops, and `morning` two
 * times in three for bakeries. Bakery specials carry “le” or “la”, so a new lead must not put “de”
 * or “à” right before the slot, where French needs “du” or “au”.
 */
export const cafes: PlaceFamily = {
  kinds: [
    {
      category: 'coffee_shops',
      spots: [
        // It is close enough to the initial map centre for a check-in.
        {
          name: 'Café de la Petite Halle',
          at: { lat: CITY_CENTRE.lat + 0.00015, lng: CITY_CENTRE.lng + 0.0001 },
          imageCount: 6,
        },
        'Torréfaction Lunaire',
        'Le Moulin à Paroles',
        'Café Sans Montre',
        'La Tasse Fêlée',
        'Petit Noir et Grand Journal',
        'Les Grains de Beauté',
        'Café des Ourdisseuses',
        'Mousse de Lait',
        { name: 'Le Filtre', imageCount: 0 },
        'Bonjour Suzette',
        'Chez Iris, Café et Plantes',
        'L’Expresso de Sept Heures',
        'Café Télégraphe',
      ],
      hours: ['allDay', 'allDay', 'morning'],
      tags: ['quiet', 'friends', 'quick', 'family'],
      covers: ['coffee', 'cafeFront', 'terrace'],
      leads: [
        [
          'Le café est torréfié à deux rues d’ici et se boit avec {special}.',
          'The coffee is roasted two streets away and goes well with {special}.',
        ],
        [
          'On vient pour dix minutes, on reste deux heures : la faute revient souvent à {special}.',
          'You come for ten minutes and stay two hours: blame {special}.',
        ],
        [
          'Une grande table, du soleil jusqu’à midi et {special}.',
          'One big table, sun until noon and {special}.',
        ],
        [
          'Les habitués ont leur tasse au mur\u00a0; les autres ont {special}.',
          'Regulars keep their own cup on the wall; everyone else gets {special}.',
        ],
      ],
      specials: [
        ['un cake au citron encore tiède', 'lemon cake still warm'],
        ['des tartines au miel de toit', 'toast with rooftop honey'],
        ['un cookie grand comme une soucoupe', 'a cookie the size of a saucer'],
        ['un granola maison', 'home-made granola'],
        ['une brioche aux pralines', 'a pink praline brioche'],
      ],
    },
    {
      category: 'tea_rooms',
      spots: [
        'Le Thé des Voisines',
        'Porcelaine',
        'Salon Mirabelle',
        'L’Heure des Nuages',
        'Chez Berthe Infuse',
        'Camélia Rose',
        'La Bouilloire Chantante',
        'Darjeeling Passage',
      ],
      hours: ['allDay', 'shop'],
      tags: ['quiet', 'couple', 'family'],
      covers: ['teaTime', 'bookshelf'],
      surroundings: ['cafeFront', 'pralineTart'],
      leads: [
        [
          'Soixante thés, des fauteuils dépareillés et {special}.',
          'Sixty teas, armchairs that do not match and {special}.',
        ],
        [
          'On chuchote un peu, on rit quand même, et l’on partage {special}.',
          'People whisper a little, laugh all the same, and share {special}.',
        ],
        [
          'Les jours de pluie sont faits pour cette adresse et pour {special}.',
          'Rainy days are made for this place and for {special}.',
        ],
      ],
      specials: [
        ['une tarte aux figues', 'a fig tart'],
        ['des scones et leur crème', 'scones with their cream'],
        ['un gâteau au matcha', 'matcha cake'],
        ['une pavlova aux fruits rouges', 'a berry pavlova'],
      ],
    },
    {
      category: 'bakeries',
      spots: [
        'Au Levain Têtu',
        'La Miche d’Octave',
        'Fournil des Trois-Tours',
        'Boulangerie Pain Perdu, Pain Trouvé',
        'Les Sœurs Farine',
        'La Praline Rose',
        'Croûte et Mie',
        'Le Four à Bois d’Émile',
        'Pâtisserie Églantine',
        'Brioche et Fils',
        'Au Petit Épeautre',
        'Les Douceurs du Plateau',
      ],
      hours: ['morning', 'morning', 'allDay'],
      tags: ['quick', 'family'],
      covers: ['bakery', 'pralineTart', 'bakeryFront'],
      surroundings: ['coffee'],
      leads: [
        [
          'Dès six heures, la rue entière sent {special}.',
          'From six in the morning the whole street smells of {special}.',
        ],
        [
          'Le pain sort du four deux fois par jour, suivi de près par {special}.',
          'Bread comes out of the oven twice a day, closely followed by {special}.',
        ],
        [
          'La file du dimanche a une raison, et cette raison est {special}.',
          'The Sunday queue has a reason, and the reason is {special}.',
        ],
      ],
      specials: [
        ['la brioche aux pralines', 'praline brioche'],
        ['le croissant au beurre des Alpes', 'croissants made with Alpine butter'],
        ['la tourte de seigle', 'rye loaves'],
        ['le flan vanille', 'vanilla flan'],
        ['la fougasse aux olives', 'olive fougasse'],
      ],
    },
  ],
  details: [
    ['Le wifi est lent, et c’est très bien ainsi.', 'The wifi is slow, and that is just as well.'],
    ['Les journaux du jour attendent sur le comptoir.', 'Today’s papers wait on the counter.'],
    [
      'On y croise autant d’étudiants que de grands-mères.',
      'You will meet as many students as grandmothers.',
    ],
    [
      'Les tables près de la vitrine sont les plus disputées.',
      'The tables by the window are the most fought over.',
    ],
    ['Tout est fait sur place, même la confiture.', 'Everything is made here, even the jam.'],
    ['Une étagère de livres s’échange un pour un.', 'A shelf of books is there to swap, one for one.'],
  ],
  endings: [
    ['Passez avant dix heures pour avoir le choix.', 'Drop in before ten for the best choice.'],
    ['Votre gourde et votre tasse sont les bienvenues.', 'Bring your own cup and pay a little less.'],
    ['Parfait pour commencer un samedi.', 'A perfect start to a Saturday.'],
    ['Il en reste rarement après seize heures.', 'There is rarely any left after four.'],
    ['On vous reconnaîtra dès la deuxième visite.', 'They will know you by your second visit.'],
  ],
  // Returns the contact section followed by the cups section, and makes the draws in that order:
  // contact details, cup price, terrace. The price is an integer between 4 and 9 divided by two,
  // so it runs from 2 to 4.5 in steps of 0.5; a draw of 7 gives 3.5. Half of the places get a
  // terrace on average, and the others say so with an explicit false instead of lacking the
  // attribute. The same range holds for a bakery and a tea room, so a price per category would
  // need a lookup like `GLASS_PRICES` in the bars.
  sections: (place) => [
    contactSection(place),
    section(place.id, templates.cups, [
      a.cupPrice.value(place.random.integer(4, 9) / 2),
      a.terrace.value(place.random.chance(0.5)),
    ]),
  ],
};
