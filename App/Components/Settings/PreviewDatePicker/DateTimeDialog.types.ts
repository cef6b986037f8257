/**
 * The contract that the dialog's variants share; the field's smaller set of props is picked from
 * it.
 */
export type DateTimeDialogProps = {
  date: Date;
  /** By default the device's own. */
  timeZone?: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
  testID?: string;
};

export type DateTimeFieldProps = Pick<DateTimeDialogProps, "date" | "timeZone"> & {
  onChange: (date: Date) => void;
};
