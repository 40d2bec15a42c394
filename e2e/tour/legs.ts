import type { TextKey } from '@/localisation/Translate';
import type { RouteName } from '@/screen/routes';

import { demoAccounts } from '../../server/demo/accounts';
import type { Leg, Name, Step, Stop, Target } from './Stop';

const button = (name: Name): Target => ({ role: 'button', name });
const checkbox = (name?: Name): Target => ({ role: 'checkbox', name });
const dialog = (name?: Name): Target => ({ role: 'dialog', name });
const heading = (name: Name): Target => ({ role: 'heading', name });
const tab = (name: Name): Target => ({ role: 'tab', name });
const text = (name: Name): Target => ({ role: 'text', name });
const textbox = (name: Name): Target => ({ role: 'textbox', name });
const selectedTab = (name: Name): Target => ({ role: 'tab', name, selected: true });
const fill = (name: Name, value: string): Step => ({ fill: textbox(name), text: value });

const LEAVE = button({ either: ['accessibility_back', 'accessibility_close'] });
const YES = button('general_text_yes');
const NEXT = button('new_item_next_button_text');
const ESCAPE: Step = { key: 'Escape' };
const MAP: Target = { role: 'region', name: 'accessibility_map' };
const ABOUT = tab('detailed_view_tab_about_us');
export const HOME = selectedTab('home_title');

const VENUE = /^Chez Marthe et Gustin/;

type More = Partial<Stop>;

/** A screen that a button opens and its header leaves. Its title is the button's name, unless `more` says otherwise. */
const screen = (route: RouteName, opener: Name, more?: More): Stop => ({
  name: route,
  route,
  open: [button(opener)],
  shows: heading(opener),
  close: [LEAVE],
  ...more,
});

/** Returns what makes the further pages of a tab bar that starts on `first`. */
const pagesBeside =
  (first: TextKey) =>
  (name: string, label: TextKey, more?: More): Stop => ({
    name,
    open: [tab(label)],
    shows: selectedTab(label),
    close: [tab(first)],
    ...more,
  });

const mainTab = (route: RouteName, label: TextKey, more?: More) =>
  pagesBeside('home_title')(route, label, { route, ...more });
const itemTab = pagesBeside('detailed_view_tab_about_us');
const profileTab = pagesBeside('user_profile_photos_tab');
const tournamentTab = pagesBeside('pronostics_tournament_screen_pronostics_tab_label');
const myItemsTab = pagesBeside('my_items_published');

/** A drawer or a dialog. */
const overlay = (name: string, opener: Target, more?: More): Stop => ({
  name,
  open: [opener],
  shows: dialog(),
  close: [ESCAPE],
  ...more,
});

/** Each step of a wizard is a further stop of the one before it. */
const wizardSteps = (wizard: string, ...steps: [name: string, title: TextKey, more?: More][]): Stop[] =>
  steps.reduceRight<Stop[]>(
    (following, [name, title, more]) => [
      {
        name: `${wizard}-${name}`,
        open: [NEXT],
        shows: text(title),
        close: [button('new_item_previous_button_text')],
        stops: following,
        ...more,
      },
    ],
    [],
  );

/** A first launch starts on the age question, and these stops lead from there to the home tab. */
export const firstLaunch: Stop = {
  name: 'ageQuestion',
  open: [],
  shows: dialog(/\b18\b/),
  close: [YES, button('landing_text_skip')],
  isGate: true,
  stops: [
    screen('ageConfirmationNotice', 'general_text_no', {
      shows: button('age_confirmation_notice_proceed'),
      close: [button('age_confirmation_notice_proceed')],
    }),
  ],
};

const browsing: Leg = {
  name: 'browsing',
  stops: [
    { name: 'home', route: 'home', open: [], shows: HOME, close: [] },
    {
      name: 'home-category',
      open: [button(/^Restaurants$/)],
      shows: button('accessibility_all_categories'),
      close: [button('accessibility_all_categories')],
    },
    {
      name: 'home-grid',
      open: [button(/^Restaurants$/), button(/^Bouchons$/), tab('list_mode_label_seeall')],
      shows: selectedTab('list_mode_label_seeall'),
      close: [tab('list_mode_label_suggestions'), button('accessibility_all_categories')],
    },
    {
      name: 'home-map',
      open: [button('map_mode_label')],
      shows: button('list_mode_label'),
      close: [button('list_mode_label')],
    },
    screen('searchModal', 'search_title', { shows: { role: 'searchbox' } }),
    screen('filters', 'filters_title', {
      stops: [overlay('filters-picker', button('filters_category_field_label'))],
    }),
    mainTab('favorites', 'favorites_title', { name: 'favorites-guest' }),
    mainTab('notifications', 'notifications_title', { name: 'notifications-guest' }),
    mainTab('currentUserProfile', 'current_user_profile_title', { name: 'currentUserProfile-guest' }),
  ],
};

