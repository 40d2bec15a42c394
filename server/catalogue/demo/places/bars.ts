/*
 * Supplies the demo data for drinking places in four categories: wine bars, cocktail bars,
 * breweries and riverboats. Each kind pairs a list of spots with leads that hold a `{special}`
 * slot and with specials worded to fill it, in French first and English second. The `details` and
 * `endings` at the bottom are whole sentences without a slot and fit all four kinds. The
 * `sections` function then turns one place into its attributes, contact first and drinks second,
 * drawing the values from the `random` that the place brings along.
 */
import { attributes as a, section, templates } from '../attributes';
import { contactSection } from './contactSection';
import type { PlaceFamily } from './PlaceFamily';

/**
 * Lowest and highest price of a glass, keyed by the `category` of a kind. Breweries and riverboats
 * have no entry and get the fallback in `sections`. The key type is a plain string, so a misspelt
 * category compiles and silently ends up with the fallback range too. Keep the bounds on whole or
 * half units, because `sections` doubles them to get integers.
 */
const GLASS_PRICES: Record<string, [number, number]> = { wine_bars: [4.5, 8], cocktails: [9, 14] };

/**
 * The specials must fit the grammar of every lead in their kind, because one phrase serves all of
 * them. Wine bar specials have no French article, since one lead reads “s’accompagne de {special}”
 * and “de des” would be wrong. Cocktail specials are all masculine singular to agree with “servi
 * très froid”. Brewery specials start with “sa” or “son”, which works after both “demandez” and
 * “fière de”. With four leads and five specials, the wine bars have 20 possible openings for 12
 * spots. A spot is a bare name, or an object when it needs a setting of its own.
 */
