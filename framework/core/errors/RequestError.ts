/**
 * Gives failures a common shape, the checks that sort them, and presets for known cases. The
 * presets return plain fields, not errors, so they have to go through `new RequestError(...)`
 * before they are thrown: the checks test with `instanceof`, and a bare preset would match no code
 * or status and count as a lost answer.
 */
export interface RequestErrorFields {
  message: string;
  /** As the back end gave it, or the device's clock; 0 when unknown. */
  timestamp: number | string;
  /** An HTTP status, or 0 (unknown), -1 (no connection, device failure), -2 (permission, picker). */
  status: number;
  error_code: string;
  path: string;
  requestId: string;
  error: string;
  parameters?: unknown;
}

/** The one error type of failed requests, device facilities and flows that a screen explains. */
export class RequestError extends Error implements Readonly<RequestErrorFields> {
  override readonly name = 'RequestError';
  readonly timestamp: number | string;
  readonly status: number;
  readonly error_code: string;
  readonly path: string;
  readonly requestId: string;
  readonly error: string;
  readonly parameters?: unknown;

  /**
   * Omitted fields get neutral values, so `new RequestError()` has status 0 and `isLostAnswer`
   * holds for it. `??` keeps a given 0 or empty text.
   */
  constructor(fields: Partial<RequestErrorFields> = {}) {
    super(fields.message ?? '');
    this.timestamp = fields.timestamp ?? 0;
    this.status = fields.status ?? 0;
    this.error_code = fields.error_code ?? '';
    this.path = fields.path ?? '';
    this.requestId = fields.requestId ?? '';
    this.error = fields.error ?? '';
    this.parameters = fields.parameters;
  }
}

/**
 * True when the code equals one of `codes`; with none given it is false. Inside a passing branch
 * the compiler knows the error's fields.
 */
export const hasErrorCode = (error: unknown, ...codes: string[]): error is RequestError =>
  error instanceof RequestError && codes.includes(error.error_code);

export const hasStatus = (error: unknown, ...statuses: number[]): error is RequestError =>
  error instanceof RequestError && statuses.includes(error.status);

/** The back end has answered, and has not carried out the request. */
export const isRefusal = (error: unknown) =>
  error instanceof RequestError && error.status >= 400 && error.status < 500;

/**
 * 502 and 504 come from a gateway that got no proper answer from the server behind it. Other
 * statuses outside 400 to 499, such as 500 or -2, are neither a lost answer nor a refusal.
 */
const NO_ANSWER_STATUSES = new Set([-1, 0, 502, 504]);

/** The back end has not answered, so the request may have been carried out all the same. */
export const isLostAnswer = (error: unknown) =>
  !(error instanceof RequestError) || NO_ANSWER_STATUSES.has(error.status);

/**
 * Fixes the status and code first and takes the message later.
 * `createInvoiceNotFoundError('Gone')` gives status 404, with `Gone` as both `message` and
 * `error`.
 */
const preset =
  (status: number, error_code: string) =>
  (message = ''): RequestErrorFields => ({
    status,
    error_code,
    message,
    error: message,
    path: '',
    requestId: '',
    timestamp: 0,
  });

/**
 * The returned function takes the path first and the message second, unlike those of `preset`.
 * `path` and `timestamp` have to follow the spread, or the empty path and the 0 from `preset`
 * would win.
 */
const devicePreset =
  (errorCode: string) =>
  (path = '', message = ''): RequestErrorFields => ({
    ...preset(-2, errorCode)(message),
    path,
    timestamp: Date.now(),
  });

/**
 * The timestamp is read on each call, so create the preset when the failure happens and don't keep
 * it for reuse.
 */
export const createInternetConnectionErrorPreset = (message: string): RequestErrorFields => ({
  ...preset(-1, 'ERROR_NETWORK_ERROR')(message),
  timestamp: Date.now(),
});

export const createPermissionErrorPreset = devicePreset('ERROR_LOCATION_PERMISSION_DENIED');
export const createImagePickerErrorPreset = devicePreset('ERROR_IMAGE_PICKER');
export const createImagePickerCanceledErrorPreset = devicePreset('ERROR_IMAGE_PICKER_CANCELED');
export const createImagePickerErrorSizeLimitPreset = devicePreset('ERROR_IMAGE_PICKER_SIZE_LIMIT');

export const createUnexpectedAnswerError = preset(0, 'ERROR_UNEXPECTED_ANSWER');
export const createUndoRemoveError = preset(0, 'UNDO_REMOVE_ERROR');
export const createAppleLoginDataMissedError = preset(-1, 'APPLE_LOGIN_DATA_MISSED_ERROR');
export const createLinkedEGiftNotFoundError = preset(0, 'LINKED_EGIFT_NOT_FOUND_ERROR');
export const createCheckoutOtpNotSentError = preset(0, 'CHECKOUT_OTP_NOT_SENT');
export const createCheckoutOtpInvalidError = preset(-1, 'CHECKOUT_OTP_INVALID');
export const createOpenFileError = preset(0, 'OPEN_FILE_ERROR');
export const createDownloadOrWriteFileError = preset(-1, 'DOWNLOAD_OR_WRITE_FILE_ERROR');
export const createInvoiceNotFoundError = preset(404, 'INVOICE_NOT_FOUND_ERROR');
/**
 * With status 400, an error made from this passes `isRefusal`, as does one from the 404 preset
 * above.
 */
export const createCartLockedError = preset(400, 'ERROR_CART_IS_LOCKED');

/**
 * The second call fills in the preset at once, so the result is the fields with an empty message,
 * not a function.
 */
export const createBiometricLoginError = (errorCode: string) => preset(-1, errorCode)();
export const checkoutTokenizationError = (errorCode: string) => preset(400, errorCode)();
