import { i18n } from '@/localisation/i18n';

type ErrorEntry = string | { description?: string; code?: number | string };

/** What the server sends with a bad answer. Any of it may be missing. */
export type ApiError = {
  status?: number;
  /** Refines the status. */
  code?: number;
  description?: string;
  message?: string;
  /** By the server's name of the field. Of a list only the first entry counts. */
  errors?: Record<string, ErrorEntry | ErrorEntry[]>;
};

/** Puts the server's errors about a form's fields into words. */
export class ApiErrorFormatter {
  constructor(
    private readonly apiError: ApiError,
    private readonly localizedFieldNames: Record<string, string>,
    private readonly currentLocale: string | null,
  ) {}

  /** The first error of each field that has one. */
  get errors(): [field: string, error: ErrorEntry][] {
    return Object.entries(this.apiError.errors ?? {}).flatMap(([field, entries]) => {
      const first = Array.isArray(entries) ? entries[0] : entries;
      return first ? [[field, first]] : [];
    });
  }

  get errorTitles() {
    return this.errors.map(([field]) => this._titleFromErrorFieldName(field));
  }

  get errorsDescription() {
    const titles = this.errorTitles;
    return i18n.t('check_fields_error_message', {
      count: titles.length,
      errors: this._joinedErrorTitles(titles),
      locale: this.currentLocale,
    });
  }

  /** By the form's name of the field. */
  get fieldErrors(): Record<string, string[]> {
    return Object.fromEntries(
      this.errors.map(([field, error]) => [this._localFieldName(field), this._errorDescription(error)]),
    );
  }

  private _localFieldName(name: string) {
    return name.replace(/_(\w)/g, (_, next: string) => next.toUpperCase());
  }

  private _titleFromErrorFieldName(name: string) {
    const label = this.localizedFieldNames[this._localFieldName(name)] ?? name.replace('_', ' ');
    return label.toLowerCase();
  }

  private _joinedErrorTitles(titles: string[]) {
    if (titles.length < 2) return titles.join();
    const and = i18n.t('general_text_and', { locale: this.currentLocale });
    return `${titles.slice(0, -1).join(', ')} ${and} ${titles.at(-1)}`;
  }

  private _errorDescription(error: ErrorEntry) {
    const description = typeof error === 'string' ? error : error.description;
    return description ? [description] : [];
  }
}
