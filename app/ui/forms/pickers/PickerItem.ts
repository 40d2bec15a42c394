/** One option of a list to choose from. */
export type PickerItem<Value = string | number> = { value: Value; label: string };
