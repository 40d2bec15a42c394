/**
 * Holds the map of the demo region as plain data: quarters with their outlines and street names,
 * and the links between them. Other modules work from it when they load: `cities.ts` takes the
 * districts, and `streets.ts` lays a grid over each quarter, then joins the two nearest corners at
 * each link. Links name quarters by ID, so both lists have to change together, and a quarter
 * without a link could not be reached from the others. Coordinates are in degrees, with latitude
 * first in the pairs.
 */
export type Point = { lat: number; lng: number };

/** A piece of the city with streets that cross each other: `along` runs west to east, `across` north to south. */
export type Quarter = {
  /**
   * It must be unique, because `streets.ts` keeps the laid-out quarters in a map under this ID,
   * where a second one would replace the first. `links` names its two ends by it, and an ID there
   * that no quarter has makes `nearest` throw on load. It also seeds the generator that bends the
   * grid, so a new ID moves the inner corners and the addresses near them, even if nothing else
   * changes.
   */
  id: string;
  /**
   * `layOut` looks this up with `findCity` and throws for an ID that is not in `cities`, so a new
   * city has to be added there first. It gives the streets their city, and the postal code too
   * when there is no district. Nine quarters share city 1, while cities 2 to 5 have one quarter
   * each.
   */
  cityID: number;
  /**
   * The postal code comes from this number: `cities.ts` subtracts 100 and pads the rest to three
   * digits after 69, so 107 gives 69007. The districts made this way all belong to city 1, and a
   * street looks for its district only within its own city, which is why the quarters of other
   * cities leave this out. Their addresses have no district and use the postal code of the city,
   * such as 69100 for `gratte-ciel`.
   */
  districtID?: number;
  /** Latitude and longitude of the corners: north-west, north-east, south-east, south-west. */
  corners: [number, number][];
  /**
   * The first name lies on the northern edge, the last on the southern one, and the others are
   * spread between them, so the order is geographic. At least two names are needed, because
   * positions are divided by the count minus one. With the six names of `slopes` that is 5, and
   * the second street lies around 1/5 of the way down, somewhere between 0.16 and 0.24.
   */
  along: string[];
  /**
   * The first name lies on the western edge and the last on the eastern one, again with at least
   * two names. Each of these streets crosses each street of `along` once, so `slopes` with 6 and 6
   * has 36 corners and 12 streets. Swapping two names leaves the corners where they are, as the
   * jitter depends on the counts and not on the names.
   */
  across: string[];
};

