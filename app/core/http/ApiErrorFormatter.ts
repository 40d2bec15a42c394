import { i18n } from '@/localisation/i18n';

type ErrorEntry = string | { description?: string; code?: number | string };

/** This is the body of an error response. Any field may be missing. */
export type ApiError = {
  status?: number;
  /** The code is more specific than the status. */
  code?: number;
  description?: string;
  message?: string;
  /** The keys are the server's field names. Only the first entry of a list is used. */
  errors?: Record<string, ErrorEntry | ErrorEntry[]>;
};

/** Turns the server's validation errors into messages for a form. */
export class ApiErrorFormatter {
  constructor(
    private readonly apiError: ApiError,
    private readonly localizedFieldNames: Record<string, string>,
    private readonly currentLocale: string | null,
  ) {}

  /** Lists the first error of each field that has one. */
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

  /** The keys are the form's camelCase field names. */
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
