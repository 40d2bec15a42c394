/*
 * Builds the notifications that a demo world starts with. A compact list of notes gives receivers,
 * ages, texts and data, and the last step turns each note into a full notification with an id, a
 * date and read marks. Item data is looked up by slug among the world's demo items and drafts, so
 * that ids, types and pictures match them. The receivers are the main account, the professional
 * account and the guests as a group.
 */
import { accountID, personID, portraitOf } from '../../accounts/demo/people';
import { demoDrafts } from '../../catalogue/demo/demoDrafts';
import { demoItems } from '../../catalogue/demo/demoItems';
import { demoAccounts } from '../../demo/accounts';
import { DAY } from '../../world/durations';
import type { World } from '../../world/World';
import { type Notification, type NotificationTexts, SIGNED_OUT } from '../Notification';

/**
 * A note leaves out what can be derived: the id, the date and the lists of readers and removers.
 */
type Note = {
  receiver: string;
  /**
   * Fractions give an age within the day: 0.1 is 2.4 hours, and 0.02 is about 29 minutes.
   */
  daysAgo: number;
  /**
   * This puts the receiver into `read_by`. It suits user ids only, because guests are tracked by
   * device id and not by `SIGNED_OUT`.
   */
  isRead?: true;
  headings: NotificationTexts;
  contents: NotificationTexts;
  data: Notification['data'];
};

export const seedNotifications = (world: World): Notification[] => {
  // An unknown slug throws, so renaming a demo item without changing the notes below stops the
  // seeding instead of leaving a notification that leads nowhere.
  const about = (slug: string) => {
    const item = [...demoItems(world), ...demoDrafts(world)].find((known) => known.slug === slug);
    if (!item) throw new Error(`There is no item "${slug}" to tell about.`);
    // The first image becomes the thumbnail. Without one, `imagePath` is undefined and the served
    // data has no `thumb_url`.
    return { item_id: item.id, item_type: item.item_type, item_slug: slug, imagePath: item.imagePaths[0] };
  };
  // Notes about a status spread this result first and then set their own `notification_type`,
  // since the later key wins. In the other order they would end up as `item_news`.
  const news = (slug: string) => ({ notification_type: 'item_news', ...about(slug) });
  const main = accountID(demoAccounts.main);
  const professional = accountID(demoAccounts.professional);
  const [aya, idris, lucas] = [personID('Aya'), personID('Idris'), personID('Lucas')];

  // The position sets the id, so a note inserted in the middle shifts the ids after it. Readers
  // get their list sorted by date, so the order here needn't be chronological.
  const notes: Note[] = [
    {
      receiver: main,
      daysAgo: 0.02,
      headings: { fr: 'Ce soir sur les quais', en: 'Tonight on the quays' },
      contents: {
        fr: 'Les Nuits des Quais commencent à 18\u00a0h. Votre bracelet vous attend.',
        en: 'Quayside Nights start at six. Your wristband is waiting.',
      },
      data: news('nuits-des-quais'),
    },
    {
      receiver: main,
      daysAgo: 0.1,
      headings: { fr: 'Chez Marthe et Gustin', en: 'Chez Marthe et Gustin' },
      contents: {
        fr: 'La tarte aux pralines est de retour, mais pas pour longtemps.',
        en: 'The pink praline tart is back, though not for long.',
      },
      data: news('chez-marthe-et-gustin'),
    },
    {
      receiver: main,
      daysAgo: 0.2,
      headings: { fr: 'Idris vous a écrit', en: 'Idris wrote to you' },
      contents: { fr: 'On se retrouve au concert ?', en: 'See you at the concert?' },
      data: {
        notification_type: 'message_sended',
        item_id: 1,
        fullName: 'Idris Montel',
        userId: idris,
        imagePath: portraitOf(idris),
      },
    },
    {
      receiver: main,
      daysAgo: 2,
      headings: { fr: 'Aya aimerait vous rencontrer', en: 'Aya would like to meet you' },
      contents: { fr: 'Vous aimez les mêmes adresses.', en: 'You like the same places.' },
      data: { notification_type: 'match_request_received', item_id: aya, imagePath: portraitOf(aya) },
    },
    {
      receiver: main,
      daysAgo: 5,
      isRead: true,
      headings: { fr: 'Lucas a accepté', en: 'Lucas said yes' },
      contents: { fr: 'Dites-lui bonjour.', en: 'Say hello.' },
      data: { notification_type: 'match_request_accepted', item_id: lucas, imagePath: portraitOf(lucas) },
    },
    {
      receiver: main,
      daysAgo: 16,
      isRead: true,
      headings: { fr: 'Un nouveau dragon en ville', en: 'A new dragon in town' },
      contents: {
        fr: 'La Concierge et le Dragon arrive au Théâtre du Perron.',
        en: 'The Caretaker and the Dragon comes to Théâtre du Perron.',
      },
      data: news('la-concierge-et-le-dragon'),
    },
    {
      receiver: main,
      daysAgo: 48,
      isRead: true,
      headings: { fr: 'Une table au soleil', en: 'A table in the sun' },
      contents: {
        fr: 'Nos dix tables préférées au soleil sont dans le guide.',
        en: 'Our ten favourite tables in the sun are in the guide.',
      },
      data: news('la-maison-aurele'),
    },
    {
      receiver: professional,
      daysAgo: 1,
      headings: { fr: 'Votre événement est en ligne', en: 'Your event is online' },
      contents: {
        fr: 'Quenelles pour débutants est visible par tous.',
        en: 'Quenelles for Beginners can be seen by all.',
      },
      data: { ...news('quenelles-pour-debutants'), notification_type: 'status_change', status: 'published' },
    },
    {
      receiver: professional,
      daysAgo: 3,
      headings: { fr: 'Votre lieu a été refusé', en: 'Your place was rejected' },
      contents: {
        fr: 'La Cave de Gustin : complétez la fiche, puis redemandez sa validation.',
        en: 'La Cave de Gustin: complete its details, then request approval again.',
      },
      data: { ...news('la-cave-de-gustin'), notification_type: 'status_change', status: 'rejected' },
    },
    {
      receiver: SIGNED_OUT,
      daysAgo: 0.3,
      headings: { fr: 'Bienvenue à Lyon', en: 'Welcome to Lyon' },
      contents: {
        fr: 'Commencez par un bouchon : tout le monde vous dira la même chose.',
        en: 'Start with a bouchon: everyone will tell you the same.',
      },
      data: news('bouchon-du-perron'),
    },
    {
      receiver: SIGNED_OUT,
      daysAgo: 4,
      headings: { fr: 'Dimanche, marché', en: 'Sunday is market day' },
      contents: {
        fr: 'Quatre-vingts étals vous attendent sur le Plateau.',
        en: 'Eighty stalls await you on the Plateau.',
      },
      data: news('marche-du-plateau'),
    },
  ];
  // The rest pattern drops `daysAgo` and `isRead`, which aren't part of a notification. The first
  // note gets id 1, and a note with `daysAgo` 2 and no `isRead` is dated two days back with an
  // empty `read_by`.
  return notes.map(({ daysAgo, isRead, ...note }, index) => ({
    ...note,
    id: index + 1,
    created_at: world.ago(daysAgo * DAY),
    read_by: isRead ? [note.receiver] : [],
    removed_by: [],
  }));
};
