export interface PlendorPointsInfo {
  /** The first entry holds the points earned for each unit of money. */
  items: { value: number | string }[];
}

export interface PlendorTransaction {
  trn_no: string;
  identifier_no: string;
  date: string;
  channel: string;
  location_name: string;
  partner: string;
  currency_code: string;
  total_value: number;
  points: number;
}

export interface PlendorInfo {
  ostrelle_identifier_number: string;
  ostrelle_link?: number;
}