/** The quarters lie where Lyon's hills and rivers leave room for them. Their streets are invented. */
export const quarters: Quarter[] = [
  {
    id: 'slopes',
    cityID: 1,
    districtID: 101,
    corners: [
      [45.7738, 4.8215],
      [45.7738, 4.8385],
      [45.7655, 4.8383],
      [45.7662, 4.8312],
    ],
    along: [
      'Rue des Navettes',
      'Rue du Fil-de-Soie',
      'Rue des Trois-Métiers',
      'Rue Sœur-Apolline',
      'Rue de la Poterne',
      'Rue du Griffon-Bleu',
    ],
    across: [
      'Montée des Ourdisseuses',
      'Rue du Puits-Gaillard',
      'Montée du Perron',
      'Rue des Teinturières',
      'Place du Marronnier',
      'Rue du Petit-Rhône',
    ],
  },
  {
    id: 'peninsula',
    cityID: 1,
    districtID: 102,
    corners: [
      [45.7648, 4.8315],
      [45.7648, 4.838],
      [45.75, 4.832],
      [45.7505, 4.8255],
    ],
    along: [
      'Rue de la Petite-Halle',
      'Rue du Cordonnier',
      'Rue des Quatre-Vents',
      'Rue Ambroise-Colas',
      "Rue de l'Horloger",
      'Place des Tilleuls',
      'Rue du Vieux-Port',
      'Rue des Mariniers',
    ],
    across: ['Quai des Lavandières', 'Rue du Cygne', 'Rue Impériale-Basse', 'Quai du Courant'],
  },
  {
    id: 'east-bank',
    cityID: 1,
    districtID: 103,
    corners: [
      [45.7645, 4.8425],
      [45.7645, 4.87],
      [45.7535, 4.87],
      [45.754, 4.8415],
    ],
    along: [
      'Cours du Lendemain',
      'Rue des Verriers',
      'Rue Honorine-Blanc',
      'Rue du Maraîcher',
      'Rue des Platanes',
      'Rue Pierre-Tavel',
    ],
    across: [
      'Quai de la Baignade',
      'Rue du Tonnelier',
      'Avenue des Aiguilleurs',
      'Rue de la Verrerie',
      'Boulevard du Télégraphe',
      'Rue des Jardins-Ouvriers',
    ],
  },
  {
    id: 'plateau',
    cityID: 1,
    districtID: 104,
    corners: [
      [45.786, 4.823],
      [45.785, 4.837],
      [45.775, 4.8375],
      [45.775, 4.819],
    ],
    along: [
      'Rue du Belvédère',
      'Rue Jeanne-Paget',
      'Rue de la Navette-Perdue',
      'Grande rue du Plateau',
      'Rue des Cerisiers',
      'Boulevard des Canisses',
    ],
    across: [
      'Rue du Bon-Vent',
      'Rue des Gloriettes',
      'Place du Gros-Tilleul',
      'Rue Lucien-Sarrazin',
      'Rue de la Ficelle',
    ],
  },
  {
    id: 'old-town',
    cityID: 1,
    districtID: 105,
    corners: [
      [45.7655, 4.814],
      [45.7655, 4.8272],
      [45.7545, 4.824],
      [45.7545, 4.808],
    ],
    along: [
      'Rue du Bœuf-Couronné',
      'Rue des Trois-Tours',
      "Rue de l'Arbre-Rose",
      'Montée des Carillons',
      'Place de la Loge',
      'Chemin des Vestiges',
    ],
    across: [
      'Chemin de la Colline',
      'Montée du Tambour',
      'Rue de la Galerie',
      'Rue des Orfèvres',
      'Quai du Passeur',
    ],
  },
  {
    id: 'park-side',
    cityID: 1,
    districtID: 106,
    corners: [
      [45.7745, 4.8435],
      [45.7745, 4.866],
      [45.7655, 4.866],
      [45.7655, 4.8425],
    ],
    along: [
      'Avenue de la Grande-Serre',
      'Rue des Magnolias',
      'Rue Édouard-Vassy',
      'Cours des Négociants',
      'Rue Madeleine-Orsel',
    ],
    across: [
      "Quai de l'Aviron",
      'Rue du Jardinier',
      'Avenue des Roses',
      'Rue de la Volière',
      'Rue des Charmilles',
    ],
  },
  {
    id: 'south-bank',
    cityID: 1,
    districtID: 107,
    corners: [
      [45.753, 4.8405],
      [45.753, 4.854],
      [45.729, 4.844],
      [45.729, 4.8275],
    ],
    along: [
      'Rue des Étudiants',
      'Rue du Passe-Lettres',
      'Rue Salim-Benoît',
      'Rue de la Halle-Neuve',
      'Avenue des Ateliers',
      'Rue du Stade',
      'Rue des Gravières',
    ],
    across: ['Quai des Péniches', 'Avenue Marthe-Roussel', 'Rue du Repos-Gagné', 'Boulevard des Brasseurs'],
  },
  {
    id: 'workshops',
    cityID: 1,
    districtID: 108,
    corners: [
      [45.7525, 4.8575],
      [45.748, 4.886],
      [45.728, 4.886],
      [45.729, 4.852],
    ],
    along: [
      'Avenue du Cinématographe',
      'Rue des Opticiens',
      'Rue Ninon-Vernay',
      'Cours des Acacias',
      'Rue du Premier-Film',
    ],
    across: [
      'Rue des Mécaniciens',
      'Place des Ambassadrices',
      'Rue du Docteur-Aumont',
      'Boulevard des États-Liés',
      'Rue des Lilas',
    ],
  },
  {
    id: 'north-quays',
    cityID: 1,
    districtID: 109,
    corners: [
      [45.786, 4.796],
      [45.785, 4.812],
      [45.769, 4.811],
      [45.768, 4.795],
    ],
    along: [
      'Rue des Bateliers',
      "Rue de l'Île-Verte",
      'Rue du Halage',
      'Rue Gaspard-Mercier',
      'Rue des Deux-Écluses',
    ],
    across: ['Chemin des Vergers', 'Rue de la Gare-aux-Grains', 'Rue du Port-Mouton', 'Quai du Chantier'],
  },
  {
    id: 'gratte-ciel',
    cityID: 2,
    corners: [
      [45.7745, 4.873],
      [45.7745, 4.894],
      [45.7605, 4.894],
      [45.7605, 4.874],
    ],
    along: ['Avenue des Terrasses', 'Rue du Théâtre-Neuf', 'Rue des Filatures', 'Cours de la Bonne-Mine'],
    across: ['Rue du Lavoir', 'Rue Angèle-Fontan', 'Boulevard du Vingt-Juin', 'Rue des Tramelots'],
  },
  {
    id: 'airfield',
    cityID: 3,
    corners: [
      [45.742, 4.9],
      [45.742, 4.92],
      [45.73, 4.92],
      [45.73, 4.9],
    ],
    along: ['Avenue des Hélices', 'Rue du Vieux-Fort', 'Rue des Maraîchères'],
    across: ["Rue de l'Aérostier", 'Rue des Sorbiers', 'Route du Parc'],
  },
  {
    id: 'golden-hills',
    cityID: 4,
    corners: [
      [45.817, 4.79],
      [45.817, 4.806],
      [45.807, 4.806],
      [45.807, 4.79],
    ],
    along: ['Chemin des Pierres-Dorées', 'Rue du Lavoir-Haut', 'Route des Sources'],
    across: ['Montée du Belvès', 'Chemin des Buis', 'Rue de la Cure'],
  },
  {
    id: 'lake',
    cityID: 5,
    corners: [
      [45.808, 4.945],
      [45.808, 4.965],
      [45.795, 4.965],
      [45.795, 4.945],
    ],
    along: ['Allée des Hérons', 'Chemin de la Plage', 'Allée des Saules'],
    across: ['Chemin du Barrage', 'Allée des Voiles', 'Chemin des Castors'],
  },
];

