/*
 * Supplies fixed demo data as three exported arrays of event plans: markets, sporting events and
 * hands-on sessions. Each plan pairs bilingual texts, French first and English second, with a
 * venue string, a schedule, tag slugs and scene names. The schedule helpers are called inside the
 * array literals, so they run once, in array order, when the module loads, and `when` holds their
 * result. A field such as `price`, `programme`, `isFeatured` or `ownedBy` is present just where an
 * event needs it. Nothing here reads or changes shared state, so an entry can be edited without
 * touching its neighbours.
 */
import { type EventPlan, once, several, through, weekly } from './EventPlan';

/**
 * None of these events has a `price`: the key is left out instead of being set to 0. Day numbers
 * and hours have to agree with the prose. The bicycle fair, `once(11, 9, 8)`, starts at 9 and,
 * with 8 hours added, reaches 17, which covers both the morning drop-off and the afternoon pick-up
 * in its text. The makers' market uses `through(5, 6, 10, 19)`, with two day numbers before two
 * hours, while `several([3, 4], 8, 10)` takes its days as a list. Apostrophes are typographic (’)
 * because a straight one would end the single-quoted string.
 */
export const markets: EventPlan[] = [
  {
    name: ['Marché du Plateau', 'Plateau Market'],
    text: [
      'Quatre-vingts étals, dont la moitié tenus par ceux qui ont planté. Le fromager fait goûter, le poissonnier raconte, l’accordéoniste se répète.',
      'Eighty stalls, half of them run by the people who did the planting. The cheesemonger offers tastes, the fishmonger tells tales, the accordionist repeats himself.',
    ],
    at: 'Grande rue du Plateau',
    when: weekly(0, 7, 6, 10),
    tags: ['outdoors', 'children'],
    scenes: ['market', 'bakery'],
    isFeatured: true,
  },
  {
    name: ['Marché de l’après-travail', 'After-Work Market'],
    text: [
      'Des légumes, du pain, un verre de blanc : tout ce qu’il faut pour ne pas refaire des pâtes ce soir.',
      'Vegetables, bread and a glass of white: all you need to avoid pasta again tonight.',
    ],
    at: 'La Halle Neuve',
    when: weekly(4, 17, 4),
    tags: ['outdoors'],
    scenes: ['market', 'wineRack'],
  },
  {
    name: ['Bouquinistes du Courant', 'Booksellers on the Quay'],
    text: [
      'Deux cents mètres de caisses vertes le long de l’eau. Les bonnes affaires partent avant dix heures, les bonnes discussions après.',
      'Two hundred metres of green boxes along the water. The bargains go before ten, the good conversations start after.',
    ],
    at: 'Quai du Courant',
    when: weekly(6, 9, 9, 8),
    tags: ['outdoors'],
    scenes: ['bookshelf', 'waterside'],
  },
  {
    name: ['Grande Brocante des Platanes', 'The Great Plane Tree Flea Market'],
    text: [
      'Chaque famille vide son grenier sous le même arbre depuis trente ans. On marchande, mais en souriant.',
      'Every family has emptied its attic under the same tree for thirty years. You may haggle, with a smile.',
    ],
    at: 'Rue des Platanes',
    when: several([3, 4], 8, 10),
    tags: ['outdoors', 'children'],
    scenes: ['clothesRail', 'market'],
  },
  {
    name: ['Marché des Créateurs', 'Makers’ Market'],
    text: [
      'Quarante ateliers sortent leurs tables dans la cour. Le plus difficile est de n’acheter que des cadeaux pour les autres.',
      'Forty workshops bring their tables out into the courtyard. The hard part is to buy presents only for others.',
    ],
    at: 'Cour aux Galeries',
    when: through(5, 6, 10, 19),
    tags: ['outdoors'],
    scenes: ['ceramics', 'courtyard'],
  },
  {
    name: ['Bourse aux Vélos', 'Bicycle Fair'],
    text: [
      'On dépose son vieux vélo le matin, on repart avec celui d’un autre l’après-midi. Gonflage et conseils gratuits.',
      'Leave your old bicycle in the morning and ride off on somebody else’s in the afternoon. Free air and advice.',
    ],
    at: 'Les Halles du Cordonnier',
    when: once(11, 9, 8),
    tags: ['outdoors', 'participate'],
    scenes: ['garden', 'market'],
  },
];

