/*
 * Supplies the French texts of the fan wall: joining and accepting its terms, writing, editing and
 * deleting posts and comments, likes, and reporting a post, a comment or a user. The English
 * catalogue is imported for its type alone, so the import vanishes when compiled and no English
 * text is loaded through it. That type fixes the set of keys and tells which entries are plain
 * strings and which are one/other pairs. A key that is missing, added or misspelled here therefore
 * stops the type check. The wording itself, with its placeholders and line breaks, is outside what
 * that check can see.
 */
import type { fanWallEn } from './fanWall.en';

export const fanWallFr: typeof fanWallEn = {
  detailed_view_tab_fan_wall: 'Espace Fan',
  fan_wall_unauthenticated_message: "Connectez-vous ou créez un compte afin d'accéder à l'Espace Fan",
  fan_wall_add_to_favorites_message: "Ajoutez {{venue_name}} à vos favoris pour accéder à l'Espace Fan",
  fan_wall_accept_terms_conditions_template: "J'accepte les {0} de l'Espace Fan",
  fan_wall_accept_terms_conditions_link: "termes et conditions d'utilisation",
  fan_wall_accept_terms_conditions_notice:
    "Afin de poster sur l'Espace Fan, j'accepte les termes et conditions d'utilisation.",
  fan_wall_add_to_favorites_button: 'Ajouter aux favoris',

  fan_wall_write_post_header_label: 'Écrire un post...',
  fan_wall_no_posts_message: 'Pas encore de contenu, soyez le premier à partager vos commentaires',
  fan_wall_new_post_button_label: 'Nouveau post',

  fan_wall_create_new_post_screen_title: 'Créer un post',
  fan_wall_edit_post_screen_title: 'Modifier le post',
  fan_wall_create_new_post_screen_post_button: 'Publier',
  fan_wall_create_new_post_screen_content_text_placeholder: 'Écrire quelque chose...',
  fan_wall_create_new_post_screen_add_media_label: '+ Ajouter des photos',
  fan_wall_create_new_post_screen_close_confirmation_dialog_title: 'Nouveau post',
  fan_wall_create_new_post_screen_close_confirmation_dialog_body:
    'Êtes-vous sûr de vouloir annuler ce post\u00a0?\nLes modifications seront perdues.',

  fan_wall_post_not_sent_message: 'Votre post n’a pas pu être envoyé. Veuillez réessayer.',
  fan_wall_accessibility_open_post: 'Ouvrir le post\u00a0: {{name}}',
  fan_wall_accessibility_options: 'Options\u00a0: {{name}}',
  fan_wall_edit_post_label: 'Modifier mon post',
  fan_wall_delete_post_label: 'Supprimer mon post',
  fan_wall_delete_post_confirmation_dialog_title: 'Suppression du post',
  fan_wall_delete_post_confirmation_dialog_body:
    'Êtes-vous sûr de vouloir supprimer ce post\u00a0?\nCette action est irréversible',
  fan_wall_delete_post_success_banner_title: 'Supprimé',
  fan_wall_delete_post_success_banner_message: 'Votre post a été supprimé',
  fan_wall_post_not_found_error_banner_title: 'Erreur',
  fan_wall_post_not_found_error_banner_message: "Ce post n'existe plus",
  fan_wall_post_venue_not_favorite_error_banner_message: "Ce lieu n'est pas dans vos favoris",

  fan_wall_edit_comment_label: 'Modifier mon commentaire',
  fan_wall_delete_comment_label: 'Supprimer mon commentaire',
  fan_wall_delete_comment_confirmation_dialog_title: 'Suppression du commentaire',
  fan_wall_delete_comment_confirmation_dialog_body:
    'Êtes-vous sûr de vouloir supprimer ce commentaire\u00a0?\nCette action est irréversible',
  fan_wall_delete_comment_success_banner_title: 'Supprimé',
  fan_wall_delete_comment_success_banner_message: 'Votre commentaire a été supprimé',

  fan_wall_content_edited_label: '(modifié)',
  fan_wall_edit_post_cancel_confirmation_dialog_title: 'Modifier le post',
  fan_wall_edit_post_cancel_confirmation_dialog_body:
    'Êtes-vous sûr de vouloir annuler la modification de ce post\u00a0?\nLes modifications seront perdues.',
  fan_wall_edit_comment_cancel_confirmation_dialog_title: 'Modifier le commentaire',
  fan_wall_edit_comment_cancel_confirmation_dialog_body:
    'Êtes-vous sûr de vouloir annuler la modification de ce commentaire\u00a0?\nLes changements seront perdus.',
  fan_wall_comment_not_found_error_banner_title: 'Erreur',
  fan_wall_comment_not_found_error_banner_message: "Ce commentaire n'existe plus",
  fan_wall_comment_not_sent_message: 'Votre commentaire n’a pas été envoyé. Il est conservé sous le post.',
  fan_wall_comment_not_saved_message: 'La modification de votre commentaire n’a pas été enregistrée.',
  fan_wall_comment_refused_message:
    'Votre commentaire n’a pas été envoyé, car ce lieu n’est pas dans vos favoris.',
  fan_wall_comment_change_refused_message:
    'Votre commentaire n’a pas été modifié, car ce lieu n’est pas dans vos favoris.',

  fan_wall_write_comment_placeholder: 'Écrire un commentaire...',
  fan_wall_post_show_more_label: 'Voir plus',
  fan_wall_like_button_label: "J'aime",
  fan_wall_likes_quantity: { one: "{{count}} J'aime", other: "{{count}} J'aime" },
  fan_wall_post_view_comments: { one: 'Voir le commentaire', other: 'Voir {{count}} commentaires' },
  fan_wall_post_comments_quantity: { one: '{{count}} commentaire', other: '{{count}} commentaires' },
  fan_wall_no_comments_message: 'Pas encore de commentaire',

  fan_wall_report_common_placeholder: "Dites-nous ce qui s'est passé...",
  fan_wall_report_common_success_banner_title: 'Succès',
  fan_wall_report_common_success_banner_body:
    "Nous avons reçu votre signalement. Il sera étudié avant qu'une action soit entreprise\u00a0!",

  fan_wall_report_post_label: 'Signaler ce post',
  fan_wall_report_post_title: 'Signaler le Post',
  fan_wall_report_post_description: 'Pourquoi souhaitez-vous signaler ce post\u00a0?',
  fan_wall_report_post_close_cancel_dialog_title: 'Signaler le Post',
  fan_wall_report_post_close_cancel_dialog_body:
    'Êtes-vous certain de vouloir annuler le signalement de ce post\u00a0?\nVos changements seront perdus.',

  fan_wall_report_comment_label: 'Signaler ce commentaire',
  fan_wall_report_comment_title: 'Signaler le Commentaire',
  fan_wall_report_comment_description: 'Pourquoi souhaitez-vous signaler ce commentaire\u00a0?',
  fan_wall_report_comment_close_cancel_dialog_title: 'Signaler le Commentaire',
  fan_wall_report_comment_close_cancel_dialog_body:
    'Êtes-vous certain de vouloir annuler le signalement de ce commentaire\u00a0?\nVos changements seront perdus.',

  fan_wall_report_user_label: 'Bloquer cet utilisateur',
  fan_wall_report_user_title: 'Bloquer cet utilisateur',
  fan_wall_report_user_description: 'Pourquoi souhaitez-vous signaler cet utilisateur\u00a0?',
  fan_wall_report_user_close_cancel_dialog_title: 'Bloquer cet utilisateur',
  fan_wall_report_user_close_cancel_dialog_body:
    'Souhaitez-vous vraiment annuler le signalement de l’utilisateur\u00a0?\nVous perdrez tous vos changements.',
};
