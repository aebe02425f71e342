enum ApiErrorType {
  Default = 'Default',
}

/** What the error dialog shows. It is held as a screen's state, never thrown. */
export interface ApiError {
  type: ApiErrorType;
  /** The keys of the texts. */
  title: string;
  message: string;
  /** Spoken in place of the message. */
  messageAccessibilityLabel?: string;
  code: string;
  /** For us, not for the passenger: the message of the failure behind it. */
  detail?: string;
}

const CUSTOM_ERROR = 'CUSTOM_ERROR';

export function getDefaultError(detail?: string): ApiError {
  return {
    type: ApiErrorType.Default,
    title: 'error.defaultTitle',
    message: 'error.defaultMessage',
    code: CUSTOM_ERROR,
    detail,
  };
}

export function createError(
  texts: Pick<ApiError, 'title' | 'message' | 'messageAccessibilityLabel'>,
): ApiError {
  return { type: ApiErrorType.Default, code: CUSTOM_ERROR, ...texts };
}

/** What to tell the traveller of whatever was thrown. */
export function convertToApiError(failure: unknown): ApiError {
  if (failure instanceof TravellerFacingError) return createError(failure.texts);
  return getDefaultError(failure instanceof Error ? failure.message : String(failure));
}

/** A failure that has words of its own for the traveller. */
export class TravellerFacingError extends Error {
  override name = 'TravellerFacingError';

  constructor(readonly texts: Pick<ApiError, 'title' | 'message'>) {
    super(texts.title);
  }
}
