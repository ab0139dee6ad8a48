export interface DyChoiceRequest {
  /** The names of the campaigns asked for. */
  choices: string[];
  /** Such as "en_KW". */
  locale: string;
  market: string;
  userType: 'user' | 'guest';
  pageName?: string;
  location?: string;
  pageType?: string;
  additionalData?: string[];
  filterArgs?: object;
  options?: object;
  customAttributes?: Record<string, string | number | boolean>;
  dateTime?: string;
}

/** A variation's data has the shape that its campaign gives it. */
export interface DyChoice<Data = unknown> {
  name: string;
  decisionId: string;
  variations?: { id: number; payload?: { data: Data } }[];
}

export interface DyPageView {
  type: string;
  pageName?: string;
  locale: string;
  data?: string[];
}

export interface DyEngagement {
  type: string;
  decisionId?: string;
  variationId?: number | string;
  slotId?: string;
}

export interface ConsentAnswer {
  success?: boolean;
  results?: { success?: boolean; value?: unknown }[];
}
