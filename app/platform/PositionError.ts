/** The numbers that browsers give to the reasons. */
export const PositionErrorCode = { permissionDenied: 1, positionUnavailable: 2, timeout: 3 };

export class PositionError extends Error {
  constructor(
    /** One of `PositionErrorCode`. */
    readonly code: number,
    message: string,
  ) {
    super(message);
    this.name = 'PositionError';
  }
}
