/*
 * Supplies the settings for the legs of a random walk. A leg takes the entry at its seed modulo
 * the length of the list, signs in if the entry has an account, and opens its link. The walker
 * then presses its way along the approach, skipping patterns that match no control on the screen,
 * and afterwards favours controls that match the interest. Reordering or adding entries changes
 * which outing a seed gets, so earlier replay commands lead elsewhere.
 */
import { VENUE_LINK } from '../../e2e/steps/livelyVenue';
import { demoAccounts } from '../../server/demo/accounts';

/** The patterns match the names of controls, in both languages. */
export type Outing = {
  /**
   * Without it the leg walks as a guest.
   */
  email?: string;
  /**
   * The walker opens this again whenever it sets out anew, and the approach then starts over.
   */
  link: string;
  /** These controls are pressed first, in this order, to reach screens that chance alone doesn't find. */
  approach?: RegExp[];
  /**
   * A matching control weighs 40 instead of 1 before its past uses are counted. Without a pattern
   * each weighs 1.
   */
  interest?: RegExp;
};

const { main, friend, newcomer, professional } = demoAccounts;

/**
 * The patterns are tested over and over, so they must not get the g flag, which would carry a
 * position from one test to the next.
 */
const PREFERENCES = /^Pr[ée]f[ée]rences/;
const NO_CHECK_IN = /^(Refuser|Deny)/;
/**
 * The dot accepts a straight or a curly apostrophe.
 */
const TERMS = /^(J.accepte|I accept)/;
const OWN_PLACES = [PREFERENCES, /^(Mes lieux|My places)/];
const OWN_VENUE = [...OWN_PLACES, /^Chez Marthe/];
const SAVE = /^(Sauvegarder|Save)/;

/** The legs of a walk take turns with these. */
export const OUTINGS: Outing[] = [
  {
    email: main,
    link: VENUE_LINK,
    approach: [NO_CHECK_IN, /^(Espace Fan|Fan ?Wall)/i, TERMS, /^(Continue|Proceed)/],
    interest: /post|comment|publi|envo|send/i,
  },
  {
    email: professional,
    link: '/',
    approach: [
      ...OWN_VENUE,
      /^(Informations compl|Additional)/,
      /^(Horaires|Opening Hours|Infos Pratiques|Good To Know|À Table|At The Table)$/,
    ],
    interest: SAVE,
  },
  { link: '/', interest: /passer|skip|carte|map|filt|cherch|search/i },
  {
    email: friend,
    link: VENUE_LINK,
    approach: [
      NO_CHECK_IN,
      /^(Pronostics|Predictions)/,
      TERMS,
      /^(Commencer|Begin)/,
      /Trophée|Coupe|Trophy|Cup/,
    ],
    interest: /valid|class|rank|r[ée]sult/i,
  },
  {
    email: professional,
    link: '/',
    approach: [PREFERENCES, /^(Mes (lieux|événements)|My (places|events))/i, /^(Nouve|New)/],
    interest: /suivant|next|termin|finish|^nom|^name|descr/i,
  },
  {
    email: newcomer,
    link: '/',
    approach: [PREFERENCES, /^(Mon compte|My account)/i, /^(Modifier|Changer|Edit|Change)/],
    interest: /passe|password|confid|priva/i,
  },
  { email: main, link: '/', interest: /profil|pairvo|match|conversation|chat|bloq|block|envo|send/i },
  { link: VENUE_LINK, interest: /connect|log ?in|sign|inscri|mail|passe|password/i },
  {
    email: professional,
    link: '/',
    approach: [...OWN_VENUE, /^(Informations gén|Basic)/, /photos$/i],
    interest: /photo|sauveg|save/i,
  },
  {
    email: professional,
    link: '/',
    approach: [...OWN_VENUE, /^Notifications$/, /^(Créer|Create)/],
    interest: /titre|title|conten|qui peut|who can|envo|send/i,
  },
  {
    email: professional,
    link: '/',
    approach: [PREFERENCES, /^(Mes événements|My events)/i, /^Quenelles/],
    interest: /date|adress|address|sauveg|save/i,
  },
  { email: main, link: '/', approach: [PREFERENCES, /^(Confidentialité|Privacy|Actus|Fan ?Wall)/i] },
];
