/*
 * Holds the French texts that many screens share: common buttons, errors, opening times, date
 * patterns, validation messages, the age question and language names. Most entries are fixed
 * strings, but a few are built from the settings, the legal age and the coordinate bounds. Those
 * are put together once, when the module loads, so a later change of these values would not reach
 * the texts. The English catalogue is imported for its type alone, which makes the compiler
 * compare the keys of both languages.
 */
import { legalAge } from '@/core/edition/appConfig';
import { MAX_LATITUDE, MAX_LONGITUDE, MIN_LATITUDE, MIN_LONGITUDE } from '@/core/location/coordinateBounds';
import { settings } from '@/core/settings';

import type { generalEn } from './general.en';

/** Languages of other editions. English readers get these names too. */
type OtherLanguageKey = `choose_language_lang_${'mg' | 'am' | 'es' | 'pt'}`;

/**
 * Three notations look alike but are filled at different times. `${legalAge}` in backticks is
 * replaced on loading, while `{{count}}` and `%{name}` are plain characters that stay in the text
 * until it is used, so their names must match what the caller passes. Entries with `one` and
 * `other` are chosen by count: 1 gives "1 photo n'a pas été ajoutée", and 3 gives "3 photos n'ont
 * pas été ajoutées". The `general_date_format_` entries are patterns, not words to translate, and
 * French uses the same one with and without minutes. The 10 in the photo limit is plain text and
 * has to be edited by hand.
 */
