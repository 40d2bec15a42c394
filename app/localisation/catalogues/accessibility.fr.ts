import type { accessibilityEn } from './accessibility.en';

/** These labels name icon-only controls for screen readers. */
export const accessibilityFr: typeof accessibilityEn = {
  accessibility_back: 'Retour',
  accessibility_rating: 'Note : {{rating}} sur 5',
  accessibility_rate: { one: 'Donner {{count}} étoile', other: 'Donner {{count}} étoiles' },
  accessibility_add_favorite: 'Ajouter aux favoris',
  accessibility_remove_favorite: 'Retirer des favoris',
  accessibility_close: 'Fermer',
  accessibility_show_password: 'Afficher le mot de passe',
  accessibility_hide_password: 'Masquer le mot de passe',
  accessibility_remove_photo: 'Retirer la photo',
  accessibility_cover_photo: 'Photo de couverture',
  accessibility_take_photo: 'Prendre une photo',
  accessibility_choose_photos: 'Choisir des photos',
  accessibility_previous_month: 'Mois précédent',
  accessibility_next_month: 'Mois suivant',
  accessibility_minimum: '{{name}}, minimum',
  accessibility_maximum: '{{name}}, maximum',
  accessibility_refresh: 'Actualiser',
  accessibility_clear_search: 'Effacer la recherche',
  accessibility_menu: 'Menu',
  accessibility_unread: { one: '1 non lue', other: '{{count}} non lues' },
  accessibility_photo: 'Photo {{number}} sur {{count}}',
};
