/*
 * Counts what the app renders and writes when an action should leave most of it alone. Every tab
 * is shown once, so that its rows are mounted and could render again. Scripts run in the page then
 * trigger actions directly, without a click. First come actions that change nothing, then a
 * refresh with the same data, then actions that concern one feature each, and finally a rating.
 * They all act on the same running app, so the state left by one is where the next begins.
 */
import { goToTab } from '../e2e/guide';
import { sendNotification } from '../e2e/sendNotification';
import { demoAccounts } from '../server/demo/accounts';
import { LIVELY_VENUE } from '../server/demo/livelyVenue';
import { inPage, withApp } from './harness/browser';
import { reportCount } from './harness/report';
import { watchWork, type Work } from './harness/watchWork';

const { call, dispatch } = inPage;
const as = demoAccounts.main;

/** The profile's pages load when they are first shown. */
const PROFILE_PAGES = ['Visites', 'Espace Fan', 'Pairvo', 'Pronostics'];
/**
 * The profile's own pages follow "Mon Profil", because they are reached from there. "Ulvara" comes
 * last, so the actions run with that tab in front and the others already mounted.
 */
const TAB_NAMES = ['Favoris', 'Notifications', 'Préférences', 'Mon Profil', ...PROFILE_PAGES, 'Ulvara'];

/** These are the components of each tab's rows. */
const ROWS = {
  favoritesTab: ['Cell'],
  notificationsTab: ['Cell'],
  homeTab: ['ListItemCard', 'Entry'],
  accountTab: ['ImageTile', 'Cell', 'UserPostCard', 'UserBetCell'],
  preferencesTab: ['Cell'],
};
type Tab = keyof typeof ROWS;

/**
 * Gives one name per matching render, such as "homeTab Entry", so the length of the result is the
 * count. `Cell` stands under several tabs, and the routes of a render decide for which of them it
 * counts.
 */
const rowsIn = ({ renders }: Work) =>
  Object.entries(ROWS).flatMap(([tab, rows]) =>
    renders
      .filter(({ component, routes }) => routes.includes(tab) && rows.includes(component))
      .map(({ component }) => `${tab} ${component}`),
  );

/** Over the limit it also names what was counted. */
const reportNames = (label: string, names: string[], atMost: number) => {
  reportCount(label, names.length, atMost);
  if (names.length > atMost) console.error(`  ${[...new Set(names)].join(', ')}`);
};

