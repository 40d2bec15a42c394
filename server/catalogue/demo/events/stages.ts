/*
 * Supplies the demo's stage shows and exhibitions as two exported arrays of event plans. The two
 * differ mainly in time: shows have a starting hour on one day, on listed days or every week,
 * while exhibitions stay open over a range of days. In both, day numbers lie before, on and after
 * day 0, so past, current and future events are all represented. Some entries are deliberately
 * sparse, with one language or an empty tag list, and code that reads the plans has to cope with
 * them. The schedules are worked out once, as the module loads.
 */
import { type EventPlan, once, several, through, weekly } from './EventPlan';

export const stagePlays: EventPlan[] = [
  {
    name: ['La Concierge et le Dragon', 'The Caretaker and the Dragon'],
    text: [
      'Un dragon s’installe au sixième étage\u00a0; la concierge trouve qu’il fait trop de bruit. Une fable drôle et tendre sur l’art de vivre ensemble.',
      'A dragon moves in on the sixth floor; the caretaker finds him far too noisy. A funny, tender fable about living together.',
    ],
    at: 'Théâtre du Perron',
    when: several([0, 1, 2, 3, 4], 20, 2),
    price: 19,
    tags: ['seated', 'children'],
    scenes: ['stage'],
    isFeatured: true,
  },
  {
    name: ['Trois Sœurs et un Canapé', 'Three Sisters and a Sofa'],
    text: [
      'Un héritage, un seul meuble, aucune entente possible. Le succès de la saison dernière revient avec un canapé neuf.',
      'One inheritance, one piece of furniture, no hope of agreement. Last season’s hit returns with a new sofa.',
    ],
    at: 'La Petite Coulisse',
    when: several([2, 3, 9, 10], 20.5, 2),
    price: 16,
    tags: ['seated'],
    scenes: ['stage', 'theatreFront'],
  },
  {
    name: ['Corps de ville', 'City Bodies'],
    text: [
      'Huit danseurs rejouent une matinée de marché, minute par minute. Les melons sont vrais, les portés aussi.',
      'Eight dancers re-enact a market morning minute by minute. The melons are real, and so are the lifts.',
    ],
    at: 'Théâtre des Navettes',
    when: several([5, 6, 7], 19.5, 2),
    price: 22,
    tags: ['seated'],
    scenes: ['stage', 'market'],
  },
  {
    name: ['Match d’improvisation', 'Improvisation Match'],
    text: [
      'Deux équipes, un arbitre de mauvaise foi et vos idées sur des bouts de papier. Chaussons à lancer fournis.',
      'Two teams, one unfair referee and your ideas on scraps of paper. Slippers to throw are provided.',
    ],
    at: 'Salle Honorine',
    when: weekly(2, 20, 2),
    price: 8,
    tags: ['seated', 'participate'],
    scenes: ['stage', 'beers'],
  },
  {
    name: ['Marionnettes de poche', 'Pocket Puppets'],
    text: [
      'Un théâtre qui tient dans une valise, pour des spectateurs qui tiennent sur des genoux. Dès trois ans.',
      'A theatre that fits in a suitcase, for an audience that fits on your lap. From three years old.',
    ],
    at: 'Maison des Marionnettes',
    when: weekly(3, 15, 1, 8),
    price: 5,
    tags: ['seated', 'children'],
    scenes: ['stage', 'gallery'],
  },
  {
    name: ['Stand-up au Comptoir', 'Stand-up at the Bar'],
    text: [
      'Cinq humoristes essaient leurs nouvelles blagues. Les bonnes restent, les autres paient la tournée.',
      'Five comedians try out new jokes. The good ones stay; the others buy the round.',
    ],
    at: 'La Chope à Ninon',
    when: weekly(1, 20, 2),
    tags: ['seated'],
    scenes: ['microphone', 'beers'],
  },
  {
    name: ['Ballet sur le Belvédère', 'Ballet on the Belvedere'],
    text: [
      'Au petit matin, douze danseuses et toute la ville en décor. Le café est chaud, les places sont des marches.',
      'Twelve dancers early in the morning, with the whole city for scenery. The coffee is hot and the seats are steps.',
    ],
    at: 'Belvédère des Canisses',
    when: once(8, 8, 2),
    tags: ['outdoors', 'seated'],
    scenes: ['viewpoint', 'stage'],
  },
  {
    name: ['Les Adieux de Monsieur Paul', 'Farewell to Monsieur Paul'],
    text: ['Dernière représentation d’un monologue joué trois cents fois. Merci à tous ceux qui étaient là.'],
    at: 'Théâtre de l’Écluse',
    when: once(-1, 20, 2),
    price: 15,
    tags: ['seated'],
    scenes: ['stage'],
  },
];

