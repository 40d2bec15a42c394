/*
 * Answers with rankings in two views: one tournament's ranking at a venue, and one user's places
 * across the tournaments. Both work out the standings afresh from the bets for each request, so
 * nothing here has to be kept up to date. Positions come from the order in which `standings`
 * returns the players.
 */
import { findAccount } from '../accounts/accounts';
import { signedInUser, visitedUser } from '../accounts/viewer';
import { findItem } from '../catalogue/items';
import { localized } from '../demo/texts';
import { router } from '../http/Context';
import { datedPageOf, pageOf, pageRequest } from '../http/paging';
import { queryOf } from '../http/query';
import { imageURL } from '../images/imageURL';
import { maySee } from '../profiles/privacy';
import { venueTournaments } from './demo/venueTournaments';
import { isoDate } from './serializeTournament';
import { lastChangeOf, standings, totalOf } from './standings';
import { requestedOffer, VENUE_TOURNAMENT_PATH } from './tournamentRoutes';

export const rankingRoutes = router()
  .get(`${VENUE_TOURNAMENT_PATH}/ranking`, (c) => {
    const { world } = c.var;
    // Called only for its check: a guest's request ends here with a 401.
    signedInUser(c);
    const offer = requestedOffer(c);
    const ranking = standings(world, offer);
    const query = queryOf(c);
    // Without a page the answer is the whole ranking, best first, as user ids alone.
    if (!query.has('page')) return c.json({ data: ranking.map(({ userID }) => ({ user_id: userID })) });

    const entries = pageOf(ranking, pageRequest(query)).data.map(({ userID, winnerPoints, scorePoints }) => {
      // A player whose account isn't found keeps the row and the points, but gets no name.
      const user = findAccount(world, userID);
      return {
        winner_points: winnerPoints,
        score_points: scorePoints,
        user: user && { id: user.id, first_name: user.first_name, last_name: user.last_name },
      };
    });
    // Taken from the full ranking and not from the page, so all pages agree on it.
    const updatedAt = lastChangeOf(ranking, offer, world.now().getTime());
    return c.json({ data: { data: entries, updated_at: isoDate(updatedAt), total: ranking.length } });
  })
  .get('/pronostic/user/list_by_user', (c) => {
    const { world } = c.var;
    const owner = visitedUser(c, c.req.query('user_id'));
    // With no offers to go through, a hidden user's answer is an empty page.
    const offers = maySee(c, owner, 'betting_privacy_display') ? venueTournaments(world) : [];
    const entries = offers.flatMap((offer) => {
      const ranking = standings(world, offer);
      // A user without a bet in this tournament has no standing, and so gets no entry for it. The
      // index of the standing plus one is the position, so the leader is at 1.
      const standing = ranking.find(({ userID }) => userID === owner.id);
      const venue = findItem(world, 'places', offer.venueID);
      if (!standing || !venue) return [];
      const [cover] = venue.imagePaths;
      return {
        // The app keeps the entries of all users in one map, so the id has to tell users apart too.
        id: Number(owner.id) * 100 + offer.id,
        cover_image: cover ? { url: imageURL(c, cover) } : null,
        created_at: isoDate(standing.joinedAt),
        venue_id: venue.id,
        venue_translation: venue.translations.map(({ locale, name }) => ({ locale, name })),
        tournament_id: offer.tournament.id,
        tournament_translation: localized('name', offer.tournament.name),
        points: {
          venue_tournament_id: offer.id,
          points: totalOf(standing),
          position: ranking.indexOf(standing) + 1,
          total_users: ranking.length,
        },
      };
    });
    return c.json(datedPageOf(entries, queryOf(c)));
  });
