/*
 * Builds the English reading version of the terms of use as an opening, seventeen numbered
 * articles and an end. Unlike the other catalogues here, the type comes from the French side,
 * which is the binding text, so a key is added there first and then here. Articles that mention
 * the phone's system or its store are built inside a forEachPlatform callback; the others call
 * article directly. All of it is put together once, when the module loads, including the minimum
 * age taken from the app's configuration. When an article is added or removed, the key, the number
 * given to article and terms_and_conditions_pieces_count must change together.
 */
import { legalAge } from '@/core/edition/appConfig';

import type { termsAndConditionsFr } from './termsAndConditions.fr';
import { article as articleHTML, forEachPhone } from './termsLayout';

/**
 * Fixes the English store name once, so that the texts below pass only a callback that receives
 * system and store. The name carries its own article because the sentences add none: "available on
 * ${store}" has to read "available on the App Store". Only the opening and articles 2, 3 and 9 use
 * this helper, as they alone name a system or a store; a text that starts to mention either must
 * be wrapped in it too, since the two values exist only inside the callback. This constant and
 * article must stay above the catalogue, whose initializer calls them while the module loads;
 * placed below it, they would throw a ReferenceError.
 */
const forEachPlatform = forEachPhone('the App Store');

/**
 * Adds the English heading and leaves the markup to the shared layout function, imported as
 * articleHTML so that the short name is free for this wrapper. article(4, 'Minimum age', ...)
 * passes on the title "Article 4: Minimum age". Each further argument is one paragraph, handed
 * over unchanged and in order, so splitting a paragraph means adding an argument and not a line
 * break. The number is typed by hand and not derived from the key: terms_and_conditions_piece_4
 * has to be given 4, and inserting an article in the middle means renumbering those after it, in
 * the French text as well.
 */
const article = (number: number, title: string, ...paragraphs: string[]) =>
  articleHTML(`Article ${number}: ${title}`, ...paragraphs);

