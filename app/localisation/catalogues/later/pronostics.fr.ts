/*
 * Gives the French wording of the predictions game, from its terms to bets, results and ranking.
 * The type-only import ties it to the English keys and to the one/other shape of the games count,
 * so neither catalogue can gain or lose a key alone without failing the type check. What the check
 * can't tell is whether both languages state the same rules. The popup text, the closing of bets
 * and the need to be near the venue therefore have to be kept in step by hand whenever the game
 * changes. The same goes for slots, which are ordinary characters to the compiler.
 */
import type { pronosticsEn } from './pronostics.en';

/**
 * The link text "termes et conditions" is lower-case and has no article because the template
 * already supplies it: together they read "J'accepte les termes et conditions". The popup opens
 * with a heading of its own, so it has four blocks split by \n\n where the English has three; the
 * rules follow in the same order. The single \n in column labels such as "Points\nmatchs" puts the
 * label on two lines and so keeps the column narrow. A count of 1 gives "1 match" and 5 gives "5
 * matchs". {{item_name}} may stand anywhere in its sentence, but its spelling must match the value
 * that the caller passes.
 */
export const pronosticsFr: typeof pronosticsEn = {
  pronostics_unauthenticated_message: 'Connectez-vous ou créez un compte pour accéder à Pronostics.',
  pronostics_terms_conditions_tab_content_title: 'Bienvenue dans Pronostics',
  pronostics_terms_conditions_tab_content:
    'Pour pouvoir commencer à pronostiquer, vous devez accepter les conditions générales.',
  pronostics_terms_conditions_link: "J'accepte les {0}",
  pronostics_text_terms_conditions: 'termes et conditions',
  pronostics_terms_conditions_accept_button_label: 'Commencer à pronostiquer\u00a0!',
  pronostics_terms_conditions_popup_title: 'Termes et conditions des pronostics',
  pronostics_terms_conditions_popup_content:
    "Termes et conditions de l'utilisation de pronostics\n\nLe jeu est gratuit et sans mise d'argent. Vous pariez à proximité du lieu qui propose le tournoi, et vous pouvez changer votre pari jusqu'à la clôture des pronostics du match.\n\nVous gagnez des points en trouvant le vainqueur, et davantage en trouvant le score exact. Le classement est propre à chaque lieu, tout comme les lots, que le lieu choisit et remet lui-même.\n\nJouez avec un seul compte, le vôtre. Les points obtenus en trichant sont annulés.",

  pronostics_tournaments_list_header_title: 'Tournois',
  pronostics_tournaments_list_header_description: 'Choisissez un tournoi et pronostiquez ses résultats.',
  pronostics_tournaments_list_games_count: { one: '{{count}} match', other: '{{count}} matchs' },
  pronostics_tournaments_list_no_games: 'Aucun match',

  pronostics_tournament_screen_pronostics_tab_label: 'Pronostics',
  pronostics_tournament_screen_results_tab_label: 'Résultats',
  pronostics_tournament_screen_ranking_tab_label: 'Classement',
  pronostics_tournament_screen_prizes_tab_label: 'Lots',
  pronostics_tournament_screen_phases_picker_title: 'Phases',
  pronostics_tournament_screen_tie_label: 'Nul',
  pronostics_tournament_screen_validate_button_label: 'Valider',
  pronostics_tournament_screen_validated_button_label: 'Validé',
  pronostics_tournament_screen_live_now_label: 'En cours',
  pronostics_tournament_screen_no_games_message: "Il n'y a pas de matchs disponibles en ce moment.",
  pronostics_tournament_screen_no_results_message:
    "Vous n'avez pas encore de résultats. \nVous n'avez pas encore pronostiqué sur des matchs terminés.",
  pronostics_tournament_screen_no_ranking_message: "Le classement n'est pas encore disponible.",

  pronostics_tournament_screen_points_earned_label: 'Gagné',
  pronostics_tournament_screen_points_not_earned_label: 'Manqué',
  pronostics_tournament_screen_points_earned_by_winner_label: 'Points du match',
  pronostics_tournament_screen_points_earned_by_exact_score_label: 'Points du score',

  pronostics_tournament_screen_ranking_player_column_label: 'Joueur',
  pronostics_tournament_screen_ranking_matches_points_column_label: 'Points\nmatchs',
  pronostics_tournament_screen_ranking_scores_points_column_label: 'Points\nscores',
  pronostics_tournament_screen_ranking_total_points_column_label: 'Total\npoints',

  pronostics_tournament_screen_points_header_my_points_label: 'Mes points',
  pronostics_tournament_screen_points_header_match_label: 'Match',
  pronostics_tournament_screen_points_header_score_label: 'Score',
  pronostics_tournament_screen_points_header_total_label: 'Total',
  pronostics_tournament_screen_points_header_my_ranking_label: 'Mon classement',
  pronostics_tournament_screen_points_header_my_rank_label: 'Mon rang',

  pronostics_phase_championship: 'Championnat',
  pronostics_phase_group: 'Groupe',
  pronostics_phase_sixteenth_finals: '16ème de finale',
  pronostics_phase_eighth_finals: '8ème de finale',
  pronostics_phase_quarter_finals: 'Quarts de finale',
  pronostics_phase_semi_finals: 'Demi-finales',
  pronostics_phase_final: 'Finale',

  pronostics_must_select_winner_message: 'Vous devez sélectionner un gagnant pour ce match',
  pronostics_user_is_not_near_venue_message: 'Vous êtes trop loin de {{item_name}} pour pouvoir pronostiquer',
  pronostics_bet_failed_message: "Votre pronostic n'a pas été enregistré.",
  pronostics_bet_not_loaded_message: "Votre pronostic n'a pas pu être chargé.",
  pronostics_bet_closed_message: 'Trop tard\u00a0: les pronostics sont clos pour ce match.',
  pronostics_add_goal_label: 'Un but de plus pour {{name}}',
  pronostics_remove_goal_label: 'Un but de moins pour {{name}}',
};
