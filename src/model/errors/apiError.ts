enum ApiErrorType {
  Default = 'Default',
}

/** The content of the error dialog. It is part of the state of a screen, and never thrown. */
export interface ApiError {
  type: ApiErrorType;
  /** The keys of the texts. */
  title: string;
  message: string;
  /** Read out instead of the message. */
  messageAccessibilityLabel?: string;
  code: string;
  /** The message of the original error, for developers. */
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

/** Converts anything that was thrown into the error that the traveller is shown. */
export function convertToApiError(failure: unknown): ApiError {
  if (failure instanceof TravellerFacingError) return createError(failure.texts);
  return getDefaultError(failure instanceof Error ? failure.message : String(failure));
}

/** An error with its own texts for the traveller. */
export class TravellerFacingError extends Error {
  override name = 'TravellerFacingError';

  constructor(readonly texts: Pick<ApiError, 'title' | 'message'>) {
    super(texts.title);
  }
}