export const bars: PlaceFamily = {
  kinds: [
    {
      category: 'wine_bars',
      spots: [
        'Le Troisième Fleuve',
        'Cave Bartholomé',
        'Les Grappes Hautes',
        'Verre Solitaire',
        'La Treille de Jeanne',
        'Comptoir des Cépages Oubliés',
        'Au Fond du Fût',
        'Glouglou Perché',
        'La Dame-Jeanne Bleue',
        'Pinard et Poésie',
        'Les Vendanges Tardives',
        'Chez Macération',
      ],
      hours: ['late', 'dinner'],
      tags: ['friends', 'couple', 'quiet', 'late'],
      covers: ['wineRack', 'barFront'],
      surroundings: ['terrace'],
      leads: [
        [
          'Deux cents bouteilles, un tire-bouchon\u00a0; pour patienter, {special}.',
          'Two hundred bottles, one corkscrew and, while you wait, {special}.',
        ],
        [
          'On décrit son humeur, le patron trouve le vin\u00a0; sur l’ardoise, {special}.',
          'You describe your mood and the owner finds the wine; for the hungry there is {special}.',
        ],
        [
          'Des vignerons que l’on connaît par leur prénom et, au milieu de la table, {special}.',
          'Growers on first-name terms, and {special} in the middle of the table.',
        ],
        [
          'Ici le rouge se boit frais et s’accompagne de {special}.',
          'Here red wine comes chilled, along with {special}.',
        ],
      ],
      specials: [
        ['trois fromages bien faits', 'three perfectly ripe cheeses'],
        ['rillettes de poisson fumé', 'smoked fish rillettes'],
        ['saucisson sec et beurre salé', 'dry sausage and salted butter'],
        ['pain au levain et tapenade', 'sourdough bread and tapenade'],
        ['jambon cru coupé au couteau', 'ham sliced by hand'],
      ],
    },
    {
      category: 'cocktails',
      spots: [
        'Le Paravent',
        'Mademoiselle Vertigo',
        'Numéro Onze Bis',
        'L’Antichambre à Glaçons',
        'Bar du Soir Bleu',
        'Le Perroquet Discret',
        'Sirène et Compas',
        'La Pharmacie Joyeuse',
        'Le Dernier Wagon',
        'Amaro Mio',
        'Tropique du Rhône',
        'Chez Gaspard Minuit',
      ],
      quarters: ['peninsula', 'slopes', 'old-town', 'park-side', 'east-bank'],
      hours: ['late'],
      tags: ['couple', 'friends', 'late', 'view'],
      covers: ['cocktail', 'barFront'],
      leads: [
        [
          'Derrière une porte sans enseigne, on secoue {special}.',
          'Behind a door without a sign they shake up {special}.',
        ],
        [
          'La carte raconte un voyage en douze verres\u00a0; il commence par {special}.',
          'The menu tells of a journey in twelve glasses; it starts with {special}.',
        ],
        [
          'Lumière basse, musique juste, et {special} servi très froid.',
          'Low lights, the right music, and {special} served very cold.',
        ],
      ],
      specials: [
        ['un sour à la verveine', 'a verbena sour'],
        ['un spritz à la gentiane', 'a gentian spritz'],
        ['un punch de poire et poivre', 'a pear and pepper punch'],
        ['un negroni vieilli en fût', 'a barrel-aged negroni'],
        ['un sans-alcool au concombre fumé', 'an alcohol-free smoked cucumber cooler'],
      ],
    },
    {
      category: 'breweries',
      spots: [
        'Brasserie du Griffon Roux',
        'La Mousse et le Marteau',
        'Les Houblons Rebelles',
        'Fermentation Lente',
        'La Chope à Ninon',
        'Brasserie des Gravières',
        'Le Tonneau Percé',
        'Malt et Passementerie',
        'Chez Ambrée',
        { name: 'La Pinte des Aiguilleurs', isFrenchOnly: true },
      ],
      quarters: ['south-bank', 'slopes', 'plateau', 'east-bank', 'workshops', 'gratte-ciel'],
      hours: ['late', 'dinner'],
      tags: ['friends', 'late', 'quick'],
      covers: ['beers', 'barFront'],
      surroundings: ['terrace'],
      leads: [
        [
          'On brasse au fond, on boit devant : demandez {special}.',
          'They brew at the back and pour at the front: ask for {special}.',
        ],
        [
          'Douze becs, dont un mystère\u00a0; la maison est fière de {special}.',
          'Twelve taps, one of them a mystery; the house is proud of {special}.',
        ],
        [
          'Un ancien atelier, des bancs communs et {special} à la pression.',
          'An old workshop, shared benches and {special} on tap.',
        ],
      ],
      specials: [
        ['sa blonde au sarrasin', 'its buckwheat blonde ale'],
        ['son ambrée au miel de toit', 'its amber ale with rooftop honey'],
        ['sa brune au café du quartier', 'its stout with coffee from next door'],
        ['sa blanche à la verveine', 'its wheat beer with verbena'],
      ],
    },
    {
      category: 'riverboats',
      spots: [
        'La Péniche Marinette',
        'Le Bateau Têtu',
        'L’Écluse Sonore',
        'Capitaine Colette',
        'La Barge aux Lampions',
        'Eau Douce',
      ],
      quarters: ['south-bank', 'peninsula', 'north-quays'],
      isOnQuay: true,
      hours: ['late', 'evening'],
      tags: ['friends', 'view', 'couple', 'late'],
      covers: ['riverboat'],
      surroundings: ['cocktail', 'oldTown'],
      leads: [
        [
          'Les pieds presque dans l’eau, on regarde passer les cygnes avec {special}.',
          'Feet almost in the water, you watch the swans go by with {special}.',
        ],
        [
          'Elle ne navigue plus, mais elle tangue encore les soirs de fête\u00a0; à bord, {special}.',
          'She no longer sails but still sways on party nights; on board you get {special}.',
        ],
      ],
      specials: [
        ['une limonade maison', 'home-made lemonade'],
        ['un pichet de rosé', 'a jug of rosé'],
        ['des accras brûlants', 'piping hot fritters'],
      ],
    },
  ],
  details: [
    ['Le jeudi, quelqu’un apporte toujours une guitare.', 'On Thursdays somebody always brings a guitar.'],
    ['Les banquettes viennent d’un ancien théâtre.', 'The benches come from an old theatre.'],
    ['La terrasse attrape le dernier rayon du soir.', 'The terrace catches the last ray of evening sun.'],
    [
      'On peut venir seul, on repart rarement sans avoir parlé à quelqu’un.',
      'Come alone if you like; you rarely leave without having talked to someone.',
    ],
    [
      'La musique reste assez basse pour se raconter sa semaine.',
      'The music stays low enough to talk about your week.',
    ],
    ['Un tableau noir annonce la découverte du moment.', 'A blackboard announces the find of the week.'],
    ['Les chiens ont leur gamelle, les vélos leur crochet.', 'Dogs get a bowl and bicycles a hook.'],
  ],
  endings: [
    ['Après vingt-deux heures, il faut jouer des coudes.', 'After ten, bring your elbows.'],
    [
      'Le premier verre est souvent le début d’une longue soirée.',
      'The first glass is often the start of a long evening.',
    ],
    [
      'Les planches arrivent vite, les additions aussi doucement que possible.',
      'The boards come fast, the bill as gently as possible.',
    ],
    [
      'Il y a toujours une boisson sans alcool qui vaut le détour.',
      'There is always something alcohol-free worth the trip.',
    ],
    ['Un bon point de départ avant un concert.', 'A good place to start before a concert.'],
  ],
  // Builds the two sections of one bar. The draws come from one `random` in source order: those of
  // `contactSection`, then happy hour, glass price and terrace. If `random` repeats a fixed
  // sequence, a draw that is added or moved changes the values of the draws after it.
  sections: (place) => {
    const { id, random, category } = place;
    // Riverboats and breweries take the `[4, 8]` here. The declared type of `GLASS_PRICES`
    // promises a value for any string, so the compiler may not warn if the fallback is removed,
    // but destructuring `undefined` would throw at run time.
    const [low, high] = GLASS_PRICES[category] ?? [4, 8];
    // The price is drawn in half units and then halved, which gives steps of 0.5. For wine bars,
    // 4.5 and 8 become 9 and 16, and a draw of 11 gives 5.5. Happy hour is there for about seven
    // bars in ten and starts at 19:00; otherwise the empty array spreads to nothing and the
    // attribute is left out, rather than set to an empty value. The terrace is different: it is
    // present for each bar, as true or false. The closing time is picked only when there is a
    // happy hour, so the number of draws differs between bars.
    return [
      contactSection(place),
      section(id, templates.drinks, [
        ...(random.chance(0.7) ? [a.happyHour.value('19:00:00', random.pick(['20:00:00', '21:00:00']))] : []),
        a.glassPrice.value(random.integer(low * 2, high * 2) / 2),
        a.terrace.value(random.chance(0.55)),
      ]),
    ];
  },
};
