/*
 * Assembles the whole pronostics feature from its parts: tournaments, standings, bets, bet drafts
 * and drawers.
 */
import { featureState } from '@/core/store/featureState';
import { wholeSlice } from '@/core/store/persistence/wholeSlice';

import { betDraftReducers, keepBetDraft } from './bets/betDrafts';
import * as betsActions from './bets/betsActions';
import { betsReducers } from './bets/betsReducers';
import * as drawerActions from './drawers/drawerActions';
import { drawerReducers } from './drawers/drawerReducers';
import * as standingsActions from './standings/standingsActions';
import { standingsReducers } from './standings/standingsReducers';
import * as tournamentsActions from './tournaments/tournamentsActions';
import { tournamentsReducers } from './tournaments/tournamentsReducers';

/**
 * The reducers are spread into one flat object, so the slice names must differ between the parts:
 * of two equal names, the later one would silently win. The same holds for the actions. The key
 * under `persisted` has to match a slice name.
 */
export const pronostics = featureState({
  actions: {
    ...tournamentsActions,
    ...standingsActions,
    ...betsActions,
    keepBetDraft,
    ...drawerActions,
  },
  reducers: {
    ...tournamentsReducers,
    ...standingsReducers,
    ...betsReducers,
    ...betDraftReducers,
    ...drawerReducers,
  },
  persisted: { pronosticsTermsAndConditionsAccepted: wholeSlice },
});