/** This is a translation for reading. The French text binds, and a change of it has to be made here, too. */
export const termsAndConditionsEn: typeof termsAndConditionsFr = {
  terms_and_conditions_start: forEachPlatform(
    ({ system, store }) =>
      `<p><b>Ulvara’s terms of use</b></p><p>This is a translation. Only the French text is binding.</p><p>Ulvara is a city guide: it shows you the places and events around you. These terms apply to the app for ${system}, available on ${store}, and to everybody who uses it. Please read them before you start.</p>`,
  ),
  terms_and_conditions_pieces_count: 17,
  terms_and_conditions_piece_1: article(
    1,
    'Purpose',
    'These terms set the rules between you and the publisher of Ulvara (“we” below), whose contact details are on the “About” page. By using the app, you accept them. If you don’t agree with them, don’t use the app.',
  ),
  terms_and_conditions_piece_2: forEachPlatform(({ system, store }) =>
    article(
      2,
      'Access to the app',
      `The app is free. You download it from ${store}, to a device whose version of ${system} is still supported. The device and the internet connection are at your expense.`,
      'We do what we can to keep the app available at all times, but an update, a breakdown or an event beyond our control may interrupt it.',
    ),
  ),
  terms_and_conditions_piece_3: forEachPlatform(({ store }) =>
    article(
      3,
      'Right of use and updates',
      'We grant you the personal, free and non-transferable right to install and use the app for your private needs, or to present your business if you have a professional account.',
      `Updates are offered on ${store}. A version that is too old may stop working; the app then invites you to install the new one. The rules of ${store} apply as well.`,
    ),
  ),
  terms_and_conditions_piece_4: article(
    4,
    'Minimum age',
    `The app is reserved for people aged ${legalAge} or over. We may close the account of anybody younger.`,
  ),
  terms_and_conditions_piece_5: article(
    5,
    'Your account',
    'You can look at places and events without an account. You need one to keep favorites, rate a place, post, make predictions or meet other users.',
    'The information that you give must be correct. Choose a password that is hard to guess, and don’t give it to anybody: what is done from your account counts as done by you, unless proven otherwise. Tell us if you think that somebody else has access to it.',
  ),
  terms_and_conditions_piece_6: article(
    6,
    'Places and events',
    'Opening hours, prices, addresses and descriptions come from the businesses and the organizers. We can’t guarantee that they are up to date: when in doubt, ask the place before you go there.',
    'What you buy or book at a place is between you and that place, not us.',
  ),
  terms_and_conditions_piece_7: article(
    7,
    'Professional accounts',
    'With a professional account you can present your places and events and write to your followers. Its holder certifies that they have the right to represent the business and to use the texts and photos that they send.',
    'We check each entry before it is published, and may refuse or remove one that is incorrect or against these terms.',
  ),
  terms_and_conditions_piece_8: article(
    8,
    'What you post',
    'Your texts and photos remain yours. By posting them, you allow us to show them in the app, free of charge and for as long as they are posted there.',
    'Illegal, hateful, violent or sexual content is forbidden, and so are harassment, hidden advertising and pictures of people who haven’t agreed to it. Anybody can report a post, a comment or a user; we look into each report and remove what breaks these rules.',
  ),
  terms_and_conditions_piece_9: forEachPlatform(({ system }) =>
    article(
      9,
      'Location and notifications',
      'If you agree, the app uses your location to show what is near you, to find a route and to check you in to a place. If you agree, it also sends you notifications.',
      `You can change your mind at any time in the settings of ${system}. The app works without them too, with fewer possibilities.`,
    ),
  ),
  terms_and_conditions_piece_10: article(
    10,
    'Check-in',
    'When you check in to a place, other users can see that you are there. The privacy settings let you choose who sees it. You are checked out when you leave the place or when your location is no longer available.',
  ),
  terms_and_conditions_piece_11: article(
    11,
    'Matches and messages',
    'Pairvo puts users in touch who have both wished for it. Be polite, and be careful before you meet somebody whom you don’t know. You can block a user at any time: they can then no longer write to you.',
  ),
  terms_and_conditions_piece_12: article(
    12,
    'Predictions',
    'The predictions game is free, and no money is staked. The prizes are offered and handed over by the businesses, which set the conditions. Each person may take part with one account only; any cheating cancels the points.',
  ),
  terms_and_conditions_piece_13: article(
    13,
    'Personal data',
    'We use your data only to run the app, to improve it and, if you have agreed, to send you information and offers. Service providers process a part of it for us, for instance to send the notifications or to measure how the app is used. We don’t sell your data.',
    'You have the right to see your data, to correct it, to have it deleted, to object to its use and to ask for a copy. You can also complain to the authority in charge of data protection.',
  ),
  terms_and_conditions_piece_14: article(
    14,
    'Intellectual property',
    'The name Ulvara, the logo, the app and the content that we produce belong to us. You may not copy, change or use them commercially without our written consent.',
  ),
  terms_and_conditions_piece_15: article(
    15,
    'Liability',
    'We are liable for damage that we cause through our own fault. We are not liable for what users and businesses post, as long as it hasn’t been reported to us, nor for the services of other companies to which the app leads you. The rights that the law gives consumers remain untouched.',
  ),
  terms_and_conditions_piece_16: article(
    16,
    'End of the account and changes to the terms',
    'You can delete your account at any time from the app; this cannot be undone. We may suspend or close an account that breaks these terms, after warning its holder, except in an emergency.',
    'If these terms change, we tell you in the app before the new ones apply.',
  ),
  terms_and_conditions_piece_17: article(
    17,
    'Applicable law',
    'These terms are governed by French law. If we disagree, write to us first: we will look for a solution with you. Failing that, you can turn to a consumer mediator or to the competent court.',
  ),
  terms_and_conditions_end: '',
};
