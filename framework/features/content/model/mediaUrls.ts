import type { SdkBanner } from './blocks';

/** An address that does not decode is used as it came. */
export function decodeAddress(address: string): string {
  try {
    return decodeURI(address);
  } catch {
    return address;
  }
}

export const getBannerVideoUrl = ({ params }: SdkBanner) =>
  decodeAddress(params?.html?.['Video URL']?.value.replace('%3A//', '://') ?? '');
