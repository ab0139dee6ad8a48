/*
 * Reports colour and size picks on a product as analytics events that carry the choice before and
 * after. Two refs remember the last picks, so updating them causes no render, and each sender
 * reads its ref before overwriting it. After a reset, the next colour event counts from the first
 * listed colour.
 */
import { useRef } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';

import { selectProductDetailsTransformedData } from '../../model/selectors';

/** A choice is reported as "before|after", with 0 where there was nothing before. */
const change = (category: string, before: string | undefined, after: string | undefined) => ({
  filter_category: category,
  filter_value: `${before || 0}|${after ?? ''}`,
});

export function useChoiceEvents() {
  const send = useSendAnalyticsEvent();
  const product = useHook('useProductDetailsSelector')(selectProductDetailsTransformedData);
  // Takes the product code of the first render; a later change of product does not update it.
  const previousColour = useRef(product?.currentProductCode);
  const previousSize = useRef<{ name: string; productCode?: string }>(undefined);

  const sendColorAttributeSelectEvent = useStaticCallback((productCode: string) => {
    const colours = product?.styleRelatedProductsItems ?? [];
    const colourOf = (code: string) => colours.find((colour) => colour.productCode === code);
    // With no remembered code the first colour stands in, so a first pick can read `Black|Red`. A
    // remembered code that is not in the list gives `0|Red`.
    const before = previousColour.current ? colourOf(previousColour.current) : colours[0];
    send({
      name: 'e_pdp_colourselect',
      data: change('colour', before?.attribute_name, colourOf(productCode)?.attribute_name),
    });
    previousColour.current = productCode;
  });

  const sendSizeAttributeSelectEvent = useStaticCallback((size: ProductAttributeItem) => {
    const productCode = product?.currentProductCode;
    // A size counts as previous only under the same product code: M then L gives `M|L`, but L
    // after a change of code gives `0|L`.
    const before = previousSize.current?.productCode === productCode ? previousSize.current : null;
    send({ name: 'e_pdp_sizeselect', data: change('size', before?.name, size.attribute_name) });
    previousSize.current = { name: size.attribute_name, productCode };
  });

  const resetPreviousProductCodeRef = useStaticCallback(() => {
    previousColour.current = undefined;
  });

  return {
    sendColorAttributeSelectEvent,
    sendSizeAttributeSelectEvent,
    resetPreviousProductCodeRef,
  };
}
