/**
 * Has no trailing slash; link builders add their own after it.
 */
export const SITE = 'https://www.halvenor.example';
