/*
 * Builds the French terms as ready-made HTML, once, while the module loads. Most entries are plain
 * strings, but the start text and pieces 2, 3 and 9 name the phone's system or shop, so they are
 * objects with an `android` and an `ios` string, and a reader of the catalogue has to handle both
 * shapes. The age from the app config is written into article 4 at load time, so a later change of
 * that value would not reach the text. Pieces are found by the number in their key, and the stated
 * count of 17 matches keys 1 to 17; adding or dropping a piece means changing both.
 */
import { legalAge } from '@/core/edition/appConfig';

import { article as articleHTML, forEachPhone } from './termsLayout';

/**
 * The shop name carries its French article because the templates put it straight after a
 * preposition: "disponible sur l'App Store", "Les règles propres à l'App Store", while Google Play
 * takes no article. The result is a function that runs a template twice, once per phone, and
 * returns both strings. It must stay outermost, around `article`: placed inside a paragraph, its
 * object would print as "[object Object]". Templates may write `d'${system}` because Android and
 * iOS both begin with a vowel; a system name starting with a consonant would need "de".
 */
const forEachPlatform = forEachPhone("l'App Store");

/**
 * Adds the French numbering to the shared layout: number 4 with "Âge requis" gives the heading
 * "Article 4&nbsp;: Âge requis", followed by one HTML paragraph per remaining argument, or the
 * heading alone if there are none. The non-breaking space keeps the colon on the same line as the
 * number. Text goes in as HTML without escaping, so entities work and a literal "<" or "&" has to
 * be written as one. The number is typed by hand and not taken from the key, so renumbering a
 * piece means changing both. It must be defined above the catalogue, which calls it while being
 * built.
 */
const article = (number: number, title: string, ...paragraphs: string[]) =>
  articleHTML(`Article ${number}&nbsp;: ${title}`, ...paragraphs);

