/*
 * Supplies the French texts for creating, editing, publishing and deleting places and events, and
 * for sending notifications about them. The keys form one flat list, so a prefix such as
 * `new_item_` or `edit_place_` does the grouping and each key must be unique in the whole object.
 * The English catalogue is imported for its type alone: it fixes which keys must exist and whether
 * each is a string or a plural object, and adds nothing at run time. Place and event messages
 * often come in pairs, since French needs "ce lieu" but "cet événement"; a change to one usually
 * concerns its twin.
 */
import type { proItemsEn } from './proItems.en';

export const proItemsFr: typeof proItemsEn = {
  my_places_text_new: 'Créer',
  my_places_title: 'Mes lieux',

  new_item_title: 'Nouveau lieu',
  new_item_step_text: 'Étape',
  new_item_next_button_text: 'Suivant',
  new_item_previous_button_text: 'Précédent',
  new_item_submit_button_text: 'Terminer',
  new_item_first_step_title: 'Donnez un nom à votre lieu et décrivez-le en quelques mots',
  new_item_name_of_place_label: 'NOM DU LIEU',
  new_item_description_label: 'DESCRIPTION',
  new_item_name_of_place_placeholder: 'Nom du lieu...',
  new_item_description_placeholder: 'Décrivez ce lieu...',

  new_item_category_selection_title: 'Catégorie et sous-catégorie',
  new_item_category_selection_description: "De quel type de lieu s'agit-il\u00a0?",
  new_item_category_field_label: 'CATÉGORIE',
  new_event_subcategory_field_label: "CATÉGORIE DE L'ÉVÉNEMENT",

  new_item_address_information_title: 'Adresse',
  new_item_address_information_description: 'Où se trouve votre lieu\u00a0?',
  address_search_placeholder: 'Rechercher une adresse',
  new_item_street_field_label: 'RUE',
  new_item_street_field_placeholder: 'Rue...',
  new_item_address_complementary_field_label: "COMPLÉMENT D'ADRESSE",
  new_item_address_complementary_field_placeholder: "Complément d'adresse...",
  new_item_postal_code_field_label: 'CODE POSTAL',
  new_item_postal_code_field_placeholder: 'Code postal...',
  new_item_latitude_field_label: 'LATITUDE',
  new_item_latitude_field_placeholder: 'Saisissez la latitude...',
  new_item_longitude_field_label: 'LONGITUDE',
  new_item_longitude_field_placeholder: 'Saisissez la longitude...',

  new_item_create_new_place_screen_close_confirmation_dialog_title: 'Nouveau lieu',
  new_item_create_new_place_screen_close_confirmation_dialog_body:
    'Êtes-vous sûr de vouloir annuler la création de ce lieu ?\nVous perdrez tous les changements.',
  new_item_create_new_event_screen_close_confirmation_dialog_title: 'Nouvel événement',
  new_item_create_new_event_screen_close_confirmation_dialog_body:
    'Êtes-vous sûr de vouloir annuler la création de cet événement?\nVous perdrez tous les changements.',
  new_item_create_place_success_banner_text_title: 'Succès',
  new_item_create_place_success_banner_text_message: 'Cet endroit a été ajouté à votre liste.',
  new_item_create_place_error_banner_text_message: 'Il y a eu une erreur lors de la création du lieu.',

  my_events_title: 'Mes événements',
  new_event_title: 'Nouvel événement',
  new_event_first_step_title: 'Ajoutez un événement',
  new_event_first_step_description: 'Suivez les étapes pour créer votre événement',
  new_item_name_of_event_label: "NOM DE L'ÉVÉNEMENT",
  new_item_name_of_event_placeholder: "Nom de l'événement...",
  new_item_description_event_placeholder: 'Décrivez cet événement...',

  new_item_date_selection_title: 'Choisissez une date',
  new_item_date_add_another_date: 'Ajouter une autre date',
  new_item_remove: 'Retirer',
  new_item_date_selection_description: 'Quand cet événement a-t-il lieu\u00a0?',
  new_item_starting_date_label: 'DATE DE DÉBUT',
  new_item_ending_date_label: 'DATE DE FIN',
  new_item_address_information_event_title: "Indiquez l'adresse",
  new_item_address_information_event_description: 'Où cet événement a-t-il lieu\u00a0?',
  new_item_create_event_success_banner_text_message: 'Cet événement a été ajouté à votre liste.',
  new_item_create_event_error_banner_text_message: "Il y a eu une erreur lors de la création de l'événement.",

  my_items_published: 'Publié',
  my_items_last_updated: 'Mis à jour le {{date}}',
  my_items_draft: 'Brouillon',
  my_published_events_content_empty: "Vous n'avez pas encore d'événement publié.",
  my_not_published_events_content_empty:
    "Vous n'avez pas encore de brouillon d'événement. Commencez par en créer un.",
  my_published_places_content_empty: "Vous n'avez pas encore de lieu publié.",
  my_not_published_places_content_empty:
    "Vous n'avez pas encore de brouillon de lieu. Commencez par en créer un.",

  my_places_delete_confirmation_dialog_title: 'Supprimer le lieu',
  my_places_delete_confirmation_dialog_body: 'Êtes-vous sûr de vouloir supprimer ce lieu?',
  my_events_delete_confirmation_dialog_title: "Supprimer l'événement",
  my_events_delete_confirmation_dialog_body: 'Êtes-vous sûr de vouloir supprimer cet événement?',

  new_item_add_photos_title: 'Ajoutez des photos de votre lieu',
  new_item_add_photos_description: 'Sélectionnez des photos et choisissez celle qui servira de couverture.',
  new_item_add_photos_optional_step:
    'Cette étape est facultative.\nVous pourrez ajouter des photos plus tard.',
  new_item_add_photos_event_title: 'Ajoutez des photos de votre événement',
  new_item_add_photos_event_description:
    'Sélectionnez des photos et choisissez celle qui servira de couverture.',

  item_detail_title: 'Aperçu',
  item_detail_draft_text: 'BROUILLON',
  item_detail_request_approval_text: "Demande d'approbation",
  item_detail_menu_basic_information_text: 'Informations générales',
  item_detail_menu_address_text: 'Adresse',
  item_detail_menu_additional_information_text: 'Informations complémentaires',
  item_detail_menu_tags_text: 'Tags',
  item_detail_menu_events_text: 'Événements',
  item_detail_menu_notifications_text: 'Notifications',
  item_detail_menu_events_date_text: "Date de l'événement",
  item_detail_created_at_text: 'Créé le',
  item_detail_updated_at_text: 'Mis à jour le',
  item_detail_date_format: 'Do MMM YYYY',
  item_detail_approval_requested_text: 'Approbation demandée',
  item_detail_publish_button_text: 'Publier',
  item_detail_conceal_button_text: 'Cacher',
  item_detail_published_text: 'PUBLIÉ',
  item_detail_conceal_confirm_text: 'Confirmer',
  item_detail_conceal_description:
    "Êtes-vous sûr de vouloir cacher ce lieu? Il ne sera pas visible par les autres utilisateurs de l'application",
  item_detail_conceal_event_description:
    "Êtes-vous sûr de vouloir cacher cet événement? Il ne sera pas visible par les autres utilisateurs de l'application",

  delete_place_success_banner_text_message: 'Votre lieu a été supprimé avec succès.',
  delete_place_error_banner_text_message: 'Il y a eu une erreur en supprimant le lieu.',
  delete_event_success_banner_text_message: 'Votre événement a été supprimé avec succès.',
  delete_event_error_banner_text_message: "Il y a eu erreur lors de la suppression de l'événement.",

  new_item_add_additional_information_title: 'Informations complémentaires',
  new_item_add_additional_information_description: 'Dites-nous-en plus sur ce lieu',
  new_event_add_additional_information_description: 'Dites-nous-en plus sur cet événement',
  new_item_add_additional_information_opened_status: 'Ouvert',
  new_item_add_additional_information_closed_status: 'Fermé',
  new_item_add_additional_information_open_label: 'Ouverture',
  new_item_add_additional_information_close_label: 'Fermeture',
  new_item_add_additional_information_add_more_hours_label: 'Ajouter des horaires',
  new_item_add_additional_information_closing_time_corresponding_to: "L'heure de fermeture correspond à",
  new_item_add_additional_information_number_range_suggestion: '{{label}} doit être entre {{min}} et {{max}}',

  new_item_choose_tags: 'Choisissez vos tags',
  new_item_add_link_title: 'Titre',
  new_item_add_link_url: 'Ajoutez votre lien',
  new_item_add_link_refused: "Ce type de lien n'est pas autorisé.",
  new_item_add_link_insert_text: 'Insérer',

  edit_basic_information_title: 'Informations générales',
  update_place_error_banner_text_message: 'Il y a eu une erreur lors de la mise à jour du lieu.',
  update_event_error_banner_text_message: "Il y a eu erreur lors de la mise à jour de l'événement.",
  update_place_success_banner_text_message: 'Votre lieu a été mis à jour avec succès.',
  update_event_success_banner_text_message: 'Votre événement a été mis à jour avec succès.',
  edit_place_close_confirmation_dialog_title: 'Modifier le lieu',
  edit_place_close_confirmation_dialog_body:
    "Êtes-vous sûr de vouloir annuler l'édition de ce lieu ?\nVous perdrez tous les changements.",
  edit_event_close_confirmation_dialog_title: "Modifier l'événement",
  edit_event_close_confirmation_dialog_body:
    "Êtes-vous sûr de vouloir annuler l'édition de cet événement?\nVous perdrez tous les changements.",
  edit_category_confirmation_popup_body:
    'Êtes-vous sûr de vouloir changer de catégorie? Toutes les informations complémentaires enregistrées seront supprimées',

  edit_photos_text: 'Modifier les photos',
  photos_title: 'Photos',
  edit_photos_empty_text: 'Ajoutez des photos et choisissez celle qui servira de couverture',
  tags_empty_text: 'Pas encore de tag',

  new_notification_text: 'Nouvelle notification',
  new_notification_title_label: 'TITRE',
  new_notification_content_label: 'CONTENU',
  new_notification_send_button: 'Envoyer',
  notification_visibility_title: 'Qui peut voir cette notification\u00a0?',
  notification_visibility_description: "Vous pouvez l'envoyer à tout le monde ou à certains utilisateurs.",
  notification_visibility_everyone: 'Envoyer à tous',
  notification_visibility_quantity: 'Envoyer à',
  notification_visibility_users_text: { one: 'utilisateur', other: 'utilisateurs' },
  notification_create_error_banner_text_message:
    'Il y a eu une erreur lors de la création de la notification.',
  notification_create_success_banner_text_message: 'Votre notification a été envoyée avec succès!',

  select_users_title: 'Choisir les utilisateurs',
  select_everyone_text: 'Tout le monde',
  content_text: 'Contenu',
  sent_on_text: 'Envoyé le',
  notifications_empty_text: 'Pas encore de notification',
  edit_additional_information_confirmation_popup_body:
    'Êtes-vous sûr de vouloir quitter? Vous perdrez les modifications non enregistrées.',
};
