import type { DateTimeDialogProps } from './DateTimeDialog';

type Mode = DateTimeDialogProps['mode'];

const PARTS = { date: [0, 10], time: [11, 16], datetime: [0, 16] } as const;

/** The result is in local time and in the format of an HTML date input. Such strings also sort chronologically. */
export const toInputValue = (date: Date, mode: Mode) => {
  const local = new Date(date.getTime() - date.getTimezoneOffset() * 60_000);
  return local.toISOString().slice(...PARTS[mode]);
};

/** A bare time falls on `day`, and a bare date means local midnight. */
export const fromInputValue = (text: string, mode: Mode, day: Date) => {
  if (mode === 'date') return new Date(`${text}T00:00`);
  return new Date(mode === 'time' ? `${toInputValue(day, 'date')}T${text}` : text);
};
