/*
 * Serves the tournaments and the venues' offers of them, where an offer joins one tournament to
 * one venue and its prizes. The offers are rebuilt from the world for each request, then filtered
 * by the ids in the path. The lookup is shared with other routes through the exported path and
 * `requestedOffer`.
 */
import { signedInUser } from '../accounts/viewer';
import { type Context, router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { venueTournaments } from './demo/venueTournaments';
import { serializeTournament, serializeVenueTournament } from './serializeTournament';
import type { VenueTournament } from './Tournament';

/**
 * Path parameters are texts, so ids are compared as texts. An unknown venue gives an empty list,
 * not a 404.
 */
const offersOfVenue = (c: Context) =>
  venueTournaments(c.var.world).filter(({ venueID }) => String(venueID) === c.req.param('venue'));

/**
 * Looking for a single offer does end in a 404 when none matches.
 */
const findOffer = (offers: VenueTournament[], matches: (offer: VenueTournament) => boolean) => {
  const offer = offers.find(matches);
  if (!offer) throw notFound();
  return offer;
};

const hasTournamentOfPath = (c: Context) => (offer: VenueTournament) =>
  String(offer.tournament.id) === c.req.param('tournament');

/**
 * The parameter names have to stay the ones that `offersOfVenue` and `hasTournamentOfPath` read.
 */
export const VENUE_TOURNAMENT_PATH = '/pronostic/venues/:venue/tournaments/:tournament';

/** Returns the tournament of a request below `VENUE_TOURNAMENT_PATH`. */
export const requestedOffer = (c: Context) => findOffer(offersOfVenue(c), hasTournamentOfPath(c));

export const tournamentRoutes = router()
  .get('/pronostic/venues/:venue/tournaments', (c) =>
    c.json({ data: offersOfVenue(c).map(({ tournament }) => serializeTournament(c, tournament)) }),
  )
  .get('/pronostic/venues/:venue/venue_tournaments', (c) =>
    c.json({ data: offersOfVenue(c).map(serializeVenueTournament) }),
  )
  .get('/pronostic/tournament/:tournament', (c) => {
    signedInUser(c);
    // This path names no venue, so the first offer of the tournament at any venue is taken.
    const { tournament } = findOffer(venueTournaments(c.var.world), hasTournamentOfPath(c));
    return c.json({ data: serializeTournament(c, tournament) });
  })
  .get('/pronostic/venues/tournament_venue/:id', (c) => {
    signedInUser(c);
    // The id is that of the offer, not of its tournament: 11 finds the offer of tournament 1.
    const offer = findOffer(venueTournaments(c.var.world), ({ id }) => String(id) === c.req.param('id'));
    return c.json({ data: serializeVenueTournament(offer) });
  });
