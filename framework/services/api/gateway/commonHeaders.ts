/*
 * Builds the headers shared by gateway requests from the given brand, the stored market and
 * language, the device and the current time.
 */
import { uuid } from '@framework/core/utils/uuid';
import { deviceInfo } from '@framework/platform/deviceInfo';
import { injectSecureUserStorageService } from '../../inject';
import type { HeaderTable } from '../http/NetworkEngine';

/** "YY-MM-DD hh:mm:ss:SSS" in UTC. The gateway takes a 12-hour clock without a marker. */
function formatTimestamp(time: Date) {
  const iso = time.toISOString();
  // Hour 0 leaves 0, which becomes 12, and hour 15 becomes "03". A time of 15:07:09.042 thus ends
  // up as "03:07:09:042".
  const hour = String(time.getUTCHours() % 12 || 12).padStart(2, '0');
  return `${iso.slice(2, 10)} ${hour}${iso.slice(13, 19)}:${iso.slice(20, 23)}`;
}

export function commonHeaders(brandName: string): HeaderTable {
  const { market, language } = injectSecureUserStorageService();
  // Read once, so that the timestamp and the correlation id name the same moment.
  const now = new Date();
  return {
    'Content-Type': 'application/json',
    'X-Tervalo-Brand': brandName,
    'X-Tervalo-Market': market ?? '',
    'X-Tervalo-Language': language ?? '',
    'X-Tervalo-Channel': 'Mobile',
    'X-Tervalo-AppVersion': `${deviceInfo.version}.${deviceInfo.buildNumber}`,
    'X-Tervalo-Device': deviceInfo.model,
    'X-Tervalo-Timestamp': formatTimestamp(now),
    'X-Tervalo-Correlation-ID': `${uuid()}-${now.getTime()}`,
  };
}
