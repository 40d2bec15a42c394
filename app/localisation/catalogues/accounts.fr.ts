/*
 * Holds the French texts for signing in, creating and activating an account, passwords,
 * preferences, privacy settings and editing or deleting the account. It is plain data that a
 * translator looks up by key, and the key's prefix tells the screen or menu that a text belongs
 * to. The import is for the type alone and is erased when compiled, so this module doesn't load
 * the English texts. The two catalogues are tied together by that type: a key has to be added,
 * renamed or removed in both.
 */
import type { accountsEn } from './accounts.en';

export const accountsFr: typeof accountsEn = {
  landing_title: 'Bienvenue sur Ulvara',
  landing_login_button_label: 'Se connecter',
  landing_facebook_button_label: 'Continuer avec Facebook',
  landing_create_account_button_label: 'Créer un compte',
  landing_text_or: 'ou',
  landing_text_skip: 'Passer',

  login_title: 'Connexion',
  login_email_field_label: 'EMAIL',
  login_password_field_label: 'MOT DE PASSE',
  login_login_button_label: 'Se connecter',
  login_forgot_password_button_label: 'Mot de passe oublié\u00a0?',
  login_text_account_created: 'Votre compte a été créé. Saisissez votre mot de passe pour vous connecter.',
  login_text_invalid_login_error: "La combinaison email - mot de passe n'a pas été reconnue",
  login_app_account_with_same_email_exists_error_message:
    'Un compte existe déjà avec cette adresse email, rentrez le mot de passe pour ce compte.',
  login_other_social_provider_account_with_same_email_exists_error_message:
    'Désolé, vous avez déjà un compte enregistré à travers {{other_social}} possédant la même adresse email, merci de vous connecter avec {{other_social}}.',

  activate_account_title: 'Activer le compte',
  activate_account_code_field_label: "CODE D'ACTIVATION",
  activate_account_text_code_not_received: "Vous n'avez pas reçu le code d'activation\u00a0?",
  activate_account_send_new_code_button_label: 'Recevoir un nouveau code',
  activate_account_error_banner_text_title: 'Erreur',
  activate_account_send_code_error_banner_text_message:
    "Impossible d'envoyer le code d'activation, merci de réessayer plus tard.",
  activate_account_activation_error_banner_text_message: "Code d'activation incorrect.",
  activate_account_success_banner_text_title: 'Oui!',
  activate_account_success_banner_text_message:
    "Le nouveau code d'activation a été envoyé à votre adresse email",

  choose_an_account_title: 'Choisir un compte',
  choose_an_account_continue_button_label: 'Continuer',
  choose_an_account_text_personal_account: 'Compte personnel',
  choose_an_account_text_professional_account: 'Compte professionnel',

  create_an_account_title: 'Créer un compte',
  create_an_account_signup_button_label: "S'inscrire",
  create_an_account_first_name_field_label: 'PRÉNOM',
  create_an_account_last_name_field_label: 'NOM',
  create_an_account_username_field_label: "NOM D'UTILISATEUR",
  create_an_account_phone_field_label: 'TÉLÉPHONE',
  create_an_account_email_field_label: 'EMAIL',
  create_an_account_password_field_label: 'MOT DE PASSE',
  create_an_account_confirm_password_field_label: 'CONFIRMATION DU MOT DE PASSE',
  create_an_account_text_accept_informations:
    "J'accepte de recevoir des informations et promotions de la part d'Ulvara et de ses partenaires.",
  create_an_account_text_accept_terms_n_conditions_link: "J'accepte les {0} d'utilisation",
  create_an_account_text_accept_terms_n_conditions_value: 'termes et conditions',
  create_an_account_text_unknown_error: "Le compte n'a pas pu être créé, merci de réessayer plus tard",
  create_an_account_text_banner_error_confirm_password: 'La confirmation du mot de passe est incorrecte',
  create_an_account_text_field_error_confirm_password: 'Les mots de passe ne correspondent pas.',

  set_new_password_title: 'Nouveau mot de passe',
  set_new_password_text_success: 'Le nouveau mot de passe a été créé',
  set_new_password_password_field_label: 'MOT DE PASSE',
  set_new_password_confirm_password_field_label: 'CONFIRMATION DU MOT DE PASSE',
  set_new_password_send_button_label: 'Enregistrer le mot de passe',
  set_new_password_back_to_login_button_label: 'Retour à la connexion',
  set_new_password_text_invalid_token_error:
    "Le lien de renouvellement du mot de passe n'est plus valide, merci d'en demander un nouveau.",
  set_new_password_text_unknown_error: 'Impossible de changer le mot de passe, merci de réessayer plus tard',
  set_new_password_text_confirm_password_error:
    "La confirmation du mot de passe n'est pas identique au mot de passe",

  reset_password_title: 'Mot de passe oublié',
  reset_password_text_success:
    "Si l'adresse email existe vous recevrez un lien afin de réinitialiser votre mot de passe.",
  reset_password_email_field_label: 'EMAIL',
  reset_password_send_button_label: 'Recevoir un lien par email',
  reset_password_back_to_login_button_label: 'Retour à la connexion',
  reset_password_text_email_not_found_error: "Cet email n'est pas référencé",

  change_password_title: 'Changer de mot de passe',
  change_password_old_field_label: 'ANCIEN MOT DE PASSE',
  change_password_new_field_label: 'NOUVEAU MOT DE PASSE',
  change_password_send_button_label: 'Changer de mot de passe',
  change_password_text_error: "Une erreur s'est produite lors du changement de votre mot de passe.",
  change_password_text_success: 'Votre mot de passe a été modifié.',

  preferences_title: 'Préférences',
  preferences_menu_my_account_text: 'Mon compte',
  preferences_menu_notifications_settings_text: 'Réglages des notifications',
  preferences_menu_language_settings_text: 'Langue',
  preferences_menu_privacy_settings_text: 'Confidentialité',
  preferences_menu_about_text: 'À propos',
  preferences_menu_news_text: 'Actualités',
  preferences_dashboard_button_label: 'Statistiques',
  preferences_logout_button_label: 'Se déconnecter',
  preferences_login_button_label: 'Se connecter',
  preferences_menu_terms_and_conditions_text: 'Termes et conditions',
  terms_and_conditions_title: 'Termes et conditions',
  preferences_menu_fanwall_updates_text: 'Actus Espace Fan',
  preferences_menu_my_places: 'Mes lieux',
  preferences_menu_my_events: 'Mes événements',

  my_account_menu_edit_account_text: 'Modifier mes informations',
  my_account_menu_change_password_text: 'Changer de mot de passe',

  notifications_settings_enable_notifications_title: 'Activer les notifications',
  notifications_settings_enable_notifications_description: "Vous recevrez les notifications d'Ulvara.",
  notifications_settings_enable_push_notifications_title: 'Activer les notifications push',
  notifications_settings_enable_push_notifications_description:
    "Vous serez averti même quand l'application est fermée.",
  notifications_settings_enable_check_in_alert_title: "Activer les alertes d'arrivée",
  notifications_settings_enable_check_in_alert_description:
    'Une alerte vous proposera de vous enregistrer dans les lieux où vous vous trouvez.',

  privacy_settings_menu_account_privacy_text: 'Confidentialité du compte',
  privacy_settings_menu_content_privacy_text: 'Confidentialité du contenu',
  privacy_settings_menu_bettings_privacy_text: 'Confidentialité des paris',
  privacy_settings_menu_location_privacy_text: 'Confidentialité de la position',

  account_privacy_menu_email_text: 'Email',
  account_privacy_email_screen_title: "Visibilité de l'email",
  account_privacy_menu_age_text: 'Âge',
  account_privacy_age_screen_title: "Visibilité de l'âge",
  account_privacy_menu_country_text: 'Pays',
  account_privacy_country_screen_title: 'Visibilité du pays',
  account_privacy_menu_city_text: 'Ville',
  account_privacy_city_screen_title: 'Visibilité de la ville',
  account_privacy_menu_photos_text: 'Photos',
  account_privacy_photos_screen_title: 'Visibilité des photos',

  content_privacy_menu_visits_text: 'Visites',
  content_privacy_visits_screen_title: 'Visibilité des visites',
  content_privacy_menu_fanwall_text: 'Espace Fan',
  content_privacy_fanwall_screen_title: "Visibilité de l'Espace Fan",
  content_privacy_menu_pairvo_text: 'Pairvo',
  content_privacy_pairvo_screen_title: 'Visibilité de Pairvo',
  content_privacy_menu_favorites_text: 'Lieux favoris',
  content_privacy_favorites_screen_title: 'Visibilité des lieux favoris',

  location_privacy_menu_checked_in_status_text: 'Présence dans un lieu',
  location_privacy_checked_in_status_screen_title: 'Visibilité de la présence',

  setting_not_saved: 'Votre réglage n’a pas pu être enregistré. Veuillez réessayer.',
  privacy_options_public_text: 'Public',
  privacy_options_private_text: 'Privé',
  privacy_options_only_matched_users_text: 'Seulement les Matchs',

  edit_account_title: 'Modifier le compte',
  edit_account_text_apply: 'Appliquer',
  edit_account_edit_photo_text: 'Modifier la photo',
  edit_account_first_name_field_label: 'PRÉNOM',
  edit_account_last_name_field_label: 'NOM',
  edit_account_username_field_label: "NOM D'UTILISATEUR",
  edit_account_email_field_label: 'EMAIL',
  edit_account_phone_field_label: 'TÉLÉPHONE',
  edit_account_birth_date_field_label: 'DATE DE NAISSANCE',
  edit_account_country_field_label: 'PAYS',
  edit_account_country_field_placeholder: 'Choisissez un pays',
  edit_account_city_field_label: 'VILLE',
  edit_account_city_field_placeholder: 'Choisissez une ville',
  edit_account_district_field_label: 'QUARTIER',
  edit_account_district_field_placeholder: 'Choisissez un quartier',
  edit_account_edit_success_banner_text_title: 'Enregistré',
  edit_account_edit_success_banner_text_message: 'Votre compte a été enregistré.',
  edit_account_edit_error_banner_text_title: 'Erreur',
  edit_account_edit_error_banner_text_message:
    "Une erreur est survenue lors de l'enregistrement de votre compte.",
  edit_account_birth_date_empty_text: 'Choisissez une date',
  edit_account_selecting_picture_text: 'Sélection de la photo...',
  edit_account_saving_changes_text: 'Sauvegarde des informations...',
  edit_account_save_changes_text: 'Enregistrer',

  account_text_delete_account: 'Supprimer le compte',

  delete_account_popup_confirmation:
    'Êtes-vous sûr de vouloir supprimer votre compte\u00a0?\nCette action est irréversible.',
  delete_account_popup_error: "Votre compte n'a pas pu être supprimé. Merci de réessayer plus tard.",

  edit_photo_image_picker_title: 'Modifier la photo',
  edit_photo_take_photo_button_title: 'Prendre une photo...',
  edit_photo_choose_from_library_button_title: 'Choisir dans la galerie...',
};
