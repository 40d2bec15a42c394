/*
 * Lists matches, grouped into named sections. Three of the routes take the section names from the
 * `types` query and answer with an object that has one entry per section; they differ only in the
 * function that turns a section's matches into its value. The fourth shows the matches of one
 * profile, as far as its privacy setting lets the viewer see them.
 */
import { findAccount } from '../accounts/accounts';
import { fullNameOf } from '../accounts/serializePerson';
import { signedInUser, visitedUser } from '../accounts/viewer';
import { type Context, router } from '../http/Context';
import { foldCase } from '../http/foldCase';
import { pageOf, pageRequest } from '../http/paging';
import { queryOf } from '../http/query';
import { maySee } from '../profiles/privacy';
import type { World } from '../world/World';
import type { Match } from './Match';
import { isMember, matches, otherMemberOf } from './matches';
import { serializeMatch } from './serializeMatch';

/**
 * The sections depend on the side a user is on: a pending match is a request to its receiver and a
 * pending request to its requester. A block is listed only for the one who set it, since that test
 * reads `blocked_by` and not the status.
 */
const SECTIONS = {
  my_matches: (match, userID) => match.status === 'matched' && isMember(match, userID),
  match_requests: (match, userID) => match.status === 'pending' && match.receiver_user_id === userID,
  pending_requests: (match, userID) => match.status === 'pending' && match.requester_user_id === userID,
  blocked_requests: (match, userID) => match.blocked_by.includes(userID),
} satisfies Record<string, (match: Match, userID: string) => boolean>;

type Section = keyof typeof SECTIONS;

/**
 * Unknown names are dropped without an error, and without `types` the answer is an empty object.
 * Testing for own keys keeps out inherited names such as 'toString'.
 */
const requestedSections = (c: Context) =>
  (c.req.query('types') ?? '').split(',').filter((name): name is Section => Object.hasOwn(SECTIONS, name));

/**
 * The filter makes a new array, so sorting it leaves the store's order alone. ISO dates compare as
 * text in order of time, here newest first.
 */
const matchesIn = (world: World, section: Section, userID: string) =>
  matches(world)
    .all.filter((match) => SECTIONS[section](match, userID))
    .sort((a, b) => b.updated_at.localeCompare(a.updated_at));

const respondBySection = (c: Context, valueOf: (listed: Match[], userID: string) => unknown) => {
  const { id } = signedInUser(c);
  const entries = requestedSections(c).map((name) => [name, valueOf(matchesIn(c.var.world, name, id), id)]);
  return c.json(Object.fromEntries(entries));
};

export const matchListRoutes = router()
  .get('/pairvo/profile', (c) =>
    respondBySection(c, (listed, userID) => {
      const search = foldCase(c.req.query('searchText') ?? '');
      // An account that can't be found counts as having an empty name, so its match still shows
      // without a search text.
      const found = listed.filter((match) => {
        const other = findAccount(c.var.world, otherMemberOf(match, userID));
        return foldCase(other ? fullNameOf(other) : '').includes(search);
      });
      // The page is cut after the search, so it is filled from the hits. One paging request
      // applies to each section asked for.
      const { data, meta } = pageOf(found, pageRequest(queryOf(c)));
      return { data: data.map((match) => serializeMatch(c, match, userID)), meta };
    }),
  )

  .get('/pairvo/profile/matches', (c) => {
    const viewer = signedInUser(c);
    const owner = visitedUser(c, c.req.query('user_id'));
    // A viewer who may not see the list gets an empty one, not an error.
    const listed = maySee(c, owner, 'content_privacy_pairvo')
      ? matchesIn(c.var.world, 'my_matches', owner.id)
      : [];
    // The list is the owner's, but each record is written for the viewer, who need not be a member
    // of it.
    return c.json({ data: listed.map((match) => serializeMatch(c, match, viewer.id)) });
  })

  .get('/pairvo/profile/unseen', (c) =>
    respondBySection(
      c,
      (listed, userID) => listed.filter(({ unseen_by }) => unseen_by.includes(userID)).length,
    ),
  )

  .patch('/pairvo/profile/markasseen', (c) =>
    respondBySection(c, (listed, userID) => {
      // Changes the stored matches themselves. The 0 is the number left unseen, so the answer has
      // the same form as that of the unseen route.
      for (const match of listed) match.unseen_by = match.unseen_by.filter((id) => id !== userID);
      return 0;
    }),
  );
