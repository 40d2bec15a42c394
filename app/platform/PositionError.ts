/** The codes match the browser's `GeolocationPositionError`. */
export const PositionErrorCode = { permissionDenied: 1, positionUnavailable: 2, timeout: 3 };

export class PositionError extends Error {
  constructor(
    /** This is one of `PositionErrorCode`. */
    readonly code: number,
    message: string,
  ) {
    super(message);
    this.name = 'PositionError';
  }
}
