export interface MyFitSizeRecord {
  band_size_value: string;
  bust_size_value?: string;
  bra_size: string;
  unit: string;
}

export interface MyFitRecord {
  size?: MyFitSizeRecord;
  styles?: object[];
}
