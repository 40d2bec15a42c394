/**
 * Pairs the value that a picker reports with the text that stands for it on screen.
 */
export type PickerItem<Value = string | number> = { value: Value; label: string };
