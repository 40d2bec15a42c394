/** This describes a local file for a multipart upload. */
export type FilePart = { uri: string; name: string; type: string };

/** Appends the file's content to the form. */
export type AppendFile = (form: FormData, field: string, part: FilePart) => void;

export declare const appendFile: AppendFile;
