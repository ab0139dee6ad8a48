/** A product for each case that the app treats differently. */
export const EXAMPLE = {
  /** Band and cup with holes, eight colours, two promotions; 36D is sold out and 32A low. */
  bra: 'HB101-RBY',
  /** 34B comes from two seasons, the older sold out. */
  twoSeasons: 'HB103-SND',
  /** XS to XL in three size systems, all in stock. */
  sized: 'HS301-NVY',
  /** XS is sold out, XL low, and three of L are left. */
  partlySoldOut: 'HS302-BLK',
  /** Both colours of the style. */
  soldOut: 'HB110-BRG',
  /** Reduced in every size but XL. */
  reduced: 'HS302-SKY',
  noSize: 'HX601-BLS',
  /** A simple product that comes with a free gift. */
  fragrance: 'HF501-OUD',
  simple: 'HF502-DMK',
  soldOutSimple: 'HF503-FIG',
  notReturnable: 'HK201-BLK',
  onePicture: 'HX603-EMR',
  freeGift: 'HX603-RSE',
  preview: 'HK206-EMR',
  /** Open to every tier. */
  preAccess: 'HS307-NVY',
  topTierPreAccess: 'HS308-BRG',
  /** New in, and without the fields that a product can do without. */
  unfilled: 'HB104-EMR',
  /** Not in the catalogue any more. */
  discontinued: 'HB099-BLK',
} as const;
