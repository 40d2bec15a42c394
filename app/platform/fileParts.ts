/** A file of this device as a part of a form. */
export type FilePart = { uri: string; name: string; type: string };

/** Puts the file itself into the form. */
export type AppendFile = (form: FormData, field: string, part: FilePart) => void;

export declare const appendFile: AppendFile;