const signingIn: Leg = {
  name: 'signingIn',
  stops: [
    mainTab('preferences', 'preferences_title', {
      name: 'preferences-guest',
      stops: [overlay('loginPrompt', button('preferences_menu_my_account_text'))],
    }),
    {
      name: 'landing',
      route: 'landing',
      open: [tab('preferences_title'), button('preferences_login_button_label')],
      shows: button('landing_text_skip'),
      close: [button('landing_text_skip')],
      stops: [
        screen('login', 'landing_login_button_label', {
          shows: heading('login_title'),
          stops: [
            screen('resetPassword', 'login_forgot_password_button_label', {
              shows: heading('reset_password_title'),
            }),
          ],
        }),
        screen('chooseAnAccount', 'landing_create_account_button_label', {
          shows: heading('choose_an_account_title'),
          prepare: [{ role: 'radio', name: 'choose_an_account_text_personal_account' }],
          stops: [
            screen('createAnAccount', 'choose_an_account_continue_button_label', {
              shows: textbox('create_an_account_first_name_field_label'),
            }),
          ],
        }),
        {
          name: 'setNewPassword',
          route: 'setNewPassword',
          open: [{ link: `/resetpassword?pt=unused&em=${btoa(demoAccounts.newcomer)}` }],
          shows: heading('set_new_password_title'),
          close: [LEAVE],
        },
      ],
    },
  ],
};

const wall = itemTab('item-wall', 'detailed_view_tab_fan_wall', {
  stops: [
    screen('fanWallNewPost', 'fan_wall_write_post_header_label', {
      shows: heading('fan_wall_create_new_post_screen_title'),
    }),
    screen('fanWallPost', VENUE, {
      // The card's content lies over this button.
      open: [{ key: 'Enter', on: button('fan_wall_accessibility_open_post') }],
    }),
    overlay('postMenu', button('fan_wall_accessibility_options')),
    overlay('reportDrawer', button('fan_wall_accessibility_options'), {
      open: [button('fan_wall_accessibility_options'), button('fan_wall_report_post_label')],
      shows: dialog('fan_wall_report_post_title'),
    }),
  ],
});

const tournament = screen('pronosticsTournament', /Trophée des Gones|Gones Trophy/, {
  shows: tab('pronostics_tournament_screen_ranking_tab_label'),
  stops: [
    overlay('tournament-information', button('general_text_more_info')),
    tournamentTab('tournament-results', 'pronostics_tournament_screen_results_tab_label'),
    tournamentTab('tournament-ranking', 'pronostics_tournament_screen_ranking_tab_label'),
    tournamentTab('tournament-prizes', 'pronostics_tournament_screen_prizes_tab_label'),
  ],
});

const items: Leg = {
  name: 'items',
  as: demoAccounts.main,
  stops: [
    mainTab('favorites', 'favorites_title', {
      stops: [
        screen('itemFullInformation', VENUE, {
          name: 'item',
          shows: ABOUT,
          stops: [
            screen('fullScreenGalleryView', 'accessibility_photo', { shows: heading(VENUE) }),
            screen('itemDirections', 'itinerary_button_itinerary_text', {
              shows: button('place_directions_open_in_app_button_title'),
            }),
            screen('itemFollowers', /^\d+ (fans|followers)$/, { shows: heading('followers_modal_title') }),
            itemTab('item-rating', 'detailed_view_tab_rating'),
            itemTab('item-wallTerms', 'detailed_view_tab_fan_wall', {
              isGate: true,
              close: [checkbox(), button('age_confirmation_notice_proceed'), ABOUT],
            }),
            wall,
            itemTab('item-pronosticsTerms', 'detailed_view_tab_pronostics', {
              isGate: true,
              stops: [overlay('pronosticsTermsDrawer', text('pronostics_text_terms_conditions'))],
              close: [checkbox(), button('pronostics_terms_conditions_accept_button_label'), ABOUT],
            }),
            itemTab('item-pronostics', 'detailed_view_tab_pronostics', { stops: [tournament] }),
          ],
        }),
        screen('itemFullInformation', /^Nour (et les|and the) Machines/, {
          name: 'event',
          shows: ABOUT,
          stops: [
            itemTab('event-place', 'detailed_view_tab_place', {
              stops: [
                screen('itemFullInformation', 'event_place_box_visit_button_label', {
                  name: 'event-venue',
                  shows: tab('detailed_view_tab_events'),
                  stops: [itemTab('item-events', 'detailed_view_tab_events')],
                }),
              ],
            }),
          ],
        }),
      ],
    }),
  ],
};

