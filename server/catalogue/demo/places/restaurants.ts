/*
 * Produces the restaurant part of the demo catalogue, from bouchons to street food, together with
 * the table facts for each place. Static French and English fragments describe the kinds and
 * spots, while the price ranges, the cuisine list and the kitchen messages feed the sections
 * function at the end. That function reads the budget and cuisine of a finished place, so the
 * choices made in the data decide its price range and whether vegetarian dishes are certain. The
 * rest comes from the place’s own random source, and the order of those draws matters if the
 * generator is seeded.
 */
import type { Texts } from '../../../demo/texts';
import { attributes as a, section, templates } from '../attributes';
import { contactSection } from './contactSection';
import { type Cuisine, cuisineIndex } from './cuisines';
import type { Budget, PlaceFamily } from './PlaceFamily';

/**
 * Lower and upper bounds for the menu price, handed to random.integer as its two arguments. The
 * ranges leave gaps between them, 17 to 19 and 34 to 44, so a price never suggests two budgets at
 * once; keep that in mind when widening one. The Record type makes the compiler ask for a range as
 * soon as Budget gains a member. The tuple type matters too: with number[] the spread in sections
 * would no longer compile, because the number of arguments would be unknown. Put the lower bound
 * first in each pair.
 */
const MENU_PRICES: Record<Budget, [number, number]> = { low: [9, 17], medium: [19, 34], high: [44, 70] };

/** These cuisines always have vegetarian dishes. */
const MEATLESS_TOO: Cuisine[] = ['plantBased', 'levantine', 'indian'];

/**
 * Messages for the chefsWord attribute, of which sections picks one for about half of the places.
 * Unlike the leads, details and endings in the family below, these strings contain HTML, so they
 * must go where markup is rendered and would show their tags as plain text elsewhere. Both
 * languages of a pair carry the same elements, for example three list items each in the message
 * about growers, and a change to one half should be repeated in the other. They also have no
 * {special} gap, so each has to make sense for any kind of restaurant.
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
 * In world_food and street_food the specials list is empty and the kind names no cuisine, so every
 * spot there brings both itself. A new spot without a special would leave the {special} gap in its
 * lead with nothing to fill it, and one without a cuisine would count as French in sections.
 * Bistro specials must stay singular, because one lead continues with "change" and "changes". Some
 * quarters and hours appear twice in a list, so treat these lists as ordered lists and not as
 * sets. fine_dining and street_food have their own details and endings, since shared lines such as
 * the one on gentle prices would clash with menus from 44 upwards.
 */
