/*
 * Holds the wording and choices for four kinds of demo places: food halls, book and record shops,
 * makers and vintage shops. It is plain data except for the function at the end, which builds the
 * sections of a place. A spot is either a bare name or an object that adds a special, covers, an
 * image count or a position to the name. Text pairs hold French first and English second. The
 * leads leave a {special} gap in both languages and the specials are phrases worded to fill it,
 * while details and endings are whole sentences.
 */
import type { Texts } from '../../../demo/texts';
import { contactSection } from './contactSection';
import type { PlaceFamily } from './PlaceFamily';

/**
 * Three spots under books_records share this pair: Disques Face B, Le Sillon Voisin and Vinyle et
 * Vermicelle. The specials of that kind speak of a book, a stack of books and a map, so these
 * record shops carry a phrase of their own along with the record cover. It has to fit every lead
 * of the kind in both languages: the second one then reads "An armchair, a ladder, a cat and a
 * record you can hear on the spot." All three spots hold the same array, so changing it in place
 * would change them together.
 */
const record: Texts = ['un disque que l’on écoute sur place', 'a record you can hear on the spot'];

/**
 * Keep {special} in both halves of each lead. Write a new special as a phrase without a capital
 * (names aside) or a full stop, because the gap falls inside a sentence: "You rummage, you laugh,
 * you leave with {special}." takes "the flowery dresses". Leads and specials are listed
 * separately, so each special should read well in each lead of its kind. Only food_halls has
 * details of its own beside those of the family, and only makers names quarters, with slopes
 * listed twice. In withCovers, scenes ending in Front count as one look, so boutiqueFront and
 * bookshopFront are no variation there.
 */
