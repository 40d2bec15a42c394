/*
 * Supplies the names, texts and sections for the museums, theatres, cinemas and galleries of the
 * demo. Nearly all of it is data; `sections` is the one function, and it takes an item's ID, a
 * generator and the kind. Every text is a pair with French first and English second, so a change
 * to one needs the same change in the other. A description has a lead of the kind, then a detail
 * and an ending of the family, so each sentence has to stand on its own.
 */
import { attributes as a, section, templates } from '../catalogue/attributes';
import { contactSection } from './contactSection';
import type { PlaceFamily } from './PlaceFamily';

/**
 * Each lead has `{special}` in both languages, and one speciality of the same kind takes its
 * place: 'Two screens, proper seats and {special}.' with 'restored prints' becomes 'Two screens,
 * proper seats and restored prints.' Specialities therefore begin in lower case, have no full stop
 * and must fit every lead of their kind. Details and endings are shared, so they must suit a
 * cinema as well as a museum. Only the galleries are tied to certain quarters.
 */
export const culture: PlaceFamily = {
  kinds: [
    {
      category: 'museums',
      spots: [
        { name: 'Musée de la Soie Vivante', pictures: 7 },
        'Musée des Deux Fleuves',
        'Maison des Marionnettes',
        'Musée du Premier Projecteur',
        'Cabinet des Miniatures',
        'Musée des Métiers à Tisser',
        'Maison Ambroise-Colas',
        'Musée des Cloches et Carillons',
        'La Réserve aux Automates',
        'Muséum des Collines',
        'Musée de l’Imprimeur',
        'Maison des Confluents',
      ],
      hours: ['museum'],
      tags: [],
      scenes: ['gallery', 'courtyard', 'gallery'],
      leads: [
        [
          'Trois étages pour comprendre la ville, et {special} pour s’en souvenir.',
          'Three floors to understand the city, and {special} to remember it by.',
        ],
        [
          'On entre pour s’abriter, on ressort avec {special} plein les yeux.',
          'You come in out of the rain and leave with {special} on your mind.',
        ],
        [
          'Une collection patiente, sauvée par des voisins, dont {special}.',
          'A patient collection saved by neighbours, among them {special}.',
        ],
      ],
      specials: [
        ['un métier à tisser qui claque encore', 'a loom that still clatters'],
        ['une maquette de la ville en 1650', 'a model of the city in 1650'],
        ['des étoffes brodées d’oiseaux', 'cloth embroidered with birds'],
        ['une horloge qui compte les crues', 'a clock that counts the floods'],
        ['un théâtre de poche avec ses coulisses', 'a pocket theatre, wings and all'],
      ],
    },
    {
      category: 'theatres',
      spots: [
        'Théâtre du Perron',
        'La Petite Coulisse',
        'Théâtre des Navettes',
        'Le Rideau de Fer',
        'Salle Honorine',
        'La Scène du Tonnelier',
        'Théâtre de l’Écluse',
        'L’Atelier des Saltimbanques',
      ],
      hours: ['evening'],
      tags: [],
      scenes: ['stage', 'theatreFront', 'stage'],
      leads: [
        ['Cent places, une bonne acoustique et {special}.', 'A hundred seats, good acoustics and {special}.'],
        [
          'La troupe accueille elle-même le public, puis joue {special}.',
          'The company greets the audience itself, then performs {special}.',
        ],
      ],
      specials: [
        ['des textes que l’on n’entend nulle part ailleurs', 'texts you will hear nowhere else'],
        ['une création par mois', 'a new piece every month'],
        ['des classiques remis à nu', 'classics stripped to the bone'],
      ],
    },
    {
      category: 'cinemas',
      spots: [
        'Cinéma Le Projectionniste',
        'L’Étoile du Nord-Est',
        'Cinéma du Premier-Film',
        'Le Balcon Rouge',
        'Les Toiles du Plateau',
        'Ciné Passerelle',
        'Le Petit Lumineux',
      ],
      hours: ['evening'],
      tags: [],
      scenes: ['cinema', 'cinema', 'theatreFront'],
      leads: [
        ['Deux salles, de vrais fauteuils et {special}.', 'Two screens, proper seats and {special}.'],
        ['Un cinéma de quartier qui ose {special}.', 'A neighbourhood cinema that dares to show {special}.'],
      ],
      specials: [
        ['des films en version originale', 'films in their own language'],
        ['une séance pour bébés le mardi', 'a screening with babies on Tuesdays'],
        ['des copies restaurées', 'restored prints'],
      ],
    },
    {
      category: 'galleries',
      spots: [
        'Galerie Bleu de Travail',
        'Mur Blanc, Murs Voisins',
        'Galerie Ninon Vernay',
        'L’Accrochage',
        'La Verrière',
        'Galerie du Puits',
        'Papier Sensible',
        'Espace Contre-Jour',
        'Galerie Quatre Mains',
      ],
      quarters: ['slopes', 'peninsula', 'slopes', 'park-side', 'east-bank'],
      hours: ['shop', 'museum'],
      tags: [],
      scenes: ['gallery', 'ceramics'],
      leads: [
        [
          'Un ancien atelier devenu galerie, où l’on découvre {special}.',
          'A former workshop turned gallery, the place to discover {special}.',
        ],
        [
          'On sonne, on entre, on tombe sur {special}.',
          'Ring, step in, and find yourself in front of {special}.',
        ],
        [
          'Le vernissage du jeudi est ouvert à tous ; en ce moment, {special}.',
          'Thursday openings are for everyone; at the moment, {special}.',
        ],
      ],
      specials: [
        ['de jeunes peintres de la région', 'young painters of the region'],
        ['des photographies tirées à la main', 'photographs printed by hand'],
        ['des gravures grand format', 'large prints'],
        ['des sculptures en papier', 'sculptures made of paper'],
      ],
    },
  ],
  details: [
    [
      'La visite se fait à son rythme, sans flèches au sol.',
      'You wander at your own pace, with no arrows on the floor.',
    ],
    [
      'Un carnet attend les dessins des enfants à l’entrée.',
      'A sketchbook by the entrance waits for children’s drawings.',
    ],
    [
      'L’équipe connaît mille histoires : posez une question, n’importe laquelle.',
      'The staff know a thousand stories: ask a question, any question.',
    ],
    ['Le bâtiment à lui seul mérite le détour.', 'The building alone is worth the trip.'],
    ['Un petit café se cache au fond de la cour.', 'A little café hides at the back of the courtyard.'],
    ['Le programme change plus souvent que la météo.', 'The programme changes more often than the weather.'],
    [
      'Les bancs sont confortables, ce qui est plus rare qu’on ne croit.',
      'The benches are comfortable, which is rarer than you think.',
    ],
  ],
  endings: [
    ['Comptez une petite heure.', 'Allow a good hour.'],
    ['Venez en semaine pour l’avoir à vous.', 'Come on a weekday to have it to yourself.'],
    ['Le billet donne droit à une deuxième visite.', 'Your ticket is good for a second visit.'],
    ['Les vélos se garent dans la cour.', 'Bicycles can be left in the courtyard.'],
    [
      'On y retourne rien que pour l’odeur du bois ciré.',
      'You will come back just for the smell of waxed wood.',
    ],
  ],
  // Both sections get the same item ID, from which `contactSection` also makes the e-mail and web
  // addresses. The generator is passed in rather than created here, so the results depend on how
  // many numbers were drawn from it before. Adding, removing or moving a draw changes the values
  // that follow.
  sections: (id, random, { category }) => {
    // Galleries cost nothing, and about one in five of the other places is free too. The `||`
    // stops at the first true side, so a gallery draws no number here. The name has to match the
    // `category` above: if it were renamed only there, most galleries would get an entry price.
    const isFree = category === 'galleries' || random.chance(0.2);
    // The contact section comes first and takes its draws first. The visit section uses the one
    // `isFree` for both values, so that a place marked as free has the price 0; asking `chance`
    // twice could make them contradict each other. The transport text is passed as an extra value
    // and ends up behind the step-free entry.
    return [
      contactSection(id, random, [
        a.transport.value([
          'Bus et vélos en libre-service à deux minutes',
          'Buses and shared bicycles two minutes away',
        ]),
      ]),
      section(id, templates.visit, [
        a.free.value(isFree),
        a.entryPrice.value(isFree ? 0 : random.whole(5, 18)),
      ]),
    ];
  },
};
