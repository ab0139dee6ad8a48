const imageNames = [
  'PermissionsRequestBackground',
  'IlvoCardBackground',
  'IlvoCardHelloBackground',
  'IlvoCardVipBackground',
  'IlvoCardBackgroundRTL',
  'AndroidSplashScreen',
  'IlvoCardBackgroundInfo',
  'IlvoTierBackground',
  'FitSize',
  'FitSizeActive',
  'FitStyle',
  'Mastectomy',
  'Nursing',
  'Sport',
  'Wired',
  'Wireless',
] as const;

export type ImageName = (typeof imageNames)[number];

export const IMAGE_TYPES = Object.fromEntries(imageNames.map((name) => [name, name])) as {
  [Name in ImageName]: Name;
};
