import type { PostPlan } from './PostPlan';

/** This wall has more than one page of posts, and one post with more than one page of comments. */
export const livelyWall: PostPlan[] = [
  {
    by: 'Aya',
    hoursAgo: 0.4,
    text: 'La tarte aux pralines sort du four. Il en reste six parts, je dis ça, je ne dis rien.',
    scenes: ['pralineTart'],
    likes: 9,
    comments: [
      ['Théo', 'Garde-m’en une, j’arrive !'],
      ['Marthe', 'Plus que quatre. Une deuxième fournée est prévue pour ce soir.'],
    ],
  },
  {
    by: 'Camille',
    hoursAgo: 5,
    text: 'Déjeuner en terrasse avec mes parents. Mon père a fini la quenelle de tout le monde.',
    scenes: ['terrace', 'table'],
    likes: 12,
    comments: [
      ['Idris', 'Je le comprends. La prochaine fois, je viens avec vous.'],
      ['Inès', 'Vous aviez réservé pour la terrasse ?'],
    ],
    hasUpdates: true,
  },
  {
    by: 'Marthe',
    hoursAgo: 22,
    text: 'Nous refaisons l’ardoise et c’est vous qui choisissez : quel plat doit absolument rester ?',
    likes: 21,
    comments: [
      ['Lucas', 'La quenelle, évidemment.'],
      ['Jeanne', 'Le gâteau de foie, comme chez ma grand-mère.'],
      ['Théo', 'Touchez au saucisson brioché et je déménage.'],
      ['Chloé', 'La salade lyonnaise, avec l’œuf bien coulant.'],
      ['Hugo', 'Tablier de sapeur !'],
      ['Fatou', 'Le gratin de cardons, tout l’hiver s’il vous plaît.'],
      ['', 'Les œufs en meurette.'],
      ['Antoine', 'Une voix de plus pour la quenelle.'],
      ['Léa', 'Un plat végétarien en plus, c’est possible ?'],
      ['Marthe', 'C’est prévu, Léa : des ravioles aux poireaux.'],
      ['Samir', 'Le poulet au vinaigre. Je rêve de cette sauce.'],
      ['Margaux', 'La cervelle de canut, avec les pommes de terre tièdes.'],
      ['Jules', 'L’andouillette. Oui, j’assume.'],
      ['Lina', 'Je vote pour tout ce qui contient des pralines.'],
      ['Raphaël', 'Les lentilles en entrée, simples et parfaites.'],
      ['Ambre', 'La soupe à l’oignon du dimanche soir.'],
      ['Karim', 'Quenelle. Le débat est clos.'],
      ['Zoé', 'Le saint-marcellin rôti !'],
      ['Victor', 'Les bugnes, même hors saison.'],
      ['Camille', 'Le gâteau de foie, sinon mon père ne s’en remettra pas.'],
      [
        'Élise',
        'J’ai longuement réfléchi. Nous avons fêté ici nos fiançailles, puis le bac de notre fille, puis ma retraite, ' +
          'et chaque fois j’ai commandé la même chose : la quenelle, puis l’île flottante aux pralines. Gardez les deux, ' +
          'il nous reste encore quelques anniversaires à célébrer.',
      ],
      ['Oscar', 'Le boudin aux pommes.'],
      ['Nina', 'Tout. Achetez une ardoise plus grande.'],
      ['Marthe', 'Merci à tous ! La quenelle l’emporte, et Gustin cherche une ardoise plus grande.'],
    ],
  },
  {
    by: 'Idris',
    hoursAgo: 30,
    text:
      'Petit guide pour une première visite. Venez à midi pile ou après 13 h 30, demandez la table du fond et laissez ' +
      'Gustin choisir le pot. Ne prenez pas d’entrée si vous visez la quenelle : elle est grosse comme un ballon de rugby. ' +
      'Pour digérer, montez à Fourvière par les jardins, la vue vaut chaque marche.\n\n' +
      'Pour ceux qui découvrent les bouchons : https://fr.wikipedia.org/wiki/Bouchon_(restaurant)',
    likes: 17,
    comments: [['Manon', 'Conseils suivis à la lettre, merci !']],
  },
  {
    by: 'Jeanne',
    hoursAgo: 52,
    text: 'Les 60 ans de maman, à quatorze autour de la grande table. Merci à toute l’équipe !',
    scenes: ['table', 'fineTable', 'wineRack', 'pralineTart', 'restaurantFront'],
    likes: 24,
    comments: [['Marthe', 'Un plaisir. Embrassez-la pour nous.']],
  },
  { by: 'Hugo', hoursAgo: 75, scenes: ['restaurantFront'], likes: 6 },
  {
    by: 'Fatou',
    hoursAgo: 99,
    text: 'Une écharpe verte oubliée sur la banquette hier soir, quelqu’un l’a vue ?\nRetrouvée, merci Gustin !',
    isEdited: true,
    likes: 3,
  },
  {
    by: 'Tom',
    hoursAgo: 140,
    text: 'Un samedi à Lyon : le marché, les traboules, les quais, et le dîner ici pour finir.',
    scenes: ['market', 'courtyard', 'oldTown', 'stairway', 'viewpoint', 'waterside', 'table', 'coffee'],
    likes: 15,
    comments: [['Salomé', 'Superbes photos. La deuxième, c’est quelle traboule ?']],
  },
  {
    by: '',
    hoursAgo: 190,
    text: 'De passage pour deux jours, et nous avons dîné ici les deux soirs.',
    likes: 4,
  },
  {
    by: 'Lucas',
    hoursAgo: 230,
    text: 'Qui vient voir le match ici dimanche ? Mes pronostics sont faits, et cette fois je le sens bien.',
    likes: 5,
    comments: [
      ['Karim', 'Tu disais déjà ça la semaine dernière.'],
      ['Lucas', 'Et j’ai eu presque raison.'],
    ],
  },
  {
    by: 'Solène',
    hoursAgo: 300,
    text: 'Un café, un livre, la table près de la fenêtre.',
    scenes: ['coffee'],
    likes: 7,
  },
  {
    by: 'Paul',
    hoursAgo: 380,
    text: 'Premier mâchon de ma vie. Je n’ai plus eu faim jusqu’au lendemain.',
    likes: 11,
  },
  {
    by: 'Marthe',
    hoursAgo: 470,
    text: 'La cave est rangée, les nouveaux beaujolais sont arrivés. Passez les goûter.',
    scenes: ['wineRack', 'table', 'terrace'],
    likes: 19,
  },
  { by: 'Camille', hoursAgo: 600, text: 'Je crois que j’ai trouvé ma cantine.', likes: 8 },
];