/** Bridges, roads and slopes from one quarter to the next, by a point near their middle. */
export const links: { name: string; between: [string, string]; near: [number, number] }[] = [
  { name: 'Rue de la Poterne', between: ['slopes', 'peninsula'], near: [45.765, 4.832] },
  { name: 'Quai du Courant', between: ['slopes', 'peninsula'], near: [45.765, 4.838] },
  { name: 'Montée du Perron', between: ['slopes', 'plateau'], near: [45.7744, 4.827] },
  { name: 'Rue de la Ficelle', between: ['slopes', 'plateau'], near: [45.7744, 4.8378] },
  { name: 'Pont de la Feuillée', between: ['slopes', 'old-town'], near: [45.766, 4.829] },
  { name: 'Pont des Soieries', between: ['slopes', 'park-side'], near: [45.769, 4.84] },
  { name: 'Passerelle des Écoliers', between: ['slopes', 'park-side'], near: [45.7658, 4.84] },
  { name: 'Pont du Palais', between: ['peninsula', 'old-town'], near: [45.762, 4.829] },
  { name: 'Pont des Marbriers', between: ['peninsula', 'old-town'], near: [45.7555, 4.826] },
  { name: 'Pont des Lavandières', between: ['peninsula', 'east-bank'], near: [45.7639, 4.84] },
  { name: 'Pont du Lendemain', between: ['peninsula', 'east-bank'], near: [45.7568, 4.8385] },
  { name: 'Pont des Facultés', between: ['peninsula', 'south-bank'], near: [45.752, 4.8365] },
  { name: 'Boulevard du Télégraphe', between: ['east-bank', 'park-side'], near: [45.765, 4.862] },
  { name: 'Quai de la Baignade', between: ['east-bank', 'park-side'], near: [45.765, 4.8425] },
  { name: 'Avenue Marthe-Roussel', between: ['east-bank', 'south-bank'], near: [45.7535, 4.846] },
  { name: 'Avenue des Aiguilleurs', between: ['east-bank', 'workshops'], near: [45.753, 4.862] },
  { name: 'Avenue des Ateliers', between: ['south-bank', 'workshops'], near: [45.738, 4.85] },
  { name: 'Pont des Écluses', between: ['north-quays', 'plateau'], near: [45.7785, 4.815] },
  { name: 'Rue des Deux-Écluses', between: ['north-quays', 'old-town'], near: [45.7668, 4.811] },
  { name: 'Cours des Négociants', between: ['park-side', 'gratte-ciel'], near: [45.768, 4.869] },
  { name: 'Route du Parc', between: ['workshops', 'airfield'], near: [45.738, 4.893] },
  { name: "Route des Monts d'Or", between: ['north-quays', 'golden-hills'], near: [45.796, 4.802] },
  { name: 'Route du Lac', between: ['gratte-ciel', 'lake'], near: [45.785, 4.92] },
];
