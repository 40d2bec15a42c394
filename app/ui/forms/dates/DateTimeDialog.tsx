import type { ReactNode } from 'react';

export type DateTimeDialogProps = {
  title: string;
  mode: 'date' | 'time' | 'datetime';
  /** Where the choice starts. */
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

/** Asks for a date, a time or both in the way of the device. Mounted, it is open. */
export declare const DateTimeDialog: (props: DateTimeDialogProps) => ReactNode;