const matchList = (route: RouteName, opener: TextKey, title: TextKey) =>
  screen(route, opener, { shows: heading(title) });

const otherProfile = screen('userProfile', /^Idris Montel$/, {
  shows: heading('user_profile_title'),
  stops: [
    profileTab('userProfile-visits', 'user_profile_visits_tab'),
    profileTab('userProfile-wall', 'user_profile_fan_wall_tab'),
    profileTab('userProfile-pairvo', 'user_profile_pairvo_tab'),
    profileTab('userProfile-pronostics', 'user_profile_pronostics_tab'),
  ],
});

const people: Leg = {
  name: 'people',
  as: demoAccounts.main,
  stops: [
    mainTab('notifications', 'notifications_title', {
      stops: [
        screen('myChats', 'pairvo.chat.header_title', {
          stops: [
            screen('chatConversation', /Idris Montel/, {
              shows: button(/^Idris Montel$/),
              stops: [overlay('chatMenu', button('pairvo.chat.more')), otherProfile],
            }),
          ],
        }),
      ],
    }),
    mainTab('currentUserProfile', 'current_user_profile_title', {
      stops: [
        profileTab('myProfile-visits', 'user_profile_visits_tab'),
        profileTab('myProfile-wall', 'user_profile_fan_wall_tab', {
          stops: [
            screen('fanWallEditPost', 'fan_wall_edit_post_label', {
              open: [button('fan_wall_accessibility_options'), button('fan_wall_edit_post_label')],
              shows: heading('fan_wall_edit_post_screen_title'),
            }),
          ],
        }),
        profileTab('myProfile-pairvo', 'user_profile_pairvo_tab', {
          stops: [
            matchList('myMatches', 'pairvo.tabs.owner_entries.my_matches', 'pairvo.my_matches.header_title'),
            matchList(
              'matchRequests',
              'pairvo.tabs.owner_entries.match_requests',
              'pairvo.match_requests.header_title',
            ),
            matchList(
              'pendingRequests',
              'pairvo.tabs.owner_entries.pending_requests',
              'pairvo.pending_requests.header_title',
            ),
            matchList(
              'blockedUsers',
              'pairvo.tabs.owner_entries.blocked_requests',
              'pairvo.blocked_requests.header_title',
            ),
          ],
        }),
        profileTab('myProfile-pronostics', 'user_profile_pronostics_tab'),
      ],
    }),
  ],
};

const settings: Leg = {
  name: 'settings',
  as: demoAccounts.main,
  stops: [
    mainTab('preferences', 'preferences_title', {
      stops: [
        screen('myAccount', 'preferences_menu_my_account_text', {
          stops: [
            screen('editAccount', 'my_account_menu_edit_account_text', {
              shows: heading('edit_account_title'),
              stops: [overlay('editAccount-photoMenu', button('edit_account_edit_photo_text'))],
            }),
            screen('changePassword', 'my_account_menu_change_password_text', {
              shows: heading('change_password_title'),
            }),
            overlay('deleteAccountQuestion', button('account_text_delete_account')),
          ],
        }),
        screen('notificationSettings', 'preferences_menu_notifications_settings_text'),
        screen('language', 'preferences_menu_language_settings_text', {
          shows: heading('choose_language_title'),
        }),
        screen('privacySettings', 'preferences_menu_privacy_settings_text', {
          stops: [
            screen('accountPrivacy', 'privacy_settings_menu_account_privacy_text'),
            screen('contentPrivacy', 'privacy_settings_menu_content_privacy_text'),
            screen('locationPrivacy', 'privacy_settings_menu_location_privacy_text'),
            screen('privacySelection', 'privacy_settings_menu_bettings_privacy_text'),
          ],
        }),
        screen('currentUserProfile', 'preferences_menu_fanwall_updates_text', {
          name: 'wallUpdates',
          shows: selectedTab('user_profile_fan_wall_tab'),
        }),
        screen('web-browser', 'preferences_menu_about_text'),
        screen('termsAndConditions', 'preferences_menu_terms_and_conditions_text'),
      ],
    }),
  ],
};