/**
 * Each event here has a price. In the staircase race, the times in `programme` are plain text and
 * do not follow `when`: `once(7, 9, 4)` starts at 9 with the children and reaches 13, after the
 * soup at noon, so moving the start means editing both language versions by hand. `#item.name#` is
 * an ordinary part of a quoted string, which JavaScript leaves as it is; keep it intact in both
 * languages. Hours plus length may pass 24: the swim's 21 and 4 give 25, or 1 am on the next day.
 */
export const matches: EventPlan[] = [
  {
    name: ['Les Gravières – Vieux-Fort', 'Les Gravières v Vieux-Fort'],
    text: [
      'Le derby du sud : deux quartiers, un pont et quarante ans de mauvaise foi. Les tribunes chantent dès l’échauffement.',
      'The southern derby: two neighbourhoods, one bridge and forty years of grudges. The stands sing from the warm-up on.',
    ],
    at: 'Stade des Gravières',
    when: once(1, 17, 2),
    price: 7,
    tags: ['outdoors', 'children'],
    scenes: ['pitch'],
    isFeatured: true,
  },
  {
    name: ['Course des Escaliers', 'The Staircase Race'],
    text: [
      'Mille deux cent quatorze marches, trois collines, un seul tee-shirt. On peut aussi venir pour applaudir en haut.',
      'One thousand two hundred and fourteen steps, three hills, one T-shirt. You may also come just to cheer at the top.',
    ],
    at: 'Montée du Perron',
    programme: [
      '<p>Le jour de la course :</p><ul><li>8 h, retrait des dossards</li><li>9 h, départ des enfants</li><li>10 h, <b>#item.name#</b></li><li>12 h, soupe pour tous</li></ul>',
      '<p>On the day:</p><ul><li>8 am, collect your number</li><li>9 am, the children start</li><li>10 am, <b>#item.name#</b></li><li>noon, soup for everyone</li></ul>',
    ],
    when: once(7, 9, 4),
    price: 10,
    tags: ['outdoors', 'participate'],
    scenes: ['stairway', 'viewpoint'],
  },
  {
    name: ['Open de Bloc des Verriers', 'Verriers Bouldering Open'],
    text: [
      'Quarante blocs neufs, quatre heures pour essayer. Finale en musique à la tombée de la nuit.',
      'Forty new problems, four hours to try them. The final is climbed to music at nightfall.',
    ],
    at: 'Bloc des Verriers',
    when: once(6, 14, 8),
    price: 12,
    tags: ['participate'],
    scenes: ['climbing'],
  },
  {
    name: ['Nage de Minuit', 'Midnight Swim'],
    text: [
      'Le grand bassin éteint ses néons et allume des bougies. Bonnets fluorescents prêtés à l’entrée.',
      'The big pool turns off its lights and lights its candles. Glowing caps are lent at the door.',
    ],
    at: 'Le Grand Bassin',
    when: once(4, 21, 4),
    price: 6,
    tags: ['participate'],
    scenes: ['pool'],
  },
  {
    name: ['Tournoi de boules des Platanes', 'Plane Tree Boules Tournament'],
    text: [
      'Inscription en triplette, lot unique : un saucisson de deux mètres.',
      'Enter in teams of three. The only prize is a sausage two metres long.',
    ],
    at: 'Boulodrome des Platanes',
    when: weekly(5, 18, 4),
    price: 3,
    tags: ['outdoors', 'participate'],
    scenes: ['boules', 'garden'],
  },
];

/**
 * The slug `participate` is in every entry, and the bird walk is the one session without a price.
 * Lengths can be fractions: the coffee tasting, `several([1, 8, 15], 17, 1.5)`, runs from 17:00 to
 * 18:30, on three days that are seven apart, so it keeps the same weekday. The bowl class shows
 * how text and schedule depend on each other: "Two hours at the wheel" matches the 2 in `weekly(6,
 * 14, 2)`, and changing one calls for changing the other in both languages. The cookery class sets
 * `ownedBy`, which the other sessions leave out.
 */
