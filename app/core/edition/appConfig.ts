/** This file holds the configuration that sets this edition apart from the others. */
import type { MapStyleRule } from '@/platform/map/mapLayers';

import type { Coordinates } from '../distance/Coordinates';
import { settings } from '../settings';
import { AccountType } from './AccountType';

type Layout = 'original' | 'alternative' | 'filterbar';

const country: string = 'FR';
const lyon: Coordinates = { latitude: 45.764, longitude: 4.8357 };

/** These are in a record because TypeScript would narrow a constant and reject comparisons with other layouts. */
const layouts: Record<'loginScreen' | 'forms' | 'categoriesBar' | 'filtersButton', Layout> = {
  loginScreen: 'alternative',
  forms: 'alternative',
  categoriesBar: 'alternative',
  filtersButton: 'filterbar',
};

// Sign-up, login and account

export const isOriginalLoginScreenLayout = layouts.loginScreen === 'original';
export const showAcceptReceiveInfoSwitchInAccountCreationScreen: boolean = true;
export const showAcceptTermsNConditionsInAccountCreationScreen: boolean = false;
export const enableFacebookLogin: boolean = true;
export const allowAccountTypeSelectionInSignUp: boolean = true;
export const defaultAccountTypeInSignUp: AccountType = AccountType.PERSONAL;
export const showActivateAccountScreen: boolean = false;
export const userHasToConfirmMajorityOfAge: boolean = true;
export const legalAge: number = 18;
export const landingLogoHeight: number = 190;
export const showTitleinlanding: boolean = false;
export const isOriginalFormsLayout = layouts.forms === 'original';

// Home, map, categories, filters and favourites

export const isOriginalCategoriesBarLayout = layouts.categoriesBar === 'original';
export const isOriginalfiltersButtonLayout = layouts.filtersButton === 'original';
export const defaultHomeViewMode: 'LIST' | 'MAP' = 'LIST';
export const showItemDescriptionInCarousel: boolean = false;
export const defaultMapCenter = lyon;
export const androidMapStyles: MapStyleRule[] = [];
export const maxDistanceToShowInMapInMeters: number = 3000;
export const limitByDistance: boolean = true;
/** When true, items are fetched by category, area and page instead of all at once. */
export const remoteDataLoading: boolean = true;
export const includeItemFollowersCount: boolean = false;
export const showCityDistrictDropdownInFilters: boolean = true;
export const showCategoryDropdownInFilters: boolean = true;
export const filterCountryCode = country;
export const googlePlacesSuggestCountry = country;
export const restrictGooglePlacesSuggestByCountry: boolean = true;
export const useCategoryColorForSectionsInFavoritesScreen: boolean = false;

// Check-in

export const radiusToAllowCheckInInMeters: number = 50;
export const showCheckInPopUpOnOpenPlace: boolean = true;
export const checkOutOnClosePlace: boolean = false;

// Languages

export const supportedLanguages: readonly string[] = ['fr', 'en'];
export const defaultLanguage: string = 'fr';

// Professional items, payments and ride-hailing

export const enablePaymentsFeature: boolean = false;
export const enableVisaPaymentsFeature: boolean = false;
export const enableYangoFeature: boolean = false;
export const defaultCountryCode = country;

// Name, stores, tab bar and analytics
export const appName: string = 'Ulvara';

export const appIDiOS: number = 6800000001;
export const appIDAndroid: string = 'com.ulvara.app';
export const tabBarIconSize: number = 23;
export const tabBarBigIconSize: number = 52;
export const isProductionFirebaseEvent =
  settings.IS_PRODUCTION_FIREBASE_EVENT === undefined
    ? undefined
    : settings.IS_PRODUCTION_FIREBASE_EVENT === 'true';

// Every edition has these settings, but nothing reads them yet.

export const loginScreenLayout = layouts.loginScreen;
export const formsLayout = layouts.forms;
export const categoriesBarLayout = layouts.categoriesBar;
export const showShadowInCategoriesBar: boolean = true;
export const showBorderForSelectedCategoryInCategoriesBar: boolean = true;
export const categoriesInScreen: number = 4.5;
export const filtersButtonLayout = layouts.filtersButton;
export const isAlternativefiltersButtonLayout = layouts.filtersButton === 'alternative';
export const isFilterbarfiltersButtonLayout = layouts.filtersButton === 'filterbar';
export const setDefaultCityToNewUserFeature: boolean = false;