export const generalFr: typeof generalEn & Record<OtherLanguageKey, string> = {
  general_text_loading: 'Chargement...',
  general_text_try_again: 'Merci de réessayer plus tard!',
  general_text_retry: 'Retenter',
  general_text_yes: 'Oui',
  general_text_no: 'Non',
  general_text_cancel: 'Annuler',
  general_text_save: 'Sauvegarder',
  general_text_send: 'Envoyer',
  general_text_settings: 'Réglages',
  general_text_place_closed: 'Fermé',
  general_text_place_open_24h: 'Ouvert 24h',
  general_text_place_open: 'Ouvert',
  general_text_and: 'et',
  general_text_hide: 'Cacher',
  general_text_show_all: 'Tout afficher',
  general_text_more_info: "Plus d'infos",
  general_text_done: 'Ok',
  date_picker_earliest: 'Au plus tôt : {{date}}',
  date_picker_latest: 'Au plus tard : {{date}}',
  general_text_allow: 'Autoriser',
  general_text_deny: 'Refuser',
  general_text_okay: 'Ok',
  general_text_confirm: 'Confirmer',
  general_text_today: "Aujourd'hui",
  general_text_yesterday: 'Hier',
  general_errors_no_connection: 'Il semble que vous ne soyez plus connecté à Internet.',
  general_errors_session_expired: 'Votre session a expiré. Veuillez vous reconnecter.',
  general_errors_unknown_error: 'Erreur inconnue.',
  general_errors_unable_to_authenticate:
    "Une erreur s'est produite à l'authentification, merci de réessayer plus tard.",
  error_banner_text_title: 'Erreur',
  success_banner_text_title: 'Succès',
  web_page_not_available: "Impossible d'ouvrir cette page.",
  photos_omitted_title: {
    one: "1 photo n'a pas été ajoutée",
    other: "{{count}} photos n'ont pas été ajoutées",
  },
  photos_unreadable_message: 'Les fichiers endommagés ou illisibles ne peuvent pas être ajoutés.',
  photos_over_limit_message: "Vous pouvez ajouter jusqu'à 10 photos à la fois.",
  item_not_available: "Ce lieu ou cet événement n'est plus disponible.",

  general_time_duration_days_suffix_text: 'j',
  general_time_duration_hours_suffix_text: 'h',
  general_time_duration_minutes_suffix_text: 'min',
  general_distance_meter_suffix_test: 'm',
  general_distance_kilometer_suffix_test: 'km',
  general_time_from: 'de',
  general_time_to: 'à',
  general_time_at: 'à',
  general_date_from: 'du',
  general_date_till: 'au',
  general_date_to: 'au',
  general_date_open_until: 'ouvert, ferme à {{closing_time}}',
  general_date_closed_will_open: 'fermé, ouvre à {{opening_time}}',
  general_date_closed_today: "fermé aujourd'hui",
  general_date_format_day: 'DD MMM',
  general_date_format_day_and_year: 'D MMM YYYY',
  general_date_format_daytime_with_minutes: 'H[h]mm',
  general_date_format_daytime_without_minutes: 'H[h]mm',

  account_type_personal: 'Compte\npersonnel',
  account_type_professional: 'Compte\nprofessionnel',

  unauthenticated_popup_title: 'Non identifié',
  favorite_unauthenticated_popup_message:
    'Merci de vous connecter pour ajouter cet élément dans vos favoris.',
  rate_place_popup_message: 'Connectez-vous pour pouvoir noter cet établissement.',
  rate_event_popup_message: 'Connectez-vous pour pouvoir noter cet événement.',
  preferences_unauthenticated_popup_message: 'Connectez-vous pour accéder à cette section.',
  unauthenticated_popup_confirm_text: 'Connexion',
  unauthenticated_popup_cancel_text: 'Annuler',

  picker_no_available_options: 'Aucune option disponible',
  share_item_app_text:
    'Retrouvez tous les bons plans autour de vous en téléchargeant l’application Ulvara sur',
  share_item_team_text: 'L’équipe Ulvara',
  update_app_dialog_title: 'Mettez à jour',
  update_app_dialog_description: 'Mettez à jour Ulvara, téléchargez la dernière version',
  update_app_dialog_cancel: 'Annuler',
  update_app_dialog_go_to_appstore: 'Aller sur le store',
  enable_location_dialog_message: `Activez « Service de localisation » pour permettre à « ${settings.FACEBOOK_DISPLAY_NAME} » de vous localiser.`,

  notifications_today_section_title: "Aujourd'hui",
  notifications_this_week_section_title: 'Cette semaine',
  notifications_this_month_section_title: 'Ce mois',
  notifications_before_section_title: 'Plus ancien',

  invalid_date_message: "%{name} n'est pas une date valide.",
  invalid_email_message: "%{name} n'est pas une adresse email valide.",
  invalid_phone_message: "%{name} n'est pas un numéro de téléphone valide.",
  invalid_min_length_message: '%{name} doit comporter au moins %{length} caractères.',
  invalid_max_length_message: '%{name} ne doit pas comporter plus de %{length} caractères',
  not_empty_message: '%{name} ne doit pas être vide.',
  password_confirmation_does_not_match_message: '%{passwordFieldName} et %{name} ne correspondent pas.',
  check_fields_error_message: {
    one: 'Veuillez vérifier le champ %{errors}',
    other: 'Veuillez vérifier les champs %{errors}',
  },
  invalid_latitude: `La latitude doit être une valeur comprise entre ${MIN_LATITUDE} et ${MAX_LATITUDE}`,
  invalid_longitude: `La longitude doit être une valeur comprise entre ${MIN_LONGITUDE} et ${MAX_LONGITUDE}`,

  age_veritication_popup_title: `Avez-vous plus de ${legalAge} ans\u00a0?`,
  age_confirmation_notice_body: `Cette application est réservée aux personnes de plus de ${legalAge} ans, cliquez ci-dessous si vous avez plus de ${legalAge} ans`,
  age_confirmation_notice_proceed: 'Continuer',

  choose_language_title: 'Choisir une langue',
  choose_language_text_apply: 'Appliquer',
  choose_language_lang_fr: 'Français',
  choose_language_lang_en: 'Anglais',
  choose_language_lang_mg: 'Malgache',
  choose_language_lang_am: 'Amharique',
  choose_language_lang_es: 'Espagnol',
  choose_language_lang_pt: 'Portugais',
};
