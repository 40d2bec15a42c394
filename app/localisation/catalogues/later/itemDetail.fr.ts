/*
 * Gives the French wording for venue and event pages, from favorites and followers to rating,
 * directions and check-in. The English object serves only as a type, so it decides which keys
 * exist and where a one/other pair is required, and contributes no text at run time. A new text is
 * therefore added in English first, after which the type check points at this object until the
 * French is there. No fallback to English is built in here. Since the compiler sees only strings,
 * a mistyped {{item_name}} or {{count}} passes unnoticed and has to be compared by eye.
 */
import type { itemDetailEn } from './itemDetail.en';

export const itemDetailFr: typeof itemDetailEn = {
  favorites_empty_title: 'Désolé...',
  favorites_empty_description: "Vous n'avez pas encore de favoris\u00a0!",
  favorites_unauthenticated_message:
    "Veuillez vous connecter ou créer un compte afin d'avoir accès aux favoris",
  favorites_unauthenticated_button_label: 'Se connecter',
  favorites_no_internet_connection_warning: 'Connectez-vous à internet pour mettre à jour vos favoris',

  itinerary_button_itinerary_text: 'Itinéraire',
  itinerary_button_go_text: 'Y aller',
  itinerary_button_at_text: 'à',
  favorite_button_text: 'Favori',

  item_payment_unavailable: 'Le paiement avec l’application n’est pas encore disponible ici.',
  followers_empty_text: 'Pas encore de fans',
  followers_modal_title: 'Fans',
  followers_modal_total_count: 'Fans\u00a0: {{count}}',

  detailed_view_tab_about_us: 'À propos',
  upcoming_coming_events: 'Prochaines dates',
  detailed_view_tab_rating: 'Avis',
  rate_this_item: 'Vous connaissez {{item_name}}\u00a0?\nNotez votre expérience',
  item_rated_with_x_points: {
    one: 'Vous avez noté {{item_name}} avec {{count}} étoile.\nMerci\u00a0!',
    other: 'Vous avez noté {{item_name}} avec {{count}} étoiles.\nMerci\u00a0!',
  },
  rate_failed: 'Votre note n’a pas pu être enregistrée. Veuillez réessayer.',
  detailed_view_tab_events: 'Événements',
  detailed_view_tab_place: 'Lieu',
  event_place_box_title: 'Où ça se passe',
  event_place_box_visit_button_label: 'Voir',
  detailed_view_tab_pronostics: 'Pronostics',
  detailed_view_tab_pairvoes: 'Pairvo',

  place_directions_no_route_found_text: "Pas d'itinéraire trouvé pour cette destination",
  place_directions_at_text: 'à',
  place_directions_by_car_text: 'en voiture',
  place_directions_open_in_app_button_title: "Ouvrir l'itinéraire vocal",
  place_directions_open_in_app_dialog_title: 'Ouvrir dans Maps',
  place_directions_open_in_app_dialog_subtitle: 'Quelle application souhaitez-vous utiliser\u00a0?',
  place_directions_yango_button_label: 'Roulez avec Yango',
  place_directions_yango_button_unavailable: 'Indisponible',

  check_in_unauthenticated_popup_message: 'Merci de vous connecter pour vous enregistrer dans ce lieu.',
  check_in_button_text: "S'enregistrer",
  check_out_button_text: 'Partir',
  check_in_failed: 'Votre arrivée n’a pas pu être enregistrée. Veuillez réessayer.',
  check_out_failed: 'Votre départ n’a pas pu être enregistré. Veuillez réessayer.',
  check_in_dialog_title:
    'Voulez-vous vous enregistrer dans ce lieu\u00a0? Cela permettra aux autres utilisateurs de savoir que vous êtes ici.',
  cant_check_in_dialog_title:
    'Vous ne pouvez pas encore vous enregistrer. Vous pourrez vous enregistrer une fois que vous vous rapprochez du lieu.',
  check_in_location_services_error_dialog_title: "Impossible de s'enregistrer dans ce lieu",
  check_in_location_services_error_dialog_body:
    'Vous devez autoriser la géolocalisation afin de vous enregistrer dans ce lieu.',
};
