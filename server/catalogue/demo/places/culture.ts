/*
 * Supplies the demo data for museums, theatres, cinemas, galleries and studios, and builds their
 * contact and visit sections. Leads and specials combine within a kind, though some museums bring
 * a special of their own that suits their name. Museums also have their own `details` and
 * `endings` next to the shared ones at the bottom. The `sections` function decides first whether
 * entry is free and derives both the flag and the price from that one decision, so the two cannot
 * contradict each other.
 */
import { attributes as a, section, templates } from '../attributes';
import { contactSection, wayThere } from './contactSection';
import type { PlaceFamily } from './PlaceFamily';

/**
 * The special of a single museum has to fit the same leads as the general ones, for example after
 * “on reste pour” and after “dont”. It is a French and English pair as well. The sentences about
 * the little café and about coming on a weekday stand both in the museum lists and in the shared
 * lists, so a change of wording has to be made twice. Galleries name `slopes` twice among five
 * quarters, which gives it two chances in five in a uniform pick; removing the duplicate would
 * spread them more evenly. The `tags` are empty for all five kinds.
 */
export const culture: PlaceFamily = {
  kinds: [
    {
      category: 'museums',
      spots: [
        { name: 'Musée de la Soie Vivante', imageCount: 7 },
        'Musée des Deux Fleuves',
        {
          name: 'Maison des Marionnettes',
          covers: ['stage'],
          special: ['un théâtre de poche avec ses coulisses', 'a pocket theatre, wings and all'],
        },
        {
          name: 'Musée du Premier Projecteur',
          covers: ['cinema'],
          special: ['une lanterne magique qui marche encore', 'a magic lantern that still works'],
        },
        'Cabinet des Miniatures',
        {
          name: 'Musée des Métiers à Tisser',
          special: ['un métier à tisser qui claque encore', 'a loom that still clatters'],
        },
        'Maison Ambroise-Colas',
        {
          name: 'Musée des Cloches et Carillons',
          special: ['un carillon que l’on joue soi-même', 'a peal of bells that you may play yourself'],
        },
        { name: 'La Réserve aux Automates', special: ['un canard mécanique', 'a mechanical duck'] },
        {
          name: 'Muséum des Collines',
          special: ['une baleine venue de très loin', 'a whale that came a very long way'],
        },
        {
          name: 'Musée de l’Imprimeur',
          special: ['une presse qui sent encore l’encre', 'a press that still smells of ink'],
        },
        'Maison des Confluents',
      ],
      quarters: ['old-town', 'peninsula', 'plateau', 'slopes', 'park-side'],
      hours: ['museum'],
      tags: [],
      covers: ['gallery', 'courtyard', 'ceramics'],
      leads: [
        [
          'Trois étages pour comprendre la ville, et {special} pour s’en souvenir.',
          'Three floors to understand the city, and {special} to remember it by.',
        ],
        [
          'On entre pour s’abriter, on reste pour {special}.',
          'You come in out of the rain and stay for {special}.',
        ],
        [
          'Une collection patiente, sauvée par des voisins, dont {special}.',
          'A patient collection, rescued by the neighbours, that includes {special}.',
        ],
      ],
      specials: [
        ['un métier à tisser qui claque encore', 'a loom that still clatters'],
        ['une maquette de la ville en 1650', 'a model of the city in 1650'],
        ['des étoffes brodées d’oiseaux', 'cloth embroidered with birds'],
        ['une horloge qui compte les crues', 'a clock that counts the floods'],
        ['un escalier peint à la main', 'a staircase painted by hand'],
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
        ['Un petit café se cache au fond de la cour.', 'A little café hides at the back of the courtyard.'],
      ],
      endings: [
        ['Comptez une bonne heure.', 'Allow a good hour.'],
        ['Venez en semaine pour l’avoir à vous.', 'Come on a weekday to have it to yourself.'],
        ['Le billet donne droit à une deuxième visite.', 'Your ticket is good for a second visit.'],
        [
          'On y retourne rien que pour l’odeur du bois ciré.',
          'You will come back just for the smell of waxed wood.',
        ],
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
      covers: ['stage', 'theatreFront'],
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
      covers: ['cinema'],
      surroundings: ['theatreFront'],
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
      covers: ['gallery', 'ceramics', 'mural'],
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
          'Le vernissage du jeudi est ouvert à tous\u00a0; en ce moment, {special}.',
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
    {
      category: 'studios',
      spots: [
        'Atelier Léonie Marchand',
        'Les Établis de la Cour',
        'La Presse à Bras',
        'Atelier Terre et Sel',
      ],
      quarters: ['workshops'],
      hours: ['shop'],
      tags: [],
      covers: ['ceramics', 'mural', 'gallery'],
      leads: [
        [
          'L’atelier reste ouvert pendant le travail, et l’on repart avec {special}.',
          'The studio stays open while they work, and you leave with {special}.',
        ],
      ],
      specials: [
        ['une gravure encore humide', 'a print that is still wet'],
        ['un bol à son nom', 'a bowl with your name on it'],
      ],
    },
  ],
  details: [
    ['Le bâtiment à lui seul mérite le détour.', 'The building alone is worth the trip.'],
    ['Un petit café se cache au fond de la cour.', 'A little café hides at the back of the courtyard.'],
    ['Le programme change plus souvent que la météo.', 'The programme changes more often than the weather.'],
    [
      'On est bien assis, ce qui est plus rare qu’on ne croit.',
      'The seats are comfortable, which is rarer than you think.',
    ],
    ['L’équipe aime qu’on lui demande son avis.', 'The staff love to be asked what they think.'],
  ],
  endings: [
    ['Venez en semaine pour l’avoir à vous.', 'Come on a weekday to have it to yourself.'],
    ['Les vélos se garent dans la cour.', 'Bicycles can be left in the courtyard.'],
    ['On en discute ensuite sur le trottoir.', 'The talk goes on outside on the pavement.'],
  ],
  // Builds the sections of one cultural place. The order of the draws is not the order of the
  // output: the free entry of a museum is drawn first, then the transport, then the contact
  // details and last the price. The transport comes before the phone digits because
  // `wayThere(random)` is an argument and is evaluated before the body of `contactSection` runs,
  // even though its attribute ends up at the end of that section.
  sections: (place) => {
    // The same `random` object goes to `wayThere`, to `contactSection` through `place`, and to the
    // price, so they all share one sequence.
    const { id, random, category } = place;
    // Galleries and studios are always free, museums in about one case in five, theatres and
    // cinemas never. The operators short-circuit, so only a museum spends a draw here. Dropping
    // the category check in front of `random.chance` would make some theatres and cinemas free,
    // and it would also shift their later draws. The result is kept in a constant because it is
    // used twice below; calling `random.chance` a second time could give a different answer.
    const isFree =
      ['galleries', 'studios'].includes(category) || (category === 'museums' && random.chance(0.2));
    // A free place still gets an entry price, namely 0, so both attributes are present for every
    // place in this family. Only paying places draw a price, an integer between 5 and 18. A
    // gallery therefore yields true and 0, and a theatre that draws 12 yields false and 12. Anyone
    // who changes one of the two lines should keep them tied to `isFree`.
    return [
      contactSection(place, [wayThere(random)]),
      section(id, templates.visit, [
        a.free.value(isFree),
        a.entryPrice.value(isFree ? 0 : random.integer(5, 18)),
      ]),
    ];
  },
};
