/**
 * Holds the header names and content types that calls to the back ends share. HTTP ignores the
 * case of header names but not the difference between a hyphen and an underscore, so the mixed
 * spellings must stay as they are.
 */
export const ACCESS_TOKEN_HEADER = 'access_token';
export const AUTHORIZATION_HEADER = 'Authorization';
export const REQUEST_ID_HEADER = 'X-Request-ID';
export const TRACE_ID_HEADER = 'X-Trace-ID';
export const DEVICE_ID_HEADER = 'X-Device-ID';
export const CONTENT_TYPE_HEADER = 'Content-Type';
export const VERSION_HEADER = 'X_Qrt_Oattr_Ver';
export const CODEPUSH_HEADER = 'X_Qrt_Oattr_Code';
export const PLATFORM_HEADER = 'X_Qrt_Oattr_Type';
export const INSTALLER_HEADER = 'X-Installed-Store';
export const QRT_API_HEADER = 'X-QRT-Api';
export const PRODUCT_BASE_IMAGE_RENDERING = 'X-Base-Image-Rendering';
export const USER_SEGMENT_VOUCHER = 'X-User-Segment';
/** The shop whose group of servers answers the call. */
export const NODE_SELECTION_HEADER = 'X-QRT-Node';

/**
 * Values for CONTENT_TYPE_HEADER; the literal types let the compiler catch a misspelt one.
 */
export const ContentTypeHeader = {
  urlEncoded: 'application/x-www-form-urlencoded',
  json: 'application/json',
} as const;
