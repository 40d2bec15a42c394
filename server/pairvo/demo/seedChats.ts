/*
 * Builds the demo chats from written plans, all seen from Camille's side. Each plan becomes one
 * chat: its exchanges are flattened into a single run of lines, and each line becomes a message
 * with an ID, a direction, a read state and a time relative to the world's clock. Nothing is
 * sorted afterwards, so the exchanges of a plan have to be listed from oldest to newest.
 */
import { personID } from '../../accounts/demo/people';
import type { SceneName } from '../../images/scenes';
import { MINUTE } from '../../world/durations';
import type { World } from '../../world/World';
import type { Chat, Message } from '../Chat';
import { DELETED } from './seedMatches';

/** "me" is Camille. */
type Line = [by: 'me' | 'them', text: string, ...photos: SceneName[]];
/**
 * `hoursAgo` marks the end of an exchange; its lines lie shortly before that moment, two minutes
 * apart.
 */
type Exchange = { hoursAgo: number; lines: Line[] };
/**
 * `unread` counts back from the end of the whole chat, not of an exchange. The lines it covers
 * should be the partner's, since the state belongs to the receiver of a message.
 */
type Plan = { partner: string; unread?: number; exchanges: Exchange[] };

/** The demo notification of a new message leads to the first chat. */
const plans: Plan[] = [
  {
    partner: 'Idris',
    unread: 2,
    exchanges: [
      {
        hoursAgo: 11 * 24 + 0.9,
        lines: [
          ['them', 'Salut Camille ! On s’est croisés au marché du Plateau, non ?'],
          ['me', 'Oui ! Tu as pris la dernière tarte aux pralines, je m’en souviens très bien.'],
          ['them', 'Je plaide coupable.'],
          ['them', 'Elle était excellente, si ça peut te consoler', 'pralineTart'],
          ['me', 'Pas du tout 😄'],
          ['them', 'Je te dois un café, alors.'],
        ],
      },
      {
        hoursAgo: 4 * 24 - 6.2,
        lines: [
          ['me', 'Tu connais un bon bouchon pour samedi ? Mes parents viennent de Nantes.'],
          [
            'them',
            'Chez Marthe et Gustin, sans hésiter. Réserve tôt et demande la table près de la fenêtre.',
          ],
          ['me', 'C’est réservé, merci !'],
          ['them', 'Et après, emmène-les dans les traboules du Vieux Lyon.'],
          ['me', 'Bonne idée, ils vont adorer se perdre.'],
        ],
      },
      {
        hoursAgo: 26,
        lines: [
          ['them', 'Alors, cette visite ?'],
          [
            'me',
            'Quatorze kilomètres à pied. Ils dorment encore.',
            'oldTown',
            'courtyard',
            'stairway',
            'viewpoint',
            'mural',
          ],
          ['them', 'La vue depuis Fourvière, on ne s’en lasse pas'],
          ['me', 'Mon père veut déménager ici.'],
          ['them', 'Ça commence toujours comme ça 🙂'],
        ],
      },
      {
        hoursAgo: 4.8,
        lines: [
          ['me', 'Tu vas aux Nuits des Quais ce soir ?'],
          ['them', 'Oui, j’ai deux bracelets !'],
          ['them', 'On se retrouve au concert ?'],
        ],
      },
    ],
  },
  {
    partner: 'Inès',
    exchanges: [
      {
        hoursAgo: 19.6,
        lines: [
          ['them', 'J’ai trouvé notre nouvelle terrasse', 'terrace', 'cocktail'],
          ['me', 'C’est où ?'],
          ['them', 'Sur les pentes, en haut de la Grande-Côte. Soleil jusqu’à 20 h.'],
          ['me', 'Jeudi après le travail ?'],
        ],
      },
    ],
  },
  {
    partner: 'Hugo',
    unread: 1,
    exchanges: [
      {
        hoursAgo: 50,
        lines: [
          ['me', 'Toujours partant pour la pétanque dimanche ?'],
          ['them', 'Il nous manque un quatrième. Tu connais quelqu’un ?'],
        ],
      },
    ],
  },
  {
    partner: 'Fatou',
    exchanges: [
      {
        hoursAgo: 6 * 24 + 3.4,
        lines: [
          ['me', 'Il paraît que les serres du parc ont rouvert.'],
          ['them', '', 'garden'],
        ],
      },
    ],
  },
  {
    partner: 'Malik',
    exchanges: [
      {
        hoursAgo: 16 * 24 - 5.7,
        lines: [
          ['them', 'Je revends des places pour le derby, trois fois le prix. Ça t’intéresse ?'],
          ['me', 'Non merci.'],
        ],
      },
    ],
  },
  {
    partner: DELETED,
    exchanges: [
      {
        hoursAgo: 40 * 24 + 1.3,
        lines: [
          ['them', 'Je quitte Lyon à la fin du mois. Merci pour toutes les bonnes adresses !'],
          ['me', 'Bonne route, et reviens pour la fête des Lumières.'],
        ],
      },
    ],
  },
];

/**
 * The chats and messages get the IDs that the stores continue from: chats by their place in the
 * list, messages by one running number.
 */
export const seedChats = (world: World): Chat[] => {
  const me = personID('Camille');
  // Counts on across the chats, so that a message ID is unique in the world. The 19 lines with
  // Idris take 1 to 19, and the first one from Inès is 20.
  let lastID = 0;

  return plans.map(({ partner, unread = 0, exchanges }, index) => {
    const them = personID(partner);
    // An exchange of three lines that is 4.8 hours old ends 288 minutes ago, so its lines are 294,
    // 292 and 290 minutes old. Counting down from the length keeps the first line the oldest.
    const lines = exchanges.flatMap(({ hoursAgo, lines: said }) =>
      said.map((line, position) => ({ line, minutesAgo: hoursAgo * 60 + (said.length - position) * 2 })),
    );
    // Here `position` runs over the whole chat. With 19 lines and `unread` 2, positions 0 to 16
    // are read and 17 and 18 are not. The ID is also part of each photo's path, so the same scene
    // has another path in another message: the first photo from Inès is 'terrace/chat-20.png'.
    const messages = lines.map(({ line: [by, message, ...photos], minutesAgo }, position): Message => {
      const id = ++lastID;
      return {
        id,
        sender_user_id: by === 'me' ? me : them,
        receiver_user_id: by === 'me' ? them : me,
        receiver_status: position < lines.length - unread ? 'readed' : 'unreaded',
        // French puts a space before these marks, at which a line must not break.
        message: message.replace(/ (?=[?!])/g, '\u00a0'),
        imagePaths: photos.map((scene) => `${scene}/chat-${id}.png`),
        created_at: world.ago(minutesAgo * MINUTE),
        hidden_for: [],
      };
    });
    // A chat is as old as its first message; the current time only serves a plan without lines.
    const created_at = messages[0]?.created_at ?? world.now().toISOString();
    // Camille is the sender of each chat, even where the partner wrote the first line, as Idris
    // did. Who wrote a message is told by the message itself.
    return { id: index + 1, sender_user_id: me, receiver_user_id: them, created_at, messages };
  });
};
