import type { MyFitStyleStep } from '@framework/core/app/types';
import type { PlpProduct, ProductAttributeItem } from '@framework/features/catalogue/model/types';
import type { MyFitSizeRecord, MyFitStyleRecord } from '@framework/services/api/myFit.types';

export interface SavedSize extends MyFitSizeRecord {
  /** The last stock check found nothing in this size. */
  disabled?: boolean;
}

export type BraSizeStatus = 'in-stock' | 'out-of-stock' | 'not-support';

export type StylesByLanguage = Partial<Record<string, MyFitStyleRecord[] | null>>;

export type FilterMap = Record<string, string[]>;

export interface StyleRecommendations {
  products: PlpProduct[];
  type: 'primary' | 'alternativeWithSize' | 'alternativeWithoutSize';
}

export interface StyleOption {
  /** A translation key. */
  value: string;
  description?: string;
  image: string;
}

export interface StyleStep extends Omit<MyFitStyleStep, 'stepOptions'> {
  stepOptions: StyleOption[];
  /** The colour step's swatches. */
  stepAttributeOption: ProductAttributeItem[];
}

/** The option chosen on each step, by the step's field. */
export type StyleSelection = Record<string, StyleOption>;

export type Translate = (key: string) => string;

declare module '@framework/core/navigation/routes' {
  interface Routes {
    findMyStyle: { styleId?: number } | undefined;
    myFitSizeResults: { headerTitle: string };
  }
}