export const shops: PlaceFamily = {
  kinds: [
    {
      category: 'food_halls',
      spots: [
        { name: 'Les Halles du Cordonnier', imageCount: 6 },
        'Épicerie Chez Salomé',
        'La Halle Neuve',
        {
          name: 'Fromagerie des Deux Sœurs',
          special: ['le saint-marcellin qui s’échappe', 'the Saint-Marcellin that runs away'],
        },
        {
          name: 'Au Bonheur des Bocaux',
          special: ['les lentilles vendues au poids', 'lentils sold by weight'],
        },
        {
          name: 'Le Comptoir du Safran',
          special: ['les épices moulues à la demande', 'spices ground while you wait'],
        },
        { name: 'Maison Ravigote', special: ['le pâté en croûte du samedi', 'Saturday’s pâté en croûte'] },
        'L’Épicerie du Bout de la Rue',
        { name: 'La Poissonnerie d’en Haut', special: ['la truite fumée maison', 'the house-smoked trout'] },
      ],
      hours: ['morning', 'shop'],
      tags: ['organic', 'gifts', 'made_in_lyon'],
      covers: ['market', 'bakery'],
      surroundings: ['boutiqueFront'],
      leads: [
        ['On goûte avant d’acheter, surtout {special}.', 'You taste before you buy, above all {special}.'],
        [
          'Des étals serrés, des conseils de cuisson et {special}.',
          'Crowded stalls, cooking tips and {special}.',
        ],
      ],
      specials: [
        ['les fromages de chèvre du Pilat', 'goat’s cheeses from the Pilat hills'],
        ['les épices moulues à la demande', 'spices ground while you wait'],
        ['les légumes cueillis à l’aube', 'vegetables picked at dawn'],
        ['la charcuterie du voisin', 'charcuterie from the neighbour'],
      ],
      details: [
        ['Les recettes s’échangent dans la file.', 'Recipes are swapped in the queue.'],
        [
          'Rien ne vient de plus loin que les montagnes que l’on voit d’ici.',
          'Nothing comes from further than the mountains you can see from here.',
        ],
        ['Les arrivages ont lieu le jeudi matin.', 'New things arrive on Thursday mornings.'],
      ],
    },
    {
      category: 'books_records',
      spots: [
        'Librairie La Page Cornée',
        'Les Mots Passants',
        { name: 'Disques Face B', covers: ['record'], special: record },
        'Librairie du Chat Debout',
        { name: 'Le Sillon Voisin', covers: ['record'], special: record },
        'Bulles et Phylactères',
        'La Nuit des Romans',
        { name: 'Vinyle et Vermicelle', covers: ['record'], special: record },
        'Librairie Marguerite',
      ],
      hours: ['shop'],
      tags: ['gifts', 'second_hand'],
      covers: ['bookshelf', 'bookshopFront'],
      surroundings: ['coffee'],
      leads: [
        [
          'Décrivez votre dernier coup de cœur : on vous tendra {special}.',
          'Describe the last thing you loved: they will hand you {special}.',
        ],
        ['Un fauteuil, une échelle, un chat et {special}.', 'An armchair, a ladder, a cat and {special}.'],
        [
          'Trois pièces en enfilade où dénicher {special}.',
          'Three rooms in a row in which to hunt down {special}.',
        ],
      ],
      specials: [
        ['le livre que vous ne cherchiez pas', 'the book you were not looking for'],
        ['une pile de livres de petits éditeurs', 'a stack of books from small presses'],
        ['une carte ancienne du quartier', 'an old map of the quarter'],
      ],
    },
    {
      category: 'makers',
      spots: [
        'Atelier Terre Cuite',
        { name: 'La Soie et le Fil', covers: ['clothesRail'] },
        {
          name: 'Céramiques Oriane',
          special: ['des tasses qui tiennent dans la paume', 'cups that fit your palm'],
        },
        'Les Mains Bavardes',
        {
          name: 'Bijoux Bas Étage',
          covers: ['boutiqueFront'],
          special: ['des boucles d’oreilles en laiton', 'brass earrings'],
        },
        'Maison Passementière',
        { name: 'Savonnerie du Lavoir', special: ['des savons à la verveine', 'verbena soap'] },
        {
          name: 'Reliure Colas',
          covers: ['bookshelf'],
          special: ['des carnets cousus main', 'hand-sewn notebooks'],
        },
        {
          name: 'Atelier Chutes Libres',
          special: ['des sacs en chutes de voile', 'bags made from old sails'],
        },
        { name: 'Lumières de Papier', special: ['des lampes en papier plié', 'lamps of folded paper'] },
      ],
      quarters: ['slopes', 'plateau', 'old-town', 'slopes'],
      hours: ['shop'],
      tags: ['made_in_lyon', 'gifts'],
      covers: ['ceramics', 'boutiqueFront'],
      leads: [
        [
          'L’atelier est dans la boutique : on y voit naître {special}.',
          'The workshop is in the shop: watch {special} being made.',
        ],
        [
          'Pièces uniques, prix honnêtes, et {special} en vitrine.',
          'One-off pieces, honest prices, and {special} in the window.',
        ],
        ['Une créatrice, quatre outils et {special}.', 'One maker, four tools and {special}.'],
      ],
      specials: [
        ['des bols à l’émail bleu', 'bowls with a blue glaze'],
        ['des foulards tissés à l’ancienne', 'scarves woven the old way'],
        ['des carnets cousus main', 'hand-sewn notebooks'],
        ['des lampes en papier plié', 'lamps of folded paper'],
      ],
    },
    {
      category: 'vintage',
      spots: [
        // These two share an address, so their markers overlap on the map.
        { name: 'Friperie Deuxième Acte', at: { lat: 45.76882, lng: 4.83391 } },
        { name: 'Brocante du Premier Étage', at: { lat: 45.76882, lng: 4.83391 } },
        'Velours Côtelé',
        'La Malle de Pépé',
        'Années Folles, Prix Sages',
        { name: 'Chemises et Chimères', special: ['les chemises à grand col', 'the wide-collared shirts'] },
        'Le Grenier d’Augustine',
      ],
      hours: ['shop'],
      tags: ['second_hand', 'gifts'],
      covers: ['clothesRail', 'boutiqueFront'],
      leads: [
        [
          'Tout a déjà vécu, rien n’a l’air fatigué, surtout pas {special}.',
          'Everything has lived before and nothing looks tired, least of all {special}.',
        ],
        [
          'On fouille, on rit, on repart avec {special}.',
          'You rummage, you laugh, you leave with {special}.',
        ],
      ],
      specials: [
        ['les vestes en jean des années 80', 'the denim jackets from the eighties'],
        ['la vaisselle dépareillée', 'the mismatched china'],
        ['les robes à fleurs', 'the flowery dresses'],
        ['les lampes de bureau en laiton', 'the brass desk lamps'],
      ],
    },
  ],
  details: [
    ['La maison répare ce qu’elle vend.', 'They mend what they sell.'],
    [
      'On peut toucher à tout, et poser des questions idiotes.',
      'You may touch everything, and ask silly questions too.',
    ],
    [
      'On emballe les cadeaux dans de vieux plans de la ville.',
      'Presents are wrapped in old maps of the city.',
    ],
    ['Les arrivages ont lieu le jeudi matin.', 'New things arrive on Thursday mornings.'],
    [
      'La patronne se souvient de ce que vous avez acheté l’an dernier.',
      'The owner remembers what you bought last year.',
    ],
  ],
  endings: [
    ['Les cartes sont acceptées, les sourires aussi.', 'Cards are welcome, and so are smiles.'],
    ['Prévoyez un sac solide.', 'Bring a sturdy bag.'],
    ['Impossible de repartir les mains vides.', 'Nobody leaves empty-handed.'],
    ['Le samedi, il y a un peu d’attente.', 'Expect a short wait on Saturdays.'],
  ],
  // The sections come from a function rather than from data, because the contact section is made
  // from the place that is passed in. The category isn't looked at, so a food hall and a vintage
  // shop both get exactly one section. The sport family uses the same hook to put a training
  // section after the contact one, which is the pattern to follow if shops ever need more. The
  // result has to stay an array even with a single entry.
  sections: (place) => [contactSection(place)],
};
