/*
 * Provides the French side of the small set of texts that the start bundle needs, covering
 * sharing, favorites, check-out, landing, login and account messages. The English catalogue is
 * used only as a type, so it sets the required keys without being loaded along with this one.
 * `my_items_last_updated` also stands in `proItems.fr.ts` with the same words, so a rewording
 * concerns both places.
 */
import type { featuresEn } from './features.en';

/**
 * The type checks keys and shapes, not what the strings contain, so placeholder names must match
 * the English ones by hand. `item_detail_people_followers` needs both forms, each with its own
 * count: 1 gives "1 fan" and 3 gives "3 fans". `{{other_social}}` occurs twice in one message and
 * both take the same value, so the sentence has to read well with the name in either position.
 */
export const featuresFr: typeof featuresEn = {
  favorites_title: 'Favoris',
  share_button_text: 'Partager',
  share_link_copied: 'Le lien a été copié.',
  share_failed: 'Le partage a échoué.',
  favorite_failed: 'Vos favoris n’ont pas pu être modifiés. Veuillez réessayer.',
  item_detail_people_followers: { one: '{{count}} fan', other: '{{count}} fans' },
  no_upcoming_event: "Pas d'événement à venir",
  check_out_no_longer_info_dialog_title: "Vous êtes automatiquement retiré du lieu car vous n'y êtes plus.",
  check_out_location_off_info_dialog_title:
    'Vous êtes automatiquement retiré du lieu lorsque votre service de localisation est désactivé.',
  landing_title: 'Bienvenue sur Ulvara',
  landing_login_button_label: 'Se connecter',
  landing_facebook_button_label: 'Continuer avec Facebook',
  landing_create_account_button_label: 'Créer un compte',
  landing_text_or: 'ou',
  landing_text_skip: 'Passer',
  login_app_account_with_same_email_exists_error_message:
    'Un compte existe déjà avec cette adresse email, rentrez le mot de passe pour ce compte.',
  login_other_social_provider_account_with_same_email_exists_error_message:
    'Désolé, vous avez déjà un compte enregistré à travers {{other_social}} possédant la même adresse email, merci de vous connecter avec {{other_social}}.',
  preferences_title: 'Préférences',
  preferences_menu_about_text: 'À propos',
  preferences_menu_news_text: 'Actualités',
  terms_and_conditions_title: 'Termes et conditions',
  edit_account_saving_changes_text: 'Sauvegarde des informations...',
  account_text_delete_account: 'Supprimer le compte',
  delete_account_popup_confirmation:
    'Êtes-vous sûr de vouloir supprimer votre compte\u00a0?\nCette action est irréversible.',
  my_items_last_updated: 'Mis à jour le {{date}}',
  current_user_profile_title: 'Mon Profil',
  notifications_title: 'Notifications',
};
