/*
 * Supplies the demo's musical events as two exported arrays, one of single concerts and one of
 * festivals that often last several days. Day numbers are relative, with 0 as the reference day,
 * and a few are negative so that the catalogue also contains events that are over. The schedule
 * helpers turn these numbers into `when` while the module loads. Tags are slugs that also occur in
 * the demo's filters, where concerts draw on both the music and the atmosphere groups, and
 * festivals on atmosphere alone. Array order is kept as written, and both arrays open with a
 * featured event.
 */
import { type EventPlan, once, several, through, weekly } from './EventPlan';

/**
 * Each concert has exactly one genre slug, placed first, such as `jazz` or `world`, followed by
 * atmosphere slugs; the music filter is a single selection, so a concert without a genre would
 * match none of its choices. Hours may be fractions: the lunchtime quartet's `weekly(4, 12.5, 1,
 * 8)` starts at 12:30, and its one hour has room for the forty minutes in the text. Late nights
 * run past 24: `once(3, 23, 6)` gives 23 + 6 = 29, or 5 am on the following day. The first and
 * last concerts omit the length, and the last one, on day -2, is already over.
 */
export const concerts: EventPlan[] = [
  {
    name: ['Les Fleuves en crue', 'The Rivers Rising'],
    text: [
      'Onze cuivres, deux batteries et pas un seul micro. La fanfare la plus bruyante des quais joue chez elle, et le public finit toujours dans la rue derrière elle.',
      'Eleven brass players, two drum kits and not a single microphone. The loudest band on the quays plays at home, and the crowd always ends up following it down the street.',
    ],
    at: 'La Grande Navette',
    when: once(0, 20),
    price: 14,
    tags: ['world', 'dancing'],
    scenes: ['concert', 'festival'],
    isFeatured: true,
  },
  {
    name: ['Trio Solenza', 'Solenza Trio'],
    text: [
      'Piano, contrebasse et silences bien placés. Trois musiciens qui se connaissent depuis l’école improvisent autour de berceuses oubliées.',
      'Piano, double bass and well-placed silences. Three musicians who met at school improvise around forgotten lullabies.',
    ],
    at: 'Jazz Club du Perron',
    when: several([0, 1, 2], 21, 2),
    price: 12,
    tags: ['jazz', 'seated'],
    scenes: ['concert', 'cocktail'],
  },
  {
    name: ['Nour et les Machines', 'Nour and the Machines'],
    text: [
      'Une voix, quatre synthétiseurs et un métier à tisser dont chaque claquement déclenche une boucle. À voir autant qu’à entendre.',
      'One voice, four synthesisers and a loom whose every clack sets off a loop. As much a sight as a sound.',
    ],
    at: 'Halle Salim-Benoît',
    when: once(2, 20.5),
    price: 18,
    tags: ['electronic', 'dancing'],
    scenes: ['concert', 'discoBall'],
    isFeatured: true,
  },
  {
    name: ['Chansons pour ceux qui rentrent tard', 'Songs for Those Who Come Home Late'],
    text: [
      'Élie Garance chante les derniers métros, les clés perdues et les voisins du troisième. Guitare sèche, humour pareil.',
      'Élie Garance sings of last metros, lost keys and the neighbours on the third floor. Dry guitar, drier jokes.',
    ],
    at: 'La Fabrique à Refrains',
    when: once(1, 20, 2),
    price: 10,
    tags: ['songs', 'seated'],
    scenes: ['concert', 'microphone'],
  },
  {
    name: ['Quatuor à l’heure du déjeuner', 'Lunchtime Quartet'],
    text: [
      'Quarante minutes de musique de chambre entre deux réunions. On peut venir avec son sandwich, à condition de le mâcher en mesure.',
      'Forty minutes of chamber music between two meetings. Bring your sandwich, as long as you chew in time.',
    ],
    at: 'Musée des Cloches et Carillons',
    when: weekly(4, 12.5, 1, 8),
    tags: ['classical', 'seated'],
    scenes: ['stage', 'gallery'],
  },
  {
    name: ['Ampli Rouge fête ses dix ans', 'Ten Years of Ampli Rouge'],
    text: [
      'Dix groupes, dix ans, dix minutes chacun. Les amplis seront rouges, les oreilles aussi : des bouchons vous attendent à l’entrée.',
      'Ten bands, ten years, ten minutes each. The amps will be red and so will your ears: plugs are waiting at the door.',
    ],
    at: 'L’Ampli Rouge',
    when: once(5, 19, 6),
    price: 16,
    tags: ['rock', 'dancing'],
    scenes: ['concert', 'beers'],
  },
  {
    name: ['Bal des Mariniers', 'The Boatmen’s Ball'],
    text: [
      'Accordéon, lampions et leçon de valse à dix-neuf heures pour celles et ceux qui ont oublié. Le pont de la péniche tient bon depuis 1952.',
      'Accordion, lanterns, and a waltz lesson at seven for those who have forgotten. The barge’s deck has held since 1952.',
    ],
    at: 'La Péniche Marinette',
    when: weekly(6, 19, 5),
    price: 6,
    tags: ['songs', 'dancing', 'outdoors'],
    scenes: ['riverboat', 'festival'],
  },
  {
    name: ['Kora sous les tilleuls', 'Kora Under the Lime Trees'],
    text: [
      'Moussa Keïra accorde ses vingt et une cordes pendant que le soleil descend. Apportez une couverture.',
      'Moussa Keïra tunes his twenty-one strings while the sun goes down. Bring a blanket.',
    ],
    at: 'Parc de la Grande Serre',
    when: once(4, 19, 2),
    tags: ['world', 'outdoors', 'children'],
    scenes: ['garden', 'concert'],
  },
  {
    name: ['Nuit modulaire', 'Modular Night'],
    text: [
      'Des câbles partout, des mélodies nulle part, puis soudain si. Six artistes, une seule table, pas d’ordinateur.',
      'Cables everywhere, melodies nowhere, and then all of a sudden there they are. Six artists, one table, no computers.',
    ],
    at: 'Neutrino',
    when: once(3, 23, 6),
    price: 12,
    tags: ['electronic', 'dancing'],
    scenes: ['discoBall', 'concert'],
  },
  {
    name: ['Les Voix du Plateau', 'Voices of the Plateau'],
    text: [
      'Soixante voisins, un chef de chœur infatigable et un répertoire qui va de la Renaissance aux génériques de dessins animés.',
      'Sixty neighbours, one tireless choirmaster and a repertoire that runs from the Renaissance to cartoon theme tunes.',
    ],
    at: 'Grande rue du Plateau',
    when: once(9, 17, 2),
    tags: ['classical', 'seated', 'children'],
    scenes: ['stage', 'concert'],
  },
  {
    name: ['Garage ouvert', 'Open Garage'],
    text: [
      'Trois groupes de lycée et leurs premiers concerts. Soyez bruyants, soyez indulgents, soyez là.',
      'Three school bands and their very first gigs. Be loud, be kind, be there.',
    ],
    at: 'La Grande Navette',
    when: once(-2, 18),
    tags: ['rock', 'dancing'],
    scenes: ['concert', 'musicFront'],
  },
];