export const measure = () =>
  withApp(async (page, guide) => {
    // The newest notification then reads "3 hours ago". "29 minutes ago" would render its row again each minute.
    const now = Date.now();
    // The order matters: the reset dates the demo data 165 minutes back, and only then does the
    // clock move to the present.
    await guide.reset(new Date(now - 2.75 * 3_600_000));
    await guide.setClock(new Date(now));

    // The watching starts before the first load, since the check below needs the renders that
    // mount the rows.
    const workOf = await watchWork(page);
    // Several scripts run one after the other within one measurement, so their renders and writes
    // are added up.
    const run = (...scripts: string[]) =>
      workOf(async () => {
        for (const script of scripts) await page.evaluate(script);
      });

    await guide.signIn(page, as);
    const mounted = rowsIn(await workOf(() => page.goto('/').then(() => goToTab(page, 'Ulvara'))));
    for (const name of TAB_NAMES) mounted.push(...rowsIn(await workOf(() => goToTab(page, name))));
    // A renamed component would count no renders and pass every limit.
    for (const [tab, rows] of Object.entries(ROWS)) {
      // Each listed component must have rendered in its own tab. A `Cell` in the favourites does
      // not make up for one missing from the settings.
      const missing = rows.find((row) => !mounted.includes(`${tab} ${row}`));
      if (missing) throw new Error(`The ${tab} has rendered no ${missing}.`);
    }

    // The session that the journeys' helper stores has a field that the app's own record lacks.
    await run(call('reloadCurrentUser'));

    // These have to come before the actions further down. After a banner or a chosen filter,
    // `cleanCurrentMessage` and `resetFilters` would have something to undo and would rightly
    // render.
    const idle = await run(
      dispatch({ type: 'UNRELATED' }),
      call('cleanCurrentMessage'),
      call('closeMenuDrawer'),
      call('hideCheckOutPopup'),
      call('hideTournamentInformationDrawer'),
      call('resetFilters'),
      call('resetLoginRequest'),
      call('acceptMinimumAgeVerification'),
      call('changeLocale', 'fr'),
    );
    const componentsIn = ({ renders }: Work) => renders.map(({ component }) => component);
    reportNames('Nine actions that change nothing: components rendered', componentsIn(idle), 0);
    reportNames('writes', idle.writes, 0);

    const refresh = await run(call('fetchAppData'), call('reloadCurrentUser'), call('fetchTranslations'));
    // The word boundary lets "root" and "itemsStore-3" pass, but not a longer word such as
    // "rootCache". The other keys written are reported below as cached responses.
    const isState = (key: string) => /^(root|itemsStore)\b/.test(key);
    reportNames('A refresh that brings nothing new: components rendered', componentsIn(refresh), 0);
    reportNames('writes of the state', refresh.writes.filter(isState), 0);
    const renewed = refresh.writes.filter((key) => !isState(key));
    reportNames('cached responses whose date is renewed', renewed, 4);

    // Renders in the tab named by `own` are expected and left out. With `null` no tab is spared,
    // and a single row rendered in any of them goes over the limit of 0.
    const reportAction = async (label: string, own: Tab | null, ...scripts: string[]) => {
      const others = rowsIn(await run(...scripts)).filter((row) => !own || !row.startsWith(own));
      reportNames(label, others, 0);
    };
    const venueID = LIVELY_VENUE.id;
    const posts = await guide.callApi(`content_management/places/${venueID}/posts?with=poster`, { as });
    const { id: userID } = await guide.getSignedInUser(as);
    const { id: otherID } = await guide.getSignedInUser(demoAccounts.newcomer);
    // The next ID stands for a different place, because the venue itself is a favourite already
    // and adding it would change nothing.
    const otherPlace = { id: venueID + 1, isAnEvent: false, paramsForAnalytics: {} };
    const post = posts.find(({ poster }: { poster: { id: string } }) => poster.id !== userID);

    console.log('  Rows rendered in the tabs of other features:');
    // Sent outside the measurement, so that only fetching and showing it is counted.
    await sendNotification(guide, as, 'Du nouveau', { notification_type: 'news' });
    await reportAction('a notification arrives', 'notificationsTab', call('fetchNotifications'));
    await reportAction('a filter is set', 'homeTab', call('selectFilterTag', 1, 1));
    await reportAction('a search', 'homeTab', call('searchItems', 'yoga'));
    await reportAction('a setting is changed', 'preferencesTab', call('toggleCheckInAlertEnabled', false));
    await reportAction('a wall loads', null, call('fetchPostsForVenue', venueID, false));
    // Needs the wall loaded by the action before, which brings the post into the app.
    await reportAction('a post is liked', null, call('likePost', venueID, false, post.id));
    await reportAction(
      'tournaments load',
      null,
      call('fetchVenueTournaments', venueID),
      call('fetchVenueTournamentsSpecs', venueID),
    );
    await reportAction('chats load', null, call('fetchChatListPaginated'));
    await reportAction('a match is requested', null, call('sendMatchRequestTo', otherID));
    await reportAction('a profile loads behind the loader', null, call('fetchUserProfile', otherID));
    await reportAction('a banner shows', null, call('showSuccessMessage', 'Merci', 'C’est noté.'));
    await reportAction('a favourite is added', 'favoritesTab', call('markItemAsFavorite', otherPlace));
    await reportAction('followers load', null, call('fetchFollowersForItem', venueID, 'places'));

    // The venue is a favourite, was visited and has a post, so three rows show it.
    const rating = await run(call('rateItem', { id: venueID, isAnEvent: false }, 2));
    // The limit covers all tabs together: one render for each of the three rows. A second render
    // of one of them, or a row of another item, would exceed it.
    reportNames('A rating: rows rendered, of which 3 show the venue', rowsIn(rating), 3);
  });
