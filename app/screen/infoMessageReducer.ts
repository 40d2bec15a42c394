/*
 * Turns the banner actions into a single message, or null when there is none, tagged with the
 * outcome that the action's type implies.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';

import type { showErrorMessage } from './infoMessageActions';

export type InfoMessage = ReturnType<typeof showErrorMessage>['payload'] & { type: 'success' | 'error' };

/** Holds the top banner's message. A new message replaces the current one. */
export const infoMessage = (
  state: InfoMessage | null = null,
  { type, payload }: Action<Omit<InfoMessage, 'type'>>,
): InfoMessage | null => {
  if (type === actionTypes.CLEAN_CURRENT_INFO_MESSAGE) return null;
  // The clean action has no payload either, so it must be handled before this line, or the message
  // would stay.
  if (!payload) return state;
  if (type === actionTypes.SHOW_SUCCESS_INFO_MESSAGE) return { ...payload, type: 'success' };
  if (type === actionTypes.SHOW_ERROR_INFO_MESSAGE) return { ...payload, type: 'error' };
  return state;
};