const ownPlace = screen('itemDetail', VENUE, {
  stops: [
    screen('editBasicInformation', 'item_detail_menu_basic_information_text', {
      stops: [screen('editPhotos', 'edit_photos_text', { shows: heading('photos_title') })],
    }),
    screen('editAddress', 'item_detail_menu_address_text'),
    screen('additionalInformation', 'item_detail_menu_additional_information_text', {
      stops: [
        screen('sectionInformation', /^(Horaires|Opening hours)/i, { name: 'section-hours' }),
        screen('sectionInformation', /^(À table|At the table)/i, { name: 'section-attributes' }),
      ],
    }),
    screen('editTags', 'item_detail_menu_tags_text'),
    screen('placeEvents', 'item_detail_menu_events_text'),
    screen('notifications', 'item_detail_menu_notifications_text', {
      name: 'sentNotifications',
      stops: [
        screen('notificationDetail', /^Mâchon samedi/, { shows: text('sent_on_text') }),
        screen('newNotification', 'my_places_text_new', {
          shows: heading('new_notification_text'),
          stops: [
            screen('selectUsers', 'notification_visibility_title', { shows: heading('select_users_title') }),
          ],
        }),
      ],
    }),
    overlay('concealQuestion', button('item_detail_conceal_button_text')),
  ],
});

const DESCRIPTION = fill('new_item_description_label', 'Un comptoir, six tabourets et une ardoise.');

const newPlace = screen('newPlace', 'new_item_title', {
  open: [button('new_item_title'), fill('new_item_name_of_place_label', 'Le Zinc de Minuit'), DESCRIPTION],
  shows: text('new_item_first_step_title'),
  close: [LEAVE, YES],
  stops: wizardSteps(
    'newPlace',
    [
      'category',
      'new_item_category_selection_title',
      { prepare: [button(/^Restaurants/), checkbox(/^Bistrot?s$/)] },
    ],
    ['address', 'new_item_address_information_description', { prepare: [MAP] }],
    ['photos', 'new_item_add_photos_title'],
    ['sections', 'new_item_add_additional_information_description'],
    ['tags', 'new_item_choose_tags'],
  ),
});

const newEvent = screen('newEvent', 'new_event_title', {
  open: [button('new_event_title'), fill('new_item_name_of_event_label', 'Bal des canuts'), DESCRIPTION],
  shows: text('new_event_first_step_title'),
  close: [LEAVE, YES],
  prepare: [checkbox(/^Concerts$/)],
  // The steps after the dates are those of a place.
  stops: wizardSteps('newEvent', ['dates', 'new_item_date_selection_title']),
});

const ownItems: Leg = {
  name: 'ownItems',
  as: demoAccounts.professional,
  stops: [
    mainTab('preferences', 'preferences_title', {
      name: 'preferences-professional',
      stops: [
        screen('myPlaces', 'preferences_menu_my_places', {
          stops: [myItemsTab('myPlaces-drafts', 'my_items_draft'), ownPlace, newPlace],
        }),
        screen('myEvents', 'preferences_menu_my_events', {
          stops: [
            screen('itemDetail', /(Mis à jour|Updated)/i, {
              name: 'eventDetail',
              shows: button('item_detail_menu_events_date_text'),
              stops: [screen('editEventDates', 'item_detail_menu_events_date_text')],
            }),
            newEvent,
          ],
        }),
      ],
    }),
  ],
};

/** Every screen of the app, with the way there and back. No stop changes the demo data, except for read marks. */
export const legs = [browsing, signingIn, items, people, settings, ownItems];

/** No press of a user leads to these routes. */
export const routesOffTheTour = {
  splash: 'Every launch passes through it.',
  activateAccount: 'Only editions with `showActivateAccountScreen` open it.',
  multipleEvents: 'It can be opened by name, but no control does so.',
} satisfies Partial<Record<RouteName, string>>;
