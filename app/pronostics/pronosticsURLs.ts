/*
 * Builds the endpoint addresses for tournaments, rankings and bets, the nested ones by extending
 * the address of a venue's tournaments.
 */
import { settings } from '@/core/settings';

/**
 * Nothing is put between the two parts, so BASE_URL has to end with a slash.
 */
const ROOT = `${settings.BASE_URL}pronostic`;

export const venueTournamentsURL = (venueID: number) => `${ROOT}/venues/${venueID}/tournaments`;

export const venueTournamentsSpecsURL = (venueID: number) => `${ROOT}/venues/${venueID}/venue_tournaments`;

export const venueTournamentUserInfoURL = (venueID: number, tournamentID: number) =>
  `${venueTournamentsURL(venueID)}/${tournamentID}/user_info`;

export const venueTournamentRankingURL = (venueID: number, tournamentID: number) =>
  `${venueTournamentsURL(venueID)}/${tournamentID}/ranking`;

export const venueTournamentsBetsURL = (venueID: number, tournamentID: number, gameID: number) =>
  `${venueTournamentsURL(venueID)}/${tournamentID}/games/${gameID}/bets`;

export const tournamentURL = (tournamentID: number) => `${ROOT}/tournament/${tournamentID}`;

/**
 * It takes the id of the venue's own tournament entry alone, not a venue and a tournament.
 */
export const venueTournamentURL = (venueTournamentID: number) =>
  `${ROOT}/venues/tournament_venue/${venueTournamentID}`;
