/*
 * Describes demo nightlife for the catalogue as static French and English sentence pieces, and
 * adds a function that draws entry facts for one place. The pieces are fragments: a lead leaves a
 * {special} gap, and the specials of the same kind are worded to fit it. The sections function
 * takes its chance from the place it is given, so the data above it stays fixed while admission
 * varies by place.
 */
import { attributes as a, section, templates } from '../attributes';
import { contactSection } from './contactSection';
import type { PlaceFamily } from './PlaceFamily';

/**
 * Each text is a pair with French first and English second, and both halves of a lead must keep
 * the {special} marker. Specials have no capital or full stop because they land inside a sentence.
 * Grammar ties the lists together: the live_music lead with "font trembler" and "make" needs
 * plural specials, which is why that list holds only plurals, as does the special of Jazz Club du
 * Perron.
 */
export const nightLife: PlaceFamily = {
  kinds: [
    {
      category: 'clubs',
      spots: [
        'Le Sous-Sol du Monde',
        'Club Minuit Moins Cinq',
        { name: 'La Boule à Facettes', covers: ['discoBall'] },
        'Neutrino',
        'Le Hangar Onze',
        'Sirocco Club',
        'La Cave aux Basses',
      ],
      quarters: ['peninsula', 'south-bank', 'east-bank', 'north-quays'],
      hours: ['night'],
      tags: ['electronic', 'world', 'rock'],
      covers: ['discoBall', 'record'],
      surroundings: ['concert'],
      leads: [
        [
          'On descend quinze marches et l’on oublie l’heure grâce à {special}.',
          'Go down fifteen steps and lose track of time, thanks to {special}.',
        ],
        [
          'Une piste, un bar, et {special} jusqu’au premier métro.',
          'One dance floor, one bar, and {special} until the first metro.',
        ],
      ],
      specials: [
        ['des basses qui font vibrer les voûtes', 'bass lines that shake the vaults'],
        ['des vinyles choisis par la salle', 'records picked by the crowd'],
        ['un son qui ne fait pas mal aux oreilles', 'a sound system that is kind to your ears'],
      ],
    },
    {
      category: 'live_music',
      spots: [
        { name: 'La Grande Navette', imageCount: 6 },
        'Le Caveau du Tambour',
        'L’Ampli Rouge',
        {
          name: 'Jazz Club du Perron',
          special: ['des trios de jazz en liberté', 'jazz trios on the loose'],
        },
        'La Fabrique à Refrains',
        'Salle des Mariniers',
        'Le Diapason',
        'Halle Salim-Benoît',
      ],
      hours: ['evening', 'dinner'],
      tags: ['jazz', 'rock', 'songs', 'electronic', 'world'],
      covers: ['concert', 'record', 'musicFront'],
      surroundings: ['beers'],
      leads: [
        [
          'La scène est si proche que l’on entend respirer\u00a0; on y écoute {special}.',
          'The stage is so close you can hear them breathe; come for {special}.',
        ],
        [
          'Quatre soirs par semaine, {special} font trembler les verres.',
          'Four nights a week, {special} make the glasses rattle.',
        ],
      ],
      specials: [
        ['des groupes avant qu’ils ne soient connus', 'bands before they are famous'],
        ['des trios de jazz en liberté', 'jazz trios on the loose'],
        ['des voix venues de loin', 'voices from far away'],
        ['des fanfares en répétition', 'brass bands in rehearsal'],
      ],
    },
    {
      category: 'karaoke',
      spots: ['Chante Toujours', 'Le Micro Ouvert', 'Karaoké Casserole', 'Fausse Note'],
      quarters: ['peninsula', 'south-bank'],
      hours: ['late'],
      tags: ['songs'],
      covers: ['microphone'],
      surroundings: ['cocktail'],
      leads: [
        [
          'Personne ne juge, tout le monde reprend le refrain, et il y a {special}.',
          'Nobody judges, everybody joins the chorus, and there is {special}.',
        ],
        [
          'Des cabines pour les timides, une scène pour les autres, et {special}.',
          'Booths for the shy, a stage for the rest, and {special}.',
        ],
      ],
      specials: [
        ['huit mille chansons au choix', 'a choice of eight thousand songs'],
        ['un coffre à perruques', 'a chest full of wigs'],
      ],
    },
  ],
  details: [
    [
      'L’équipe veille à ce que chacun se sente tranquille.',
      'The team makes sure that everyone feels at ease.',
    ],
    [
      'Le vestiaire est gratuit, les bouchons d’oreilles aussi.',
      'The cloakroom is free, and so are the earplugs.',
    ],
    ['On danse même le mardi, enfin presque.', 'People even dance on Tuesdays. Well, almost.'],
    [
      'Une mezzanine permet de souffler entre deux morceaux.',
      'A gallery upstairs lets you catch your breath.',
    ],
  ],
  endings: [
    ['Les préventes partent vite.', 'Advance tickets go fast.'],
    [
      'Le dernier bus passe à une heure, le premier à cinq.',
      'The last bus leaves at one, the first one at five.',
    ],
    ['Venez avec des chaussures qui n’ont peur de rien.', 'Wear shoes that fear nothing.'],
  ],
  // The whole place goes on to contactSection, while id and random serve the visit section built
  // here. The contact section comes first in the returned array.
  sections: (place) => {
    const { id, random } = place;
    // Drawn once and kept, because two attributes depend on it: a second draw could mark a place
    // as free and still give it a price of 12. About three places in ten are free and get price 0,
    // which skips the price draw; the others get an integer from the range 5 to 24. The draw also
    // happens before contactSection runs, so moving it changes the results of a seeded generator.
    const isFree = random.chance(0.3);
    return [
      contactSection(place),
      section(id, templates.visit, [
        a.free.value(isFree),
        a.entryPrice.value(isFree ? 0 : random.integer(5, 24)),
      ]),
    ];
  },
};
