/*
 * Builds loyalty payloads from bag lines and benefits, and maps partner tags to event names. The
 * lines become items, whose text fields are each joined into one value while prices and quantities
 * are summed. The bag builders are layered: prepareIlvoPlendorEventData adds payment and shipping
 * to the benefit payload, which joins the benefits' fields and passes them down until the checkout
 * fields are added.
 */
import { externalPartnerAndCompetitionBenefits } from '@framework/core/constants/loyalty';
import type { PlainEventName } from '../events';
import { MAX_PARAMETER_LENGTH } from '../itemCategories';
import { sumOf } from '../items';
import { joinNameParts } from '../listNames';
import type { EcommerceItem } from '../types';
import { itemsOf, type LinesInput } from './bag';

type Benefit = Partial<
  Record<
    'code' | 'description_en' | 'description' | 'expireDate' | 'type' | 'name' | 'tagName',
    string | null
  >
>;

type BagInput = LinesInput & { first_time_transaction: string };
type OrderInput = BagInput & { payment_type?: string; shipping_tier?: string };

type TextField = 'item_brand' | 'item_category' | 'item_id' | 'item_name' | 'item_variant';

const collect = (items: EcommerceItem[], field: TextField) =>
  joinNameParts(...items.map((item) => item[field]));

/**
 * The two sums are independent: items at 10 with quantity 2 and at 5 with quantity 1 give price 15
 * and quantity 3, not a bag value of 25.
 */
const sums = (items: EcommerceItem[]) => ({
  price: sumOf(items, ({ price }) => price),
  quantity: sumOf(items, ({ quantity }) => quantity),
});

export function preparePdrCheckoutGenericEventData(input: BagInput) {
  const items = itemsOf(input);
  // The limit applies to the joined text, so the last entry may be cut in the middle.
  const cut = (field: TextField) => collect(items, field).slice(0, MAX_PARAMETER_LENGTH);
  return {
    currency: input.currency,
    item_brand: cut('item_brand'),
    item_category: cut('item_category'),
    item_id: cut('item_id'),
    item_name: cut('item_name'),
    item_variant: cut('item_variant'),
    ...sums(items),
    first_time_transaction: input.first_time_transaction,
  };
}

export const preparePdrCartCheckBenefitEventData = ({
  type,
  description,
  expiry_date,
  code,
  ...input
}: BagInput & Partial<Record<'type' | 'description' | 'expiry_date' | 'code', string | null>>) => ({
  type,
  description,
  expiry_date,
  code,
  ...preparePdrCheckoutGenericEventData(input),
});

/**
 * Several benefits are reduced to one text per field. The English description is preferred, and
 * the other one is used when it is empty or missing.
 */
export const preparePdrCartBenefitEventData = ({
  benefits,
  ...input
}: BagInput & { benefits: readonly Benefit[] }) =>
  preparePdrCartCheckBenefitEventData({
    ...input,
    type: joinNameParts(...benefits.map(({ type }) => type)),
    description: joinNameParts(
      ...benefits.map((benefit) => benefit.description_en || benefit.description),
    ),
    expiry_date: joinNameParts(...benefits.map(({ expireDate }) => expireDate)),
    code: joinNameParts(...benefits.map(({ code }) => code)),
  });

/**
 * The code comes from the applied benefits here, whereas preparePdrOrderConfirmationEventData
 * takes it from the offer and the vouchers.
 */
export const prepareIlvoPlendorEventData = ({
  payment_type,
  shipping_tier,
  appliedBenefits,
  ...input
}: OrderInput & { appliedBenefits: readonly Benefit[] }) => ({
  payment_type,
  shipping_tier,
  ...preparePdrCartBenefitEventData({ ...input, benefits: appliedBenefits }),
});

/**
 * The offer is passed first and the vouchers after it; null vouchers count as none.
 */
export const preparePdrOrderConfirmationEventData = ({
  payment_type,
  shipping_tier,
  appliedOffer,
  appliedVouchers,
  ...input
}: OrderInput & { appliedOffer?: string | null; appliedVouchers?: readonly string[] | null }) => ({
  payment_type,
  shipping_tier,
  code: joinNameParts(appliedOffer, ...(appliedVouchers ?? [])),
  ...preparePdrCheckoutGenericEventData(input),
});

/**
 * Uses the joined texts at full length, without the cut made for the checkout payload, and leaves
 * out the currency and the items' ids and names.
 */
export function prepareMyBenefitsMenuEventData(input: BagInput & { button_name: string }) {
  const items = itemsOf(input);
  return {
    item_brand: collect(items, 'item_brand'),
    item_category: collect(items, 'item_category'),
    item_variant: collect(items, 'item_variant'),
    ...sums(items),
    button_name: input.button_name,
    first_time_transaction: input.first_time_transaction,
  };
}

/**
 * The underscore stays even when a side is missing: country 'KW' without a tag gives 'KW_'.
 */
export const preparePdrExternalPartnerGenericData = (
  benefit: Benefit,
  country?: string | null,
) => ({
  reward_type: `${country ?? ''}_${benefit.tagName ?? ''}`,
  reward_name: benefit.name,
  reward_expiry: benefit.expireDate,
});

/**
 * Keyed by the benefit's tag. A tag without an entry gives undefined, which callers of
 * getPdrExternalPartnerEventName must handle.
 */
const PARTNER_EVENTS: Partial<Record<string, PlainEventName>> = {
  ER: 'e_pdr_collaboration_redeemnow',
  ES: 'e_pdr_collaboration_shopnow',
  EB: 'e_pdr_collaboration_booknow',
  C: 'e_pdr_competition_enternow',
};

export const getPdrExternalPartnerEventName = (tag?: string | null) => PARTNER_EVENTS[tag ?? ''];

/**
 * Checks a list separate from PARTNER_EVENTS, so adding a tag to one does not add it to the other.
 */
export const checkExternalPartnerOfferAvailability = (tag?: string | null) =>
  externalPartnerAndCompetitionBenefits.includes(tag ?? '');