/**
 * Festivals carry no genre slug, so choosing a genre cannot single them out. Read `through(10, 14,
 * 14, 23)` with care: the first 14 is the last day and the second is the opening hour. A
 * `programme` repeats the schedule in words: the quayside nights list three evenings for the three
 * days in `several([0, 1, 2], 18, 6)`, and the lantern festival's 4 pm and 7 pm both fall between
 * 16 and 16 + 7 = 23. Change them together. The park picnic, on days -9 to -8, is over, which is
 * why its text is in the past tense.
 */
export const festivals: EventPlan[] = [
  {
    name: ['Nuits des Quais', 'Quayside Nights'],
    text: [
      'Trois soirs, sept péniches, une seule rive. On passe d’un pont à l’autre avec un bracelet de tissu et l’on finit pieds nus sur les marches.',
      'Three evenings, seven barges, one bank. A cloth wristband takes you from deck to deck, and you end up barefoot on the steps.',
    ],
    at: 'Quai des Lavandières',
    programme: [
      '<p>Un bracelet pour les trois soirs de <b>#item.name#</b> :</p><ul><li>le premier, les cuivres</li><li>le deuxième, les machines</li><li>le troisième, tout le monde à la fois</li></ul>',
      '<p>One wristband for all three evenings of <b>#item.name#</b>:</p><ul><li>on the first, brass</li><li>on the second, machines</li><li>on the third, everyone at once</li></ul>',
    ],
    when: several([0, 1, 2], 18, 6),
    price: 8,
    tags: ['outdoors', 'dancing'],
    scenes: ['riverboat', 'festival', 'oldTown'],
    isFeatured: true,
  },
  {
    name: ['La Fête du Fil', 'The Thread Festival'],
    text: [
      'Le quartier des tisseurs tend mille fils de couleur au-dessus de ses rues. Ateliers ouverts, grands repas sur les escaliers et concours du plus long foulard.',
      'The weavers’ quarter stretches a thousand coloured threads above its streets. Open workshops, long meals on the steps and a contest for the longest scarf.',
    ],
    at: 'Rue du Fil-de-Soie',
    when: through(6, 8, 10, 23),
    tags: ['outdoors', 'children', 'participate'],
    scenes: ['festival', 'courtyard', 'market'],
    isFeatured: true,
  },
  {
    name: ['Mille Lampions', 'A Thousand Lanterns'],
    text: [
      'On fabrique sa lanterne l’après-midi, on descend la colline en cortège le soir. La ville éteint ses lampadaires pour l’occasion.',
      'Make your lantern in the afternoon, walk down the hill with everyone at night. The city turns off its street lights for the occasion.',
    ],
    at: 'Chemin de la Colline',
    programme: [
      '<p>16 h : papier, osier et colle pour tous.<br>19 h : <b>départ du cortège</b>, les plus petits devant.</p>',
      '<p>4 pm: paper, wicker and glue for everyone.<br>7 pm: <b>the procession leaves</b>, the smallest in front.</p>',
    ],
    when: once(13, 16, 7),
    tags: ['outdoors', 'children', 'participate'],
    scenes: ['festival', 'oldTown'],
  },
  {
    name: ['Bouchons sur la Place', 'Bouchons on the Square'],
    text: [
      'Douze cuisinières, douze marmites, une très longue table. On paie son assiette, on garde sa place, on parle à son voisin.',
      'Twelve cooks, twelve pots, one very long table. Pay for your plate, keep your seat, talk to your neighbour.',
    ],
    at: 'Les Halles du Cordonnier',
    when: through(4, 5, 11, 22),
    price: 12,
    tags: ['outdoors', 'seated'],
    scenes: ['market', 'table', 'festival'],
    ownedBy: 'professional',
  },
  {
    name: ['Festival du Court d’Ici', 'Local Shorts Festival'],
    text: [
      'Quarante films de moins de dix minutes, tous tournés à moins de dix kilomètres. Le public vote avec des boules de papier.',
      'Forty films under ten minutes, all made within ten kilometres. The audience votes with paper balls.',
    ],
    at: 'Cinéma du Premier-Film',
    when: through(10, 14, 14, 23),
    price: 9,
    tags: ['seated'],
    scenes: ['cinema', 'festival'],
  },
  {
    name: ['Réveil du Parc', 'The Park Wakes Up'],
    text: [
      'C’était le premier pique-nique de la saison : rendez-vous l’an prochain avec une plus grande nappe.',
      'It was the first picnic of the season: see you next year with a bigger tablecloth.',
    ],
    at: 'Parc de la Grande Serre',
    when: through(-9, -8, 10, 20),
    tags: ['outdoors', 'children'],
    scenes: ['garden', 'festival'],
  },
];
