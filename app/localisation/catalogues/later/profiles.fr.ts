/*
 * Provides the French side of the profile and notification texts. It borrows the type of the
 * English object without loading it, so the two catalogues must have the same keys, while the
 * sentences are free to differ. The split between texts about another user and texts addressed to
 * the reader is kept: "L'utilisateur n'a pas encore de photos." stands beside "Vous n'avez pas
 * encore de photos." Changing one of such a pair usually calls for the same change in the other.
 */
import type { profilesEn } from './profiles.en';

/**
 * The tab names "Espace Fan" and "Pronostics" repeat the wording of the fan wall and predictions
 * catalogues as separate literals, so renaming a feature means editing each place by hand. {{age}}
 * must keep its English name, since the caller supplies the value under that name: 30 gives "30
 * ans". The visits messages use the same verb, "enregistré", as the check-in texts of the venue
 * pages, which lets users connect the two. The non-breaking space before "!" in the notifications
 * text holds the sign on the line of its word.
 */
export const profilesFr: typeof profilesEn = {
  user_profile_title: 'Profil',

  user_profile_visits_tab: 'Visites',
  user_profile_fan_wall_tab: 'Espace Fan',
  user_profile_pairvo_tab: 'Pairvo',
  user_profile_photos_tab: 'Photos',
  user_profile_pronostics_tab: 'Pronostics',

  user_profile_gallery_screen_title: 'Galerie',
  user_profile_age: '{{age}} ans',
  user_profile_private_content: 'Le contenu ici est privé.',

  user_profile_visits_content_empty: "L'utilisateur ne s'est encore enregistré dans aucun lieu.",
  current_user_profile_visits_content_empty: 'Vous ne vous êtes encore enregistré dans aucun lieu.',
  user_profile_photos_content_empty: "L'utilisateur n'a pas encore de photos.",
  current_user_profile_photos_content_empty: "Vous n'avez pas encore de photos.",
  user_profile_fanwall_content_empty: "L'utilisateur n'a pas encore de posts.",
  current_user_profile_fanwall_content_empty: "Vous n'avez pas encore de posts.",
  user_profile_pronostics_content_empty: "L'utilisateur n'a pas encore de paris.",
  current_user_profile_pronostics_content_empty: "Vous n'avez pas encore de paris.",

  user_profile_error_banner_title: 'Erreur',
  user_profile_error_banner_message:
    "Une erreur s'est produite lors de la récupération des données de profil.",
  user_profile_not_found_message: 'Ce profil n’existe plus.',
  user_profile_fanwall_see_images: 'Ouvrir pour voir les images des posts',
  my_profile_unauthenticated_message: 'Connectez-vous ou créez un compte pour accéder à votre profil.',
  my_profile_unauthenticated_button_label: 'Se connecter',

  notifications_delete_label: 'Supprimer cette notification',
  notifications_empty_title: 'Désolé...',
  notifications_empty_description: "Vous n'avez pas de notifications\u00a0!",
  notifications_no_internet_connection_warning:
    'Connectez-vous à internet pour mettre à jour vos notifications',
};
