import type { ReactNode } from 'react';

export type DateTimeDialogProps = {
  title: string;
  mode: 'date' | 'time' | 'datetime';
  /** The picker opens on this date. */
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

/** Each platform implements this dialog with its own picker. It is open for as long as it is mounted. */
export declare const DateTimeDialog: (props: DateTimeDialogProps) => ReactNode;
