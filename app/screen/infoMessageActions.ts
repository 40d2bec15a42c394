import { actionTypes } from '@/core/actionTypes/actionTypes';

/** `onClose` runs once the user has closed the banner. The banner shows the message, not the title. */
export const showErrorMessage = (title: string, message: string, onClose?: () => void) => ({
  type: actionTypes.SHOW_ERROR_INFO_MESSAGE,
  payload: { title, message, onClose },
});

export const showSuccessMessage = (title: string, message: string, onClose?: () => void) => ({
  type: actionTypes.SHOW_SUCCESS_INFO_MESSAGE,
  payload: { title, message, onClose },
});

export const cleanCurrentMessage = () => ({ type: actionTypes.CLEAN_CURRENT_INFO_MESSAGE });
