export interface MyFitSizeRecord {
  /** As chosen, or as measured in `unit`. */
  band_size_value: string;
  /** Band and cup together, such as "34B". */
  bra_size: string;
  cup_size?: string;
  bust_size_value?: string;
  unit?: string;
}

export interface PreferredColor {
  color: string;
  swatch_type: 'image';
  /** An address, or a colour code. */
  swatch_image?: string;
}

/** Its texts are in the language it was saved in, and serve as search filter values. */
export interface MyFitStyle {
  bra_type?: string;
  padding?: string;
  bra_coverage?: string;
  preferred_colors?: PreferredColor[];
}

export interface MyFitStyleRecord extends MyFitStyle {
  style_id: number;
}

export interface MyFitRecord {
  /** Every field is "" while the account has no size. */
  size?: MyFitSizeRecord;
  styles?: MyFitStyleRecord[];
}

export interface MyFitAddition {
  size?: MyFitSizeRecord;
  styles?: MyFitStyle[];
}
