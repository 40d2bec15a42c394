export const pronosticsEn = {
  pronostics_unauthenticated_message: 'Please log in or create an account to have access to Predictions.',
  pronostics_terms_conditions_tab_content_title: 'Welcome to Predictions',
  pronostics_terms_conditions_tab_content:
    'In order to play Predictions you have to accept the Terms & Conditions',
  pronostics_terms_conditions_link: 'I accept {0}',
  pronostics_text_terms_conditions: 'Terms & Conditions',
  pronostics_terms_conditions_accept_button_label: 'Begin predicting!',
  pronostics_terms_conditions_popup_title: 'Predictions Terms and Conditions',
  pronostics_terms_conditions_popup_content:
    "Predictions is free to play: you never stake any money. You bet near the venue that offers the tournament, and you can change your bet until predictions close for the match.\n\nYou earn points when you find the winner, and more when you find the exact score. The ranking is the venue's own, and so are the prizes: the venue chooses them and hands them over.\n\nPlay with one account only, your own. Points won by cheating are cancelled.",

  pronostics_tournaments_list_header_title: 'Tournaments',
  pronostics_tournaments_list_header_description: 'Choose a tournament and predict its results.',
  pronostics_tournaments_list_games_count: { one: '{{count}} Game', other: '{{count}} Games' },
  pronostics_tournaments_list_no_games: 'No game',

  pronostics_tournament_screen_pronostics_tab_label: 'Predictions',
  pronostics_tournament_screen_results_tab_label: 'Results',
  pronostics_tournament_screen_ranking_tab_label: 'Ranking',
  pronostics_tournament_screen_prizes_tab_label: 'Prizes',
  pronostics_tournament_screen_phases_picker_title: 'Stages',
  pronostics_tournament_screen_tie_label: 'Tie',
  pronostics_tournament_screen_validate_button_label: 'Validate',
  pronostics_tournament_screen_validated_button_label: 'Validated',
  pronostics_tournament_screen_live_now_label: 'Live Now',
  pronostics_tournament_screen_no_games_message: 'There are no games available right now.',
  pronostics_tournament_screen_no_results_message:
    'There are no results here yet. \nYou haven’t bet on any completed game.',
  pronostics_tournament_screen_no_ranking_message: 'Ranking is not available yet.',

  pronostics_tournament_screen_points_earned_label: 'Earned',
  pronostics_tournament_screen_points_not_earned_label: 'Missed',
  pronostics_tournament_screen_points_earned_by_winner_label: 'Points earned by match',
  pronostics_tournament_screen_points_earned_by_exact_score_label: 'Points earned by score',

  pronostics_tournament_screen_ranking_player_column_label: 'Player',
  pronostics_tournament_screen_ranking_matches_points_column_label: 'Points\nmatches',
  pronostics_tournament_screen_ranking_scores_points_column_label: 'Points\nscores',
  pronostics_tournament_screen_ranking_total_points_column_label: 'Total\npoints',

  pronostics_tournament_screen_points_header_my_points_label: 'My points',
  pronostics_tournament_screen_points_header_match_label: 'Match',
  pronostics_tournament_screen_points_header_score_label: 'Score',
  pronostics_tournament_screen_points_header_total_label: 'Total',
  pronostics_tournament_screen_points_header_my_ranking_label: 'My ranking',
  pronostics_tournament_screen_points_header_my_rank_label: 'My rank',

  pronostics_phase_championship: 'Championship',
  pronostics_phase_group: 'Group',
  pronostics_phase_sixteenth_finals: 'Sixteenth final',
  pronostics_phase_eighth_finals: '8th-finals',
  pronostics_phase_quarter_finals: 'Quarter-finals',
  pronostics_phase_semi_finals: 'Semi-finals',
  pronostics_phase_final: 'Final',

  pronostics_must_select_winner_message: 'You must select a winner for this match',
  pronostics_user_is_not_near_venue_message: 'You must be near {{item_name}} to bet',
  pronostics_bet_failed_message: 'Your prediction was not saved.',
  pronostics_bet_not_loaded_message: 'Your prediction could not be loaded.',
  pronostics_bet_closed_message: 'Too late: predictions are closed for this match.',
  pronostics_add_goal_label: 'One more goal for {{name}}',
  pronostics_remove_goal_label: 'One goal less for {{name}}',
};
