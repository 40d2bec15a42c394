import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { type CatalogueState, getItem } from '@/catalogue/itemsStore/itemsSelectors';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { awaitAsUser } from '@/core/store/awaitAsUser';
import { useSelector } from '@/core/store/useSelector';
import { useStore } from '@/core/store/useStore';
import { useTranslation } from '@/localisation/useTranslation';
import { geolocation } from '@/platform/geolocation';
import { useActionCreators } from '@/screen/useActionCreators';

import type { VenueTournamentKey } from '../../ByVenueTournament';
import { getBetsForVenueTournaments, type PronosticsState } from '../../tournaments/tournamentsSelectors';
import type { BetDraftsState } from '../betDrafts';
import { type BetPayload, isSameBet } from '../betRecord';
import { betKey } from '../betsReducers';
import { showBetAlert } from '../showBetAlert';
import { userIsNearVenueForPronostics } from '../userIsNearVenueForPronostics';
import { PronosticBox, type PronosticBoxProps } from './PronosticBox';

const getUserCurrentPosition = () =>
  geolocation.getCurrentPosition({ enableHighAccuracy: false }).then(
    ({ coords }) => coords,
    () => undefined,
  );

type Props = VenueTournamentKey & Pick<PronosticBoxProps, 'game' | 'betStatus' | 'onRetry'>;

/** Sends the bet of one box, once the user's position has shown that they are near the venue. */
export const PronosticableGameContainer = ({ venueID, tournamentID, game, ...unknownBet }: Props) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const store = useStore<CatalogueState & PronosticsState>();
  const { addBetToGame, updateBetForGame, keepBetDraft, fetchItem, showFailure } = useActionCreators();
  const [sending, setSending] = useState(false);
  const key = betKey({ venueID, tournamentID }, game.id);
  const draft = useSelector((state: BetDraftsState) => state.pronosticsBetDrafts.get(key));
  const storedBet = game.currentUserBet?.payload;
  // The tournament may be read again while the bet is being sent, and then has it already.
  const edits = draft && (draft.isSending || isSameBet(draft.madeOn, storedBet)) ? draft.edits : undefined;

  /** A tournament that was opened from a profile may be the first that the app sees of its venue. */
  const loadVenue = async () => {
    const storedVenue = () => getItem(store.getState(), { itemID: venueID });
    for (const isAnEvent of [false, true]) {
      if (!storedVenue()) await fetchItem({ isAnEvent, id: venueID });
    }
    return storedVenue();
  };

  /** Whoever has left the tournament must learn of it, so the message doesn't go when the network returns. */
  const reportFailure = (failure?: unknown) => {
    const textKey = game.canBeBet ? 'pronostics_bet_failed_message' : 'pronostics_bet_closed_message';
    showFailure(failure, textKey, textKey);
  };

  /** The search for the position takes long enough to open another screen, which the reason would seem to be about. */
  const refuse = (reason: string) => (navigation.isFocused() ? showBetAlert(reason) : reportFailure());

  const placeBet = async (payload: BetPayload) => {
    const needed = await store.dispatch(awaitAsUser(Promise.all([loadVenue(), getUserCurrentPosition()])));
    if (needed.stale || needed.error) return;
    const [item, userLocation] = needed.payload;
    if (!item) return reportFailure();
    if (!userLocation) return refuse(t('home_no_position_message'));
    if (!userIsNearVenueForPronostics({ item }, { userLocation })) {
      return refuse(t('pronostics_user_is_not_near_venue_message', { item_name: item.name }));
    }

    // The user's bets may have arrived while the position was awaited.
    const hasBet = getBetsForVenueTournaments(store.getState(), { venueID })?.get(tournamentID)?.has(game.id);
    const send = hasBet ? updateBetForGame : addBetToGame;
    const result = await send(venueID, tournamentID, game.id, payload, edits);
    if (result.error && !result.stale) reportFailure(result.payload);
  };

  const validate = useSingleFlight(async (payload: BetPayload) => {
    setSending(true);
    await placeBet(payload).finally(() => setSending(false));
  });

  return (
    <PronosticBox
      {...unknownBet}
      game={game}
      edits={edits}
      onEdit={(changed) => keepBetDraft(key, { edits: changed, madeOn: storedBet })}
      sending={sending || !!draft?.isSending}
      onValidate={validate}
    />
  );
};
