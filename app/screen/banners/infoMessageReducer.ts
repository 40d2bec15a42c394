/*
 * Turns the actions that show or clean a message into one nullable state, adding a `type` that
 * tells success from error. Other actions return the same state.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action, PayloadOf } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';

/**
 * The error payload fits both kinds, since its `reasons` are optional and a success has none.
 */
export type InfoMessage = PayloadOf<'SHOW_ERROR_INFO_MESSAGE'> & { type: 'success' | 'error' };

/** Holds the top banner's message. A new message replaces the current one. */
export const infoMessage = clearedAtLogout(
  (state: InfoMessage | null = null, { type, payload }: Action): InfoMessage | null => {
    if (type === actionTypes.CLEAN_CURRENT_INFO_MESSAGE) return null;
    if (type === actionTypes.SHOW_SUCCESS_INFO_MESSAGE) return { ...payload, type: 'success' };
    if (type === actionTypes.SHOW_ERROR_INFO_MESSAGE) return { ...payload, type: 'error' };
    return state;
  },
);
