/*
 * Holds the demo data for places to eat, as pools of French and English text and values, together
 * with the function that fills in the page sections of one such place. The category string ties
 * the parts together: it names a kind, looks up that kind's cuisine numbers, and decides the price
 * band and the vegetarian flag. The pools are constants, while the choices made for one place come
 * from the random source handed to the sections function. A new kind therefore needs its entry in
 * the list, a key in the cuisine table and a look at the category tests in that function.
 */
import { attributes as a, section, templates } from '../catalogue/attributes';
import type { Texts } from '../texts';
import { contactSection } from './contactSection';
import type { PlaceFamily } from './PlaceFamily';

/**
 * Keys must match the category strings of the kinds below, and all six kinds have one. The
 * sections function draws one number from the matching list and passes it to the cuisine
 * attribute, so a list with one entry gives a fixed result: a bouchon gets 0 on every draw, while
 * fine_dining gets 0 or 1. A category without a key falls back to [1] there, so a misspelt or
 * renamed key raises no error and merely changes the cuisine. An empty list would not trigger that
 * fallback, because it is neither null nor undefined, so keep at least one number in each.
 */
const CUISINES: Record<string, number[]> = {
  bouchons: [0],
  bistros: [1],
  world_food: [2, 3, 4, 5, 6, 7],
  fine_dining: [0, 1],
  street_food: [2, 3, 5, 7],
  green_tables: [8],
};

/**
 * Each entry is one message, French first and English second, as the order of the tuple type
 * demands. The type lets the English be left out, but these entries all have both. The strings are
 * HTML fragments with their own paragraph, bold and list tags, so a change to the markup of one
 * language has to be repeated in the other for both to look alike. Apostrophes in the text are
 * typographic ones, which do not end the single-quoted strings. The sections function picks one
 * message for roughly half of the places, so the same message can turn up at several places.
 */
const wordsFromTheKitchen: Texts[] = [
  [
    '<p>Nous cuisinons <b>ce que le marché du matin nous donne</b>. La carte tient sur une ardoise, et l’ardoise change tous les jours.</p>',
    '<p>We cook <b>what the morning market gives us</b>. The menu fits on a slate, and the slate changes every day.</p>',
  ],
  [
    '<p>Une allergie, une envie ? <b>Dites-le en arrivant</b> : en cuisine, on aime bien improviser.</p>',
    '<p>An allergy, a craving? <b>Tell us when you arrive</b>: the kitchen likes to improvise.</p>',
  ],
  [
    '<p>Nos producteurs sont à moins de deux heures de route :</p><ul><li>les légumes, de la plaine de l’Ain</li><li>les fromages, du Pilat</li><li>le vin, des coteaux voisins</li></ul>',
    '<p>Our growers are less than two hours away:</p><ul><li>vegetables from the plain of the Ain</li><li>cheese from the Pilat hills</li><li>wine from the slopes next door</li></ul>',
  ],
];

/**
 * A spot is a bare name, or an object when it differs from its kind: Le Noctambule has its own
 * hours, 'always', beside the pool 'allDay', 'late', 'allDay'. Pools may repeat a value, and
 * quarters may be left out, as for bistros and street_food. Every lead contains the marker
 * {special} in both languages, where a dish from specials fits mid-sentence. French dishes bring
 * their own article, so no French lead puts "de" or "à" right before the marker, which would force
 * a contraction with "le" or "les". One bistro lead has a singular verb after the marker, so its
 * dishes are singular too.
 */
