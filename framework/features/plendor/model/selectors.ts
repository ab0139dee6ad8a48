import type { RootState } from '@framework/core/registry';

export const selectPlendorInfo = ({ plendor }: RootState) => plendor.info;
