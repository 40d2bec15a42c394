/*
 * Puts the whole message in the alert's title, above one button.
 */
import { alert } from '@/platform/alert';

export const showBetAlert = (title: string) => alert(title, undefined, [{ text: 'Ok' }]);