/**
 * All exhibitions use `through`, and their ranges cover each position relative to day 0: -20 to 70
 * is running, 0 to 44 starts on the day itself, 3 to 60 is still to come and -60 to -3 has ended.
 * Moving a boundary across 0 therefore changes which case an entry represents. Four entries give
 * just the two days, while the other three add the hours 11 and 19. The portraits have `tags: []`,
 * so no tag selection matches them; the key is still present, and the list can be iterated without
 * a check.
 */
export const exhibitions: EventPlan[] = [
  {
    name: ['Soie, sueur et révolte', 'Silk, Sweat and Revolt'],
    text: [
      'Comment un quartier d’ouvriers a habillé l’Europe puis changé la loi. Des outils, des lettres, et un métier que l’on peut essayer.',
      'How a quarter of workers dressed Europe and then changed the law. Tools, letters, and a loom that you may try.',
    ],
    at: 'Musée de la Soie Vivante',
    when: through(-20, 70),
    price: 9,
    tags: ['children'],
    scenes: ['gallery', 'ceramics'],
    isFeatured: true,
  },
  {
    name: ['Le Rhône vu de la Lune', 'The Rhône Seen from the Moon'],
    text: [
      'Trente photographies prises de très haut, imprimées en très grand. On s’allonge par terre pour les regarder.',
      'Thirty photographs taken from very high up and printed very large. You lie on the floor to look at them.',
    ],
    at: 'Musée des Deux Fleuves',
    when: through(-5, 31),
    price: 7,
    tags: ['children'],
    scenes: ['gallery', 'oldTown'],
  },
  {
    name: ['Portraits de gens pressés', 'Portraits of People in a Hurry'],
    text: [
      'Ninon Vernay a peint les voyageurs du métro entre deux stations. Chaque toile a pris quatre minutes, pas une de plus.',
      'Ninon Vernay painted metro passengers between two stations. Each canvas took four minutes and not one more.',
    ],
    at: 'Galerie Ninon Vernay',
    when: through(-12, 18, 11, 19),
    tags: [],
    scenes: ['gallery'],
  },
  {
    name: ['Bleus de travail', 'Working Blues'],
    text: [
      'Cent vestes d’ouvriers et les histoires cousues dedans. Ouvrez les poches, elles sont faites pour ça.',
      'A hundred workers’ jackets and the stories sewn inside them. Open the pockets: that is what they are for.',
    ],
    at: 'Galerie Bleu de Travail',
    when: through(0, 44, 11, 19),
    tags: ['participate'],
    scenes: ['clothesRail', 'gallery'],
  },
  {
    name: ['Automates en liberté', 'Automata on the Loose'],
    text: [
      'Un canard qui digère, une diseuse de bonne aventure et un orchestre de singes. Remontés à la main trois fois par jour.',
      'A digesting duck, a fortune teller and an orchestra of monkeys. Wound up by hand three times a day.',
    ],
    at: 'La Réserve aux Automates',
    when: through(3, 60),
    price: 8,
    tags: ['children'],
    scenes: ['gallery', 'stage'],
  },
  {
    name: ['Papiers pliés, mondes dépliés', 'Folded Paper, Unfolded Worlds'],
    text: [
      'Une baleine de douze mètres en une seule feuille, et un atelier pour rater sa première grue.',
      'A twelve-metre whale made of a single sheet, and a workshop in which to fail at your first crane.',
    ],
    at: 'Papier Sensible',
    when: through(-30, 6, 11, 19),
    tags: ['children', 'participate'],
    scenes: ['gallery', 'ceramics'],
  },
  {
    name: ['La Ville en miniature', 'The City in Miniature'],
    text: [
      'Onze mille fenêtres, un tramway qui roule et, quelque part, votre immeuble. Loupe fournie.',
      'Eleven thousand windows, a tram that runs and, somewhere, your own house. Magnifying glass provided.',
    ],
    at: 'Cabinet des Miniatures',
    when: through(-60, -3),
    price: 6,
    tags: ['children'],
    scenes: ['gallery', 'viewpoint'],
  },
];