export const restaurants: PlaceFamily = {
  kinds: [
    {
      category: 'bouchons',
      spots: [
        { name: 'Chez Marthe et Gustin', imageCount: 7, isTop10: true, ownedBy: 'professional' },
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
        'La Bugne et le Vin',
        'La Cocotte à Valentin',
        'Au Gone Affamé',
      ],
      quarters: ['old-town', 'slopes', 'peninsula', 'peninsula', 'plateau', 'east-bank'],
      hours: ['lunchAndDinner', 'dinner', 'lunchAndDinner'],
      tags: ['friends', 'family', 'late'],
      budgets: ['medium', 'low'],
      cuisine: 'lyonnaise',
      covers: ['table', 'restaurantFront', 'wineRack'],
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
          'Les habitués commandent sans lire la carte : ce sera {special}.',
          'The regulars order without reading the menu: it will be {special}.',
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
      hours: ['lunchAndDinner', 'kitchen', 'dinner'],
      tags: ['friends', 'couple', 'quiet'],
      budgets: ['medium', 'low'],
      cuisine: 'french',
      covers: ['table', 'terrace', 'restaurantFront'],
      surroundings: ['wineRack'],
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
          'La cuisine est ouverte, la radio aussi\u00a0; on recommande {special}.',
          'The kitchen is open, so is the radio; we recommend {special}.',
        ],
        [
          'On s’y retrouve pour {special} et un café bien serré.',
          'People meet here for {special} and a strong coffee.',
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
        {
          name: 'Cantine Bergamote',
          cuisine: 'levantine',
          special: ['l’aubergine fumée au tahini', 'smoked aubergine with tahini'],
        },
        {
          name: 'Trattoria Zia Pina',
          cuisine: 'italian',
          special: ['les pâtes fraîches du matin', 'pasta made this morning'],
        },
        {
          name: 'Les Nouilles de Monsieur Lam',
          cuisine: 'chinese',
          special: ['les nouilles étirées à la main', 'noodles pulled by hand'],
        },
        {
          name: 'Beyrouth sur Saône',
          cuisine: 'levantine',
          special: ['le pain plat sorti du four', 'flatbread straight from the oven'],
        },
        {
          name: 'La Table de Shirin',
          cuisine: 'persian',
          special: ['le riz au safran qui croustille', 'saffron rice with its golden crust'],
        },
        {
          name: 'Izakaya Petit Pont',
          isTop10: true,
          cuisine: 'japanese',
          special: ['les brochettes grillées à la braise', 'skewers from the charcoal grill'],
        },
        {
          name: 'Pho de la Grande Serre',
          cuisine: 'vietnamese',
          special: ['le bouillon mijoté douze heures', 'broth simmered for twelve hours'],
        },
        {
          name: 'Mezcal et Maïs',
          cuisine: 'latinAmerican',
          special: ['les tacos au porc et à l’ananas', 'pork and pineapple tacos'],
        },
        {
          name: 'Osteria del Vicolo',
          cuisine: 'italian',
          special: ['le risotto crémeux au citron', 'creamy lemon risotto'],
        },
        {
          name: 'Le Thali du Tramway',
          cuisine: 'indian',
          special: ['le thali et ses sept coupelles', 'a thali in seven little bowls'],
        },
        {
          name: 'Chez Aminata et Rose',
          cuisine: 'westAfrican',
          special: ['le mafé qui mijote depuis le matin', 'mafé that has simmered since morning'],
        },
        {
          name: 'Ramen Nuit Blanche',
          cuisine: 'japanese',
          special: ['le ramen à l’œuf mollet', 'ramen with a soft-boiled egg'],
        },
        {
          name: 'Casa Lumbre',
          cuisine: 'latinAmerican',
          special: ['les piments farcis à la braise', 'stuffed chillies from the embers'],
        },
        {
          name: 'Les Mezzés de Nadia',
          cuisine: 'levantine',
          special: ['le houmous servi tiède', 'hummus served warm'],
        },
        {
          name: 'Saveurs du Mékong Perdu',
          cuisine: 'vietnamese',
          special: ['la salade de papaye bien relevée', 'papaya salad with a proper kick'],
        },
        {
          name: 'La Cuillère d’Istanbul',
          cuisine: 'levantine',
          special: ['les petits raviolis au yaourt', 'tiny dumplings in yoghurt'],
        },
        {
          name: 'Pasta Cinq Sœurs',
          cuisine: 'italian',
          special: ['les raviolis pliés à la main', 'ravioli folded by hand'],
        },
        {
          name: 'Curry et Platanes',
          cuisine: 'indian',
          special: ['le curry aux légumes du marché', 'curry with vegetables from the market'],
        },
        {
          name: 'Le Jardin d’Hanoï-le-Bas',
          cuisine: 'vietnamese',
          special: ['les rouleaux pleins d’herbes fraîches', 'rolls full of fresh herbs'],
        },
        {
          name: 'Tapas Mirador',
          cuisine: 'spanish',
          special: ['les croquettes au jambon', 'ham croquettes'],
        },
        {
          name: 'Bibimbap Boulevard',
          cuisine: 'korean',
          special: ['le riz qui grésille dans son bol de pierre', 'rice sizzling in its stone bowl'],
        },
        {
          name: 'La Cantina Rosa',
          cuisine: 'latinAmerican',
          special: ['le guacamole au piment fumé', 'guacamole with smoked chilli'],
        },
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
      hours: ['lunchAndDinner', 'dinner', 'kitchen'],
      tags: ['friends', 'family', 'late'],
      budgets: ['low', 'medium'],
      covers: ['mezze'],
      surroundings: ['restaurantFront', 'terrace'],
      leads: [
        [
          'Le voyage commence par {special} et finit rarement à l’heure prévue.',
          'The journey starts with {special} and rarely ends on time.',
        ],
        [
          'La recette vient de la grand-mère, les épices aussi : goûtez {special}.',
          'The recipe came from a grandmother, and so did the spices: try {special}.',
        ],
        [
          'Une petite salle, de grandes marmites et, pour commencer, {special}.',
          'A small room, big pots and, to begin with, {special}.',
        ],
        ['On partage tout ici, surtout {special}.', 'Everything is shared here, above all {special}.'],
        [
          'Derrière la buée de la vitrine, on prépare {special} devant vous.',
          'Behind the steamed-up window they make {special} right in front of you.',
        ],
      ],
      specials: [],
    },
    {
      category: 'fine_dining',
      spots: [
        { name: 'La Maison Aurèle', isTop10: true, imageCount: 6 },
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
      tags: ['couple', 'quiet', 'view'],
      budgets: ['high'],
      cuisine: 'french',
      covers: ['fineTable', 'wineRack', 'restaurantFront'],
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
          'Douze couverts, pas un de plus\u00a0; on réserve des semaines à l’avance pour {special}.',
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
      details: [
        [
          'Chaque assiette arrive avec son histoire, racontée en deux phrases.',
          'Each plate arrives with its story, told in two sentences.',
        ],
        ['La cave a plus de pages que la carte.', 'The wine list has more pages than the menu.'],
        ['On parle bas, sauf au dessert.', 'Voices stay low until dessert.'],
        [
          'La brigade salue chaque table avant le premier plat.',
          'The kitchen greets every table before the first course.',
        ],
      ],
      endings: [
        ['Réservez tôt et gardez votre soirée.', 'Book early and keep the whole evening free.'],
        ['L’accord sans alcool vaut celui des vins.', 'The alcohol-free pairing is as good as the wines.'],
        ['Une adresse pour les grandes nouvelles.', 'A place for big news.'],
      ],
    },
    {
      category: 'street_food',
      spots: [
        {
          name: 'Le Noctambule',
          hours: 'always',
          cuisine: 'french',
          special: [
            'le croque-monsieur de trois heures du matin',
            'the three-in-the-morning croque-monsieur',
          ],
        },
        {
          name: 'Frites et Fils',
          covers: ['burger'],
          cuisine: 'french',
          special: ['la frite double cuisson', 'chips fried twice'],
        },
        {
          name: 'Pizza al Volo',
          covers: ['pizza'],
          cuisine: 'italian',
          special: ['la part de pizza grande comme un journal', 'a slice of pizza the size of a newspaper'],
        },
        {
          name: 'Le Bao du Coin',
          cuisine: 'chinese',
          special: ['le pain bao au porc confit', 'a bao with slow-cooked pork'],
        },
        {
          name: 'Galette Express',
          covers: ['foodTruck'],
          cuisine: 'french',
          special: ['la galette jambon, œuf et comté', 'a buckwheat galette with ham, egg and comté'],
        },
        {
          name: 'Tacos Mi Barrio',
          cuisine: 'latinAmerican',
          special: ['le taco au poulet grillé', 'a grilled chicken taco'],
        },
        {
          name: 'La Baraque à Gaufres',
          covers: ['foodTruck'],
          cuisine: 'french',
          special: ['la gaufre au sucre qui craque', 'a waffle with sugar that crackles'],
        },
        {
          name: 'Sandwicherie Léonce',
          covers: ['bakery'],
          cuisine: 'french',
          special: ['le jambon-beurre des jours heureux', 'ham and butter in a proper baguette'],
        },
        {
          name: 'Falafel Sur Cour',
          cuisine: 'levantine',
          special: ['les falafels encore brûlants', 'falafel still too hot to eat'],
        },
        {
          name: 'Burger Sans Cravate',
          covers: ['burger'],
          cuisine: 'french',
          special: ['le burger au saint-marcellin', 'a burger with melting Saint-Marcellin'],
        },
        {
          name: 'Empanada Mania',
          cuisine: 'latinAmerican',
          special: ['les empanadas dorées à point', 'empanadas fried to gold'],
        },
        {
          name: 'La Part du Lion Rouge',
          covers: ['pizza', 'foodTruck'],
          cuisine: 'italian',
          special: ['la part aux quatre fromages', 'a slice with four cheeses'],
        },
        {
          name: 'Crêpes de la Poterne',
          covers: ['foodTruck'],
          cuisine: 'french',
          special: ['la crêpe au caramel au beurre salé', 'a salted caramel crêpe'],
        },
        {
          name: 'Wok et Roule',
          cuisine: 'chinese',
          special: ['les nouilles sautées à la minute', 'noodles tossed to order'],
        },
      ],
      hours: ['kitchen', 'late', 'kitchen'],
      tags: ['quick', 'friends', 'late'],
      budgets: ['low'],
      covers: ['foodTruck', 'burger'],
      surroundings: ['terrace'],
      leads: [
        [
          'Deux minutes d’attente, deux mains occupées : voici {special}.',
          'Two minutes’ wait, both hands full: {special}.',
        ],
        [
          'Debout, au soleil si possible, on dévore {special}.',
          'Standing up, in the sun if you can, you devour {special}.',
        ],
        ['La file avance vite, et au bout il y a {special}.', 'The queue moves fast and leads to {special}.'],
      ],
      specials: [],
      details: [
        [
          'Les sauces sont maison, et la plus forte est vraiment forte.',
          'The sauces are home-made, and the hot one really is hot.',
        ],
        [
          'Il y a trois tabourets, le trottoir fait le reste.',
          'There are three stools; the pavement does the rest.',
        ],
        ['Tout est préparé sous vos yeux.', 'Everything is made before your eyes.'],
        ['On paie, on attrape, on sourit.', 'Pay, grab, smile.'],
      ],
      endings: [
        ['Prenez une serviette, puis une autre.', 'Take a napkin, and then another.'],
        ['Le banc au soleil est à vingt pas.', 'The sunny bench is twenty steps away.'],
        ['Une deuxième portion n’a jamais fait de mal.', 'A second helping never hurt anyone.'],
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
      hours: ['lunchAndDinner', 'kitchen'],
      tags: ['quiet', 'family', 'friends'],
      budgets: ['medium', 'low'],
      cuisine: 'plantBased',
      covers: ['greenBowl', 'mezze', 'market'],
      surroundings: ['terrace', 'restaurantFront'],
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
          'The garden is twenty minutes away; taste the proof in {special}.',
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
      'Le service va vite pour les pressés et prend son temps pour les autres.',
      'Service is quick for those in a hurry and takes its time for the rest.',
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
    ['Arrivez tôt : le plat du jour n’attend personne.', 'Come early: the dish of the day waits for nobody.'],
    ['On en ressort plus tard que prévu.', 'You always leave later than planned.'],
    ['Le café est offert à qui débarrasse sa table.', 'Clear your own table and the coffee is on the house.'],
    ['Demandez la table du fond, c’est la meilleure.', 'Ask for the table at the back: it is the best one.'],
    ['Le quartier entier semble s’y donner rendez-vous.', 'The whole neighbourhood seems to meet here.'],
  ],
  // Builds the contact section first and then the table section, whose draws run in the order
  // written: price, vegetarian, terrace, kitchen message. For the cuisines in MEATLESS_TOO the
  // vegetarian test stops before its draw, so a levantine place uses one draw fewer than a French
  // one, which has a chance of 0.6. The message needs a draw to decide whether it appears and
  // another to choose it. When it is left out, the spread adds an empty array, so the section has
  // no chefsWord entry at all instead of an undefined one.
  sections: (place) => {
    // The defaults apply when a field is undefined, but not when it is null. Without the one for
    // budget, a missing value would find no range in MENU_PRICES, and spreading undefined into the
    // call would throw. With it, such a place gets the medium range and asks for
    // random.integer(19, 34), while a low budget gives random.integer(9, 17). The default cuisine
    // likewise gives cuisineIndex a known key, and since French is not in MEATLESS_TOO, vegetarian
    // dishes are then left to chance. The defaults stay local: contactSection receives the
    // original place, without them.
    const { id, random, budget = 'medium', cuisine = 'french' } = place;
    return [
      contactSection(place),
      section(id, templates.table, [
        a.cuisine.value(cuisineIndex(cuisine)),
        a.menuPrice.value(random.integer(...MENU_PRICES[budget])),
        a.vegetarian.value(MEATLESS_TOO.includes(cuisine) || random.chance(0.6)),
        a.terrace.value(random.chance(0.45)),
        ...(random.chance(0.5) ? [a.chefsWord.value(random.pick(wordsFromTheKitchen))] : []),
      ]),
    ];
  },
};