export const workshops: EventPlan[] = [
  {
    name: ['Passages secrets à la lanterne', 'Secret Passages by Lantern'],
    text: [
      'Une conteuse, une clé et neuf portes que vous n’auriez jamais poussées. Chaussures plates conseillées.',
      'A storyteller, a key and nine doors you would never have pushed. Wear flat shoes.',
    ],
    at: 'Passage du Fil-de-Soie',
    when: several([0, 2, 5, 7], 21, 2),
    price: 13,
    tags: ['outdoors', 'participate'],
    scenes: ['courtyard', 'oldTown'],
    isFeatured: true,
  },
  {
    name: ['Premier bol', 'Your First Bowl'],
    text: [
      'Deux heures de tour, de la boue jusqu’aux coudes et un bol de travers que vous garderez toute la vie.',
      'Two hours at the wheel, clay up to your elbows and a crooked bowl that you will keep for life.',
    ],
    at: 'Atelier Terre Cuite',
    when: weekly(6, 14, 2),
    price: 35,
    tags: ['participate'],
    scenes: ['ceramics'],
  },
  {
    name: ['Quenelles pour débutants', 'Quenelles for Beginners'],
    text: [
      'Marthe révèle sa recette, presque en entier. On cuisine ensemble, on mange ensemble, on fait la vaisselle ensemble.',
      'Marthe reveals her recipe, almost all of it. Cook together, eat together, wash up together.',
    ],
    at: 'Chez Marthe et Gustin',
    programme: [
      '<p>On apporte son tablier. <b>Sont compris</b> le brochet, les écrevisses et un pot de vin pour quatre.</p>',
      '<p>Bring an apron. <b>Included:</b> the pike, the crayfish and a jug of wine for every four.</p>',
    ],
    when: once(3, 10, 4),
    price: 48,
    tags: ['participate'],
    scenes: ['table', 'bakery'],
    ownedBy: 'professional',
  },
  {
    name: ['Dessiner les toits', 'Drawing the Roofs'],
    text: [
      'Un carnet, un crayon, mille cheminées. Une illustratrice vous apprend à n’en dessiner que dix.',
      'A sketchbook, a pencil, a thousand chimneys. An illustrator teaches you to draw just ten.',
    ],
    at: 'Esplanade de la Colline',
    when: weekly(0, 10, 2),
    price: 15,
    tags: ['outdoors', 'participate'],
    scenes: ['viewpoint'],
  },
  {
    name: ['Oiseaux du matin', 'Morning Birds'],
    text: [
      'On se tait, on tend l’oreille et l’on apprend à reconnaître huit voix. Jumelles et thermos prêtés.',
      'Keep quiet, listen, and learn to tell eight voices apart. Binoculars and flasks are lent.',
    ],
    at: 'Étang des Hérons',
    when: once(8, 7, 2),
    tags: ['outdoors', 'children', 'participate'],
    scenes: ['waterside', 'garden'],
  },
  {
    name: ['Le Goût du Café', 'A Taste for Coffee'],
    text: [
      'Six tasses, aucun sucre, beaucoup de grimaces puis une révélation.',
      'Six cups, no sugar, plenty of funny faces and then a revelation.',
    ],
    at: 'Café de la Petite Halle',
    when: several([1, 8, 15], 17, 1.5),
    price: 18,
    tags: ['participate', 'seated'],
    scenes: ['coffee'],
  },
  {
    name: ['Couture de secours', 'Emergency Sewing'],
    text: [
      'Apportez le pantalon que vous n’osez plus mettre. On le répare avec vous, pas pour vous.',
      'Bring the trousers you no longer dare to wear. We mend them with you, not for you.',
    ],
    at: 'La Soie et le Fil',
    when: weekly(4, 18, 2),
    price: 10,
    tags: ['participate'],
    scenes: ['clothesRail'],
  },
];
