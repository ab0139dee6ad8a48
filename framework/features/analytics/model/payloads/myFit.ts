/*
 * Builds the payload of fit events from the bag's product codes and the chosen bra styles and
 * size.
 */
import { prepareAnalyticsItemIdsFromArray } from '../itemCategories';
import { NAME_SEPARATOR } from '../listNames';

type Styles = string | readonly { bra_type?: string }[] | null;

/**
 * Text passes unchanged and a list is joined. A style without bra_type leaves an empty part, and
 * null gives an empty text.
 */
export const prepareMyFitStyles = (styles?: Styles) =>
  typeof styles === 'string'
    ? styles
    : (styles ?? []).map((style) => style.bra_type).join(NAME_SEPARATOR);

/**
 * Lines without a product code are filtered out before the ids are listed.
 */
export const prepareMyFitGenericEventData = ({
  products = [],
  currency,
  button_name,
  myFitSize,
  myFitStyles,
}: {
  /** The bag's lines as the back end gives them. */
  products?: readonly { sku: string; ordered_product?: { product_code?: string } }[];
  currency: string;
  button_name?: string;
  myFitSize?: { bra_size?: string | null } | null;
  myFitStyles?: Styles;
}) => ({
  button_name,
  currency,
  item_ids: prepareAnalyticsItemIdsFromArray(
    products.map((line) => line.ordered_product?.product_code).filter(Boolean),
  ),
  bra_style: prepareMyFitStyles(myFitStyles),
  bra_size: myFitSize?.bra_size ?? '',
});