/** `terms_and_conditions_pieces_count` says how many pieces are shown. */
export const termsAndConditionsFr = {
  terms_and_conditions_start: forEachPlatform(
    ({ system, store }) =>
      `<p><b>Conditions générales d'utilisation d'Ulvara</b></p><p>Ulvara est un guide de la ville&nbsp;: il vous montre les lieux et les événements autour de vous. Les présentes conditions s'appliquent à l'application pour ${system}, disponible sur ${store}, et à toutes les personnes qui l'utilisent. Merci de les lire avant de commencer.</p>`,
  ),
  terms_and_conditions_pieces_count: 17,
  terms_and_conditions_piece_1: article(
    1,
    'Objet',
    "Ces conditions fixent les règles entre vous et l'éditeur d'Ulvara (ci-après «&nbsp;nous&nbsp;»), dont les coordonnées figurent dans la page «&nbsp;À propos&nbsp;». En utilisant l'application, vous les acceptez. Si vous n'êtes pas d'accord avec elles, n'utilisez pas l'application.",
  ),
  terms_and_conditions_piece_2: forEachPlatform(({ system, store }) =>
    article(
      2,
      "Accès à l'application",
      `L'application est gratuite. Vous la téléchargez depuis ${store}, sur un appareil équipé d'une version d'${system} encore prise en charge. L'appareil et la connexion à internet sont à votre charge.`,
      "Nous faisons notre possible pour que l'application soit disponible à tout moment, mais une mise à jour, une panne ou un cas de force majeure peut l'interrompre.",
    ),
  ),
  terms_and_conditions_piece_3: forEachPlatform(({ store }) =>
    article(
      3,
      "Droit d'utilisation et mises à jour",
      "Nous vous accordons le droit personnel, gratuit et non transmissible d'installer et d'utiliser l'application pour vos besoins privés, ou pour présenter votre établissement si vous avez un compte professionnel.",
      `Les mises à jour sont proposées sur ${store}. Une version trop ancienne peut cesser de fonctionner&nbsp;; l'application vous invite alors à installer la nouvelle. Les règles propres à ${store} s'appliquent également.`,
    ),
  ),
  terms_and_conditions_piece_4: article(
    4,
    'Âge requis',
    `L'application est réservée aux personnes de ${legalAge}&nbsp;ans ou plus. Nous pouvons fermer le compte d'une personne plus jeune.`,
  ),
  terms_and_conditions_piece_5: article(
    5,
    'Votre compte',
    "Vous pouvez consulter les lieux et les événements sans compte. Un compte est nécessaire pour garder vos favoris, noter un lieu, publier, pronostiquer ou rencontrer d'autres utilisateurs.",
    "Les informations que vous donnez doivent être exactes. Choisissez un mot de passe difficile à deviner et ne le communiquez à personne&nbsp;: ce qui est fait depuis votre compte est réputé l'être par vous, sauf preuve du contraire. Prévenez-nous si vous pensez que quelqu'un d'autre y a accès.",
  ),
  terms_and_conditions_piece_6: article(
    6,
    'Lieux et événements',
    "Les horaires, les prix, les adresses et les descriptions viennent des établissements et des organisateurs. Nous ne pouvons pas garantir qu'ils sont à jour&nbsp;: en cas de doute, renseignez-vous auprès du lieu avant de vous déplacer.",
    'Ce que vous achetez ou réservez dans un lieu vous engage envers ce lieu, pas envers nous.',
  ),
  terms_and_conditions_piece_7: article(
    7,
    'Comptes professionnels',
    "Un compte professionnel permet de présenter ses lieux et ses événements et d'écrire à ses fans. Son titulaire certifie qu'il a le droit de représenter l'établissement et d'utiliser les textes et les photos qu'il envoie.",
    'Nous vérifions les fiches avant leur publication et pouvons en refuser ou en retirer une qui est inexacte ou contraire à ces conditions.',
  ),
  terms_and_conditions_piece_8: article(
    8,
    'Vos publications',
    "Vos textes et vos photos restent à vous. En les publiant, vous nous autorisez à les afficher dans l'application, gratuitement et aussi longtemps qu'ils y sont publiés.",
    "Sont interdits les contenus illicites, haineux, violents ou à caractère sexuel, le harcèlement, la publicité déguisée et l'image d'une personne qui n'a pas donné son accord. Chacun peut signaler un post, un commentaire ou un utilisateur&nbsp;; nous examinons chaque signalement et retirons ce qui enfreint ces règles.",
  ),
  terms_and_conditions_piece_9: forEachPlatform(({ system }) =>
    article(
      9,
      'Position et notifications',
      "Avec votre accord, l'application utilise votre position pour vous montrer ce qui est près de vous, calculer un itinéraire et vous enregistrer dans un lieu. Avec votre accord également, elle vous envoie des notifications.",
      `Vous pouvez revenir sur ces choix à tout moment dans les réglages d'${system}. L'application fonctionne aussi sans, avec moins de possibilités.`,
    ),
  ),
  terms_and_conditions_piece_10: article(
    10,
    'Présence dans un lieu',
    "Quand vous vous enregistrez dans un lieu, les autres utilisateurs peuvent voir que vous y êtes. Les réglages de confidentialité vous permettent de choisir qui le voit. Vous êtes retiré du lieu lorsque vous le quittez ou que votre position n'est plus disponible.",
  ),
  terms_and_conditions_piece_11: article(
    11,
    'Rencontres et messages',
    "Pairvo met en relation des utilisateurs qui l'ont tous deux souhaité. Restez courtois, et prudent avant de rencontrer une personne que vous ne connaissez pas. Vous pouvez bloquer un utilisateur à tout moment&nbsp;: il ne pourra plus vous écrire.",
  ),
  terms_and_conditions_piece_12: article(
    12,
    'Pronostics',
    "Le jeu de pronostics est gratuit et sans mise d'argent. Les lots sont offerts et remis par les établissements, qui en fixent les conditions. Un seul compte par personne peut participer&nbsp;; toute tricherie entraîne l'annulation des points.",
  ),
  terms_and_conditions_piece_13: article(
    13,
    'Données personnelles',
    "Nous n'utilisons vos données que pour faire fonctionner l'application, l'améliorer et, si vous l'avez accepté, vous envoyer des informations et des promotions. Des prestataires en traitent une partie pour nous, par exemple pour envoyer les notifications ou mesurer l'usage de l'application. Nous ne vendons pas vos données.",
    "Vous avez le droit de consulter vos données, de les corriger, de les faire effacer, de vous opposer à leur utilisation et d'en demander une copie. Vous pouvez aussi adresser une réclamation à l'autorité chargée de la protection des données.",
  ),
  terms_and_conditions_piece_14: article(
    14,
    'Propriété intellectuelle',
    "Le nom Ulvara, le logo, l'application et les contenus que nous produisons nous appartiennent. Vous ne pouvez ni les copier, ni les modifier, ni les utiliser à des fins commerciales sans notre accord écrit.",
  ),
  terms_and_conditions_piece_15: article(
    15,
    'Responsabilité',
    "Nous répondons des dommages que nous causons par notre faute. Nous ne répondons ni de ce que publient les utilisateurs et les établissements, tant que cela ne nous a pas été signalé, ni des services d'autres entreprises vers lesquels l'application vous dirige. Les droits que la loi donne aux consommateurs restent entiers.",
  ),
  terms_and_conditions_piece_16: article(
    16,
    'Fin du compte et changement des conditions',
    "Vous pouvez supprimer votre compte à tout moment depuis l'application&nbsp;; cette action est irréversible. Nous pouvons suspendre ou fermer un compte qui enfreint ces conditions, après en avoir averti son titulaire, sauf urgence.",
    "Si ces conditions changent, nous vous en informons dans l'application avant que les nouvelles ne s'appliquent.",
  ),
  terms_and_conditions_piece_17: article(
    17,
    'Droit applicable',
    "Ces conditions sont soumises au droit français. En cas de désaccord, écrivez-nous d'abord&nbsp;: nous chercherons une solution avec vous. À défaut, vous pouvez vous adresser à un médiateur de la consommation ou au tribunal compétent.",
  ),
  terms_and_conditions_end: '',
};
