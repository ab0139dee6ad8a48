import { sendCrashlyticsJsonParseError } from './sendCrashlyticsJsonParseError';

export interface JWTPayload {
  /** In seconds since 1970. */
  exp?: number;
  sub?: string;
  language?: string;
}

function decodeBase64Url(text: string) {
  const bytes = atob(text.replaceAll('-', '+').replaceAll('_', '/'));
  return new TextDecoder().decode(Uint8Array.from(bytes, (char) => char.charCodeAt(0)));
}

/** Reads a token's claims without checking its signature. An unreadable token is reported. */
export function getJWTPayload(token?: string | null): JWTPayload | null {
  if (!token) return null;
  try {
    return JSON.parse(decodeBase64Url(token.split('.')[1] ?? ''));
  } catch (error) {
    sendCrashlyticsJsonParseError(error);
    return null;
  }
}