export const restaurants: PlaceFamily = {
  kinds: [
    {
      category: 'bouchons',
      spots: [
        { name: 'Chez Marthe et Gustin', pictures: 7, isTop10: true, ownedBy: 'professional' },
        'Le Tablier d’Anselme',
        'La Mère Poupette',
        'Au Canut Bavard',
        'Le Petit Saucisson Doré',
        'La Nappe à Carreaux',
        { name: 'Chez Fernande, dite la Patronne', isTop10: true },
        'Le Pot de Quarante-Six',
        'La Cervelle du Tisserand',
        'Au Gratton Joyeux',
        { name: 'Bouchon Tirelarigot', isFrenchOnly: true },
        'Le Grand Mâchon',
        'Chez Hippolyte et Sœurs',
        'La Quenelle Farceuse',
        'Le Zinc des Mariniers',
        'Au Bon Rabelot',
        'Les Deux Andouilles',
        'La Soupière Bleue',
        'Le Clos Barnabé',
        { name: 'Bouchon du Perron', isTop10: true },
        'Chez la Tante Ursule',
        'Le Bugne et le Vin',
        'La Cocotte à Valentin',
        'Au Gône Affamé',
      ],
      quarters: ['old-town', 'slopes', 'peninsula', 'peninsula', 'plateau', 'east-bank'],
      hours: ['lunchAndDinner', 'dinner', 'lunchAndDinner'],
      tags: ['friends', 'family', 'late', 'medium', 'low'],
      scenes: ['table', 'restaurantFront', 'table', 'wineRack'],
      leads: [
        [
          'On pousse la porte pour {special}, et l’on reste pour la conversation.',
          'You come in for {special} and stay for the conversation.',
        ],
        [
          'Des nappes à carreaux, une patronne qui tutoie, et {special}.',
          'Checked tablecloths, a landlady who calls everyone "dear", and {special}.',
        ],
        [
          'Depuis trois générations, on vient ici pour {special}.',
          'Three generations have come here for {special}.',
        ],
        [
          'Le midi, les habitués commandent sans lire la carte : ce sera {special}.',
          'At lunch the regulars order without reading the menu: it will be {special}.',
        ],
        [
          'Un vrai bouchon de quartier, bruyant comme il faut, avec {special} au menu.',
          'A true neighbourhood bouchon, just noisy enough, with {special} on the menu.',
        ],
      ],
      specials: [
        ['la quenelle soufflée sauce écrevisse', 'the airy pike quenelle in crayfish sauce'],
        ['le tablier de sapeur bien croustillant', 'a crisp breaded "tablier de sapeur"'],
        ['la salade de lentilles au cervelas', 'lentil salad with pistachio sausage'],
        ['le saucisson brioché tiède', 'warm sausage baked in brioche'],
        ['le poulet au vinaigre de la maison', 'the house chicken in vinegar sauce'],
        ['l’andouillette à la moutarde', 'andouillette with mustard'],
        ['la tarte aux pralines roses', 'bright pink praline tart'],
        ['les œufs en meurette', 'eggs poached in red wine'],
      ],
    },
    {
      category: 'bistros',
      spots: [
        'Le Comptoir des Navettes',
        'Bistrot Passe-Muraille',
        'L’Ardoise de Lison',
        'Le Café des Beaux Restes',
        { name: 'Maurice et la Suite', isTop10: true },
        'Les Coudes sur la Table',
        'Le Tire-Bouchon Bleu',
        'Bistrot Sept Minutes',
        'La Table d’à Côté du Pont',
        'Le Bien Élevé',
        'Chez Odilon',
        'L’Heure du Plat',
        'Bistrot des Aiguilleurs',
        { name: 'La Grande Ourse', isUnrated: true },
        'Le Rond de Serviette',
        'Paulette Dimanche',
        'Le Mercredi des Enfants',
        'Bistrot Carmin',
        'Les Platanes',
        'La Fourchette Perdue',
      ],
      hours: ['lunchAndDinner', 'allDay', 'dinner'],
      tags: ['friends', 'couple', 'quiet', 'medium', 'low'],
      scenes: ['restaurantFront', 'table', 'terrace', 'table'],
      leads: [
        [
          'Un bistrot lumineux où {special} change de garniture avec la saison.',
          'A bright bistro where {special} changes its trimmings with the season.',
        ],
        [
          'Trois entrées, trois plats, et toujours {special}.',
          'Three starters, three mains, and always {special}.',
        ],
        [
          'La cuisine est ouverte, la radio aussi ; on recommande {special}.',
          'The kitchen is open, so is the radio; we recommend {special}.',
        ],
        [
          'On s’y retrouve à midi pour {special} et un café bien serré.',
          'People meet here at noon for {special} and a strong coffee.',
        ],
      ],
      specials: [
        ['l’œuf parfait aux champignons', 'the slow-cooked egg with mushrooms'],
        ['le paleron qui fond à la cuillère', 'beef so tender you eat it with a spoon'],
        ['la truite fumée du Bugey', 'smoked trout from the Bugey'],
        ['le risotto d’épeautre', 'spelt risotto'],
        ['la terrine du patron', 'the owner’s own terrine'],
        ['le baba au rhum à partager', 'a rum baba to share'],
        ['la volaille rôtie du dimanche', 'Sunday’s roast chicken'],
      ],
    },
    {
      category: 'world_food',
      spots: [
        'Cantine Bergamote',
        'Trattoria Zia Pina',
        'Les Nouilles de Monsieur Lam',
        'Beyrouth sur Saône',
        'La Table de Shirin',
        { name: 'Izakaya Petit Pont', isTop10: true },
        'Pho de la Grande Serre',
        'Mezcal et Maïs',
        'Osteria del Vicolo',
        'Le Thali du Tramway',
        'Chez Aminata et Rose',
        'Ramen Nuit Blanche',
        'Casa Lumbre',
        'Les Mezzés de Nadia',
        'Saveurs du Mékong Perdu',
        'La Cuillère d’Istanbul',
        'Pasta Cinq Sœurs',
        'Curry et Platanes',
        'Le Jardin d’Hanoï-le-Bas',
        'Tapas Mirador',
        'Bibimbap Boulevard',
        'La Cantina Rosa',
      ],
      quarters: [
        'south-bank',
        'south-bank',
        'east-bank',
        'slopes',
        'park-side',
        'workshops',
        'gratte-ciel',
        'peninsula',
        'airfield',
      ],
      hours: ['lunchAndDinner', 'dinner', 'allDay'],
      tags: ['friends', 'family', 'late', 'low', 'medium'],
      scenes: ['bowl', 'restaurantFront', 'bowl', 'terrace'],
      leads: [
        [
          'Le voyage commence par {special} et finit par un thé brûlant.',
          'The journey starts with {special} and ends with scalding tea.',
        ],
        [
          'La recette vient de la grand-mère, les épices aussi : goûtez {special}.',
          'The recipe came from a grandmother, and so did the spices: try {special}.',
        ],
        [
          'Une petite salle, de grandes marmites, et {special} qui part toujours en premier.',
          'A small room, big pots, and {special}, always the first to go.',
        ],
        ['On partage tout ici, surtout {special}.', 'Everything is shared here, above all {special}.'],
        [
          'Derrière la buée de la vitrine, on prépare {special} devant vous.',
          'Behind the steamed-up window they make {special} right in front of you.',
        ],
      ],
      specials: [
        ['le bouillon mijoté douze heures', 'broth simmered for twelve hours'],
        ['les raviolis pliés à la main', 'dumplings folded by hand'],
        ['l’aubergine fumée au tahini', 'smoked aubergine with tahini'],
        ['les pâtes fraîches du matin', 'pasta made this morning'],
        ['le curry vert aux herbes du jardin', 'green curry with garden herbs'],
        ['les brochettes grillées à la braise', 'skewers from the charcoal grill'],
        ['le pain plat sorti du four', 'flatbread straight from the oven'],
        ['la salade de papaye bien relevée', 'papaya salad with a proper kick'],
        ['le riz au safran qui croustille', 'saffron rice with its golden crust'],
      ],
    },
    {
      category: 'fine_dining',
      spots: [
        { name: 'La Maison Aurèle', isTop10: true, pictures: 6 },
        'Table Vingt-Deux Heures',
        { name: 'Le Sillage', isTop10: true },
        'Orsel et Fille',
        { name: 'L’Orangerie Basse', isTop10: true },
        'Confidence',
        'Le Quai des Saisons',
        { name: 'Pavillon Hermance', isTop10: true },
      ],
      quarters: ['park-side', 'peninsula', 'old-town', 'golden-hills'],
      hours: ['dinner', 'lunchAndDinner'],
      tags: ['couple', 'quiet', 'view', 'high'],
      scenes: ['fineTable', 'wineRack', 'restaurantFront'],
      leads: [
        [
          'Sept services, une seule idée par assiette, et {special} dont on parle longtemps.',
          'Seven courses, one idea on each plate, and {special} you will talk about for a long time.',
        ],
        [
          'Dans un silence de velours, la cheffe signe {special}.',
          'In velvet quiet, the chef serves her signature: {special}.',
        ],
        [
          'Douze couverts, pas un de plus ; on réserve des semaines à l’avance pour {special}.',
          'Twelve seats and not one more; people book weeks ahead for {special}.',
        ],
      ],
      specials: [
        ['le brochet aux bourgeons de sapin', 'pike with spruce tips'],
        ['la volaille en croûte de foin', 'poultry baked in hay'],
        ['le soufflé à la chartreuse', 'a herb-liqueur soufflé'],
        ['la betterave en sept textures', 'beetroot in seven textures'],
        ['le homard au vin jaune', 'lobster in golden Jura wine'],
      ],
    },
    {
      category: 'street_food',
      spots: [
        { name: 'Le Noctambule', hours: 'always' },
        'Frites et Fils',
        'Pizza al Volo',
        'Le Bao du Coin',
        'Galette Express',
        'Tacos Mi Barrio',
        'La Baraque à Gaufres',
        'Sandwicherie Léonce',
        'Falafel Sur Cour',
        'Burger Sans Cravate',
        'Empanada Mania',
        'La Part du Lion Rouge',
        'Crêpes de la Poterne',
        'Wok et Roule',
      ],
      hours: ['allDay', 'late', 'allDay'],
      tags: ['quick', 'friends', 'late', 'low'],
      scenes: ['foodTruck', 'bowl', 'terrace'],
      leads: [
        [
          'Deux minutes d’attente, deux mains occupées : voici {special}.',
          'Two minutes’ wait, both hands full: here comes {special}.',
        ],
        [
          'On mange debout, au soleil si possible, {special}.',
          'You eat standing up, in the sun if you can: {special}.',
        ],
        [
          'La file avance vite, et au bout il y a {special}.',
          'The queue moves fast, and at its end there is {special}.',
        ],
      ],
      specials: [
        ['la frite double cuisson', 'chips fried twice'],
        ['le pain bao au porc confit', 'a bao with slow-cooked pork'],
        ['la part de pizza grande comme un journal', 'a slice of pizza the size of a newspaper'],
        ['la galette jambon, œuf et comté', 'a buckwheat galette with ham, egg and comté'],
        ['les falafels encore brûlants', 'falafel still too hot to eat'],
      ],
    },
    {
      category: 'green_tables',
      spots: [
        'Racines et Compagnie',
        'Le Potager de Lucie',
        'Pois Chiche, Mon Amour',
        'La Feuille Volante',
        { name: 'Graine de Curieux', isTop10: true },
        'Chou Devant',
        'La Cantine des Cerisiers',
        'Vert Bouteille',
        'L’Herbe Folle',
      ],
      quarters: ['slopes', 'plateau', 'south-bank', 'east-bank'],
      hours: ['lunchAndDinner', 'allDay'],
      tags: ['quiet', 'family', 'friends', 'medium', 'low'],
      scenes: ['greenBowl', 'terrace', 'greenBowl', 'restaurantFront'],
      leads: [
        [
          'Pas de viande, pas de leçon non plus : juste {special}.',
          'No meat and no lecture either: just {special}.',
        ],
        [
          'Les carnivores n’y voient que du feu devant {special}.',
          'Meat eaters never notice once they face {special}.',
        ],
        [
          'Le jardin est à vingt minutes, l’assiette en témoigne avec {special}.',
          'The garden is twenty minutes away, and {special} proves it.',
        ],
      ],
      specials: [
        ['le chou-fleur rôti entier', 'a whole roast cauliflower'],
        ['le velouté de courge au miso', 'pumpkin soup with miso'],
        ['les gnocchis aux herbes sauvages', 'gnocchi with wild herbs'],
        ['la tourte aux champignons', 'a deep mushroom pie'],
      ],
    },
  ],
  details: [
    ['La carte est courte et change au gré du marché.', 'The menu is short and follows the market.'],
    [
      'Les légumes viennent de maraîchers que l’on appelle par leur prénom.',
      'The vegetables come from growers known by their first names.',
    ],
    [
      'La salle est petite : une table près de la fenêtre se mérite.',
      'The room is small: a table by the window has to be earned.',
    ],
    [
      'Le service va vite à midi et prend son temps le soir.',
      'Service is quick at noon and takes its time in the evening.',
    ],
    ['Les prix restent doux, les portions beaucoup moins.', 'Prices stay gentle; the portions do not.'],
    [
      'Au mur, des photos du quartier au temps des métiers à tisser.',
      'On the walls, pictures of the quarter when the looms still rattled.',
    ],
    [
      'Le vin se choisit au comptoir, sur un simple « plutôt rouge ? ».',
      'You choose your wine at the counter, starting from "red, perhaps?".',
    ],
    [
      'Les enfants ont droit à une vraie assiette, pas à des nuggets.',
      'Children get a proper plate, not nuggets.',
    ],
    [
      'Dès les beaux jours, quelques tables prennent l’air sur le trottoir.',
      'As soon as it warms up, a few tables move out onto the pavement.',
    ],
  ],
  endings: [
    ['Pensez à réserver le vendredi.', 'Book ahead on Fridays.'],
    ['Gardez une place pour le dessert.', 'Leave room for pudding.'],
    [
      'Arrivez tôt : les plats du jour partent avant treize heures.',
      'Come early: the dishes of the day are gone by one.',
    ],
    ['On en ressort plus tard que prévu.', 'You always leave later than planned.'],
    ['Le café est offert à qui débarrasse sa table.', 'Clear your own table and the coffee is on the house.'],
    ['Demandez la table du fond, c’est la meilleure.', 'Ask for the table at the back: it is the best one.'],
    ['Le quartier entier semble s’y donner rendez-vous.', 'The whole neighbourhood seems to meet here.'],
  ],
  // Builds two sections in a fixed order, the contact section first and then a table of
  // attributes. Both draw from the same random source, so the order of the calls matters if that
  // source is meant to repeat its results: an extra draw in the contact section or early in the
  // table shifts what later attributes receive. The number of draws also differs from place to
  // place. A green_tables place skips the draw for the vegetarian flag, and the message from the
  // kitchen takes a second draw only when the first one succeeds.
  sections: (id, random, { category }) => {
    // Selects the top price band, with bounds 38 and 70. The test is an exact match on the
    // category string, so renaming the kind without changing this line would quietly move its
    // places to the middle band of 14 to 29. The flag affects nothing but the price; the cuisine
    // of a fine_dining place comes from the table at the top, through the same category string.
    const isFine = category === 'fine_dining';
    // Selects the lowest price band, with bounds 8 and 13. At most one of the two flags can be
    // true, since both compare the same string with different values, so the order in which the
    // price expression tests them makes no difference. When both are false the middle band
    // applies: for 'bistros' the price is drawn with the bounds 14 and 29. The three bands do not
    // overlap, so a price within its bounds still shows which band it came from. Keep that in mind
    // when moving a bound, as 13 and 14 already touch.
    const isQuick = category === 'street_food';
    // Takes 'green_tables' as an example: the cuisine list is [8], so the cuisine is 8; both flags
    // are false, so the price lies in the 14 to 29 band; and the vegetarian flag is true without a
    // draw, because the left side of the "or" already decides it. Other categories get that flag
    // with a chance of 0.6. The terrace has a chance of 0.45 in every category. The kitchen's
    // message is spread from a list of one or zero entries, so a place without it has no such
    // attribute at all, instead of an undefined hole in the table.
    return [
      contactSection(id, random),
      section(id, templates.table, [
        a.cuisine.value(random.pick(CUISINES[category] ?? [1])),
        a.menuPrice.value(
          isFine ? random.whole(38, 70) : isQuick ? random.whole(8, 13) : random.whole(14, 29),
        ),
        a.vegetarian.value(category === 'green_tables' || random.chance(0.6)),
        a.terrace.value(random.chance(0.45)),
        ...(random.chance(0.5) ? [a.chefsWord.value(random.pick(wordsFromTheKitchen))] : []),
      ]),
    ];
  },
};
