/*
 * Gives the French wording for the same tree of keys as the English catalogue, which acts as its
 * model. The import is type-only and is erased on compilation, so loading the French texts does
 * not pull in the English ones. Since both trees share their paths, a lookup such as
 * `pairvo.chat.empty` works the same way in either language.
 */
import type { pairvoEn } from './pairvo.en';

/**
 * The annotation makes a missing key a type error, and an extra one too, because the object is
 * written out directly. It checks only that each value is a string: a placeholder that is misspelt
 * or left out still compiles, so names such as `{{username}}` and `{{total}}` must be copied
 * exactly from the English text. Their position is free: with a total of 3, `my_matches.total`
 * reads "Total des Matchs: 3". Placeholder names stay in English, as they are matched by name and
 * not shown to the user.
 */
export const pairvoFr: typeof pairvoEn = {
  pairvo: {
    buttons: {
      match: 'Match',
      requested: 'En attente',
      accept: 'Accepter',
      reject: 'Rejeter',
      matched: 'Matché',
      blocked: 'Débloquer',
      delete: 'Supprimer',
    },
    messages: {
      request_send_success: 'Demande envoyée',
      request_status_matched: 'Demande acceptée',
      request_status_rejected: 'Demande rejetée',
      request_status_blocked: '{{username}} bloqué',
      request_status_unblocked: '{{username}} débloqué',
      request_cancel_success: 'Demande annulée',
      user_unmatch_success: 'Dématché',
      match_deleted_success: 'Match annulé',
    },
    drawer_options: {
      cancel_request: 'Annuler la demande',
      unmatch_request: 'Annuler le match',
      block_request: 'Bloquer cette personne',
      unblock_request: 'Débloquer cette personne',
      delete_message: 'Effacer le message',
      clear_chat_history: 'Effacer la conversation',
    },
    popup_messages: {
      cancel_request: 'Êtes-vous sûr de vouloir annuler la demande?',
      unmatch_request: 'Voulez-vous vraiment dématcher {{username}}?',
      block_request: 'Voulez-vous vraiment bloquer {{username}}?',
      unblock_request: 'Voulez-vous vraiment débloquer {{username}}?',
      delete_message: 'Voulez-vous vraiment effacer ce message?',
      clear_chat_history: 'Voulez-vous vraiment effacer cette conversation?',
      delete_request: 'Êtes-vous sûr de vouloir supprimer ceci?',
    },
    popup_buttons: {
      delete_for_me: 'Effacer pour moi',
      delete_for_everyone: 'Effacer pour tout le monde',
    },
    errors: {
      generic: 'Un problème est survenu. Réessayez plus tard',
      request_not_found: 'Demande non trouvée',
    },
    tabs: {
      owner_entries: {
        my_matches: 'Mes Matchs',
        match_requests: 'Demandes de Match',
        pending_requests: 'Demandes en attente',
        blocked_requests: 'Demandes bloquées',
      },
    },
    my_matches: {
      header_title: 'Mes Matchs',
      empty: 'Pas de match',
      total: 'Total des Matchs: {{total}}',
    },
    match_requests: {
      header_title: 'Demandes de Match',
      empty: 'Pas de demande.',
      total: 'Total des demandes de Match: {{total}}',
    },
    pending_requests: {
      header_title: 'Demandes en attente',
      empty: 'Pas de demande.',
      total: 'Total des demandes envoyées: {{total}}',
    },
    blocked_requests: {
      header_title: 'Personnes bloquées',
      empty: "Personne n'est bloqué.",
      total: 'Total des personnes bloquées: {{total}}',
    },
    public_profile: {
      empty: 'Pas de Match',
      total: 'Total des Matchs: {{total}}',
    },
    user_is_blocked: 'Cette personne est bloquée',
    chat: {
      header_title: 'Mes conversations',
      empty: 'Pas de conversation.',
      empty_conversation: 'Cette conversation est vide',
      placeholder: 'Écrire un message...',
    },
    deleted_user_name: 'Compte supprimé',
  },
};
