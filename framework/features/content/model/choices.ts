import type { BannerPayloads } from '@framework/services/api/banners.types';
import type { CampaignKind, ProductFilterArgs } from '@framework/services/api/campaigns.types';
import type { DyChoice } from '@framework/services/api/personalisation.types';

import {
  dyApiBanners,
  type BannerOriginType,
  type CampaignData,
  type DyBlock,
  type DyBlockData,
} from './blocks';

export type BannerChoice<Kind extends BannerOriginType = BannerOriginType> = DyChoice<
  BannerPayloads[Kind] & CampaignKind
>;

export interface BannerSlot {
  name: string;
  originType: BannerOriginType;
}

export const isBannerOriginType = (originType: string): originType is BannerOriginType =>
  dyApiBanners.some((kind) => kind === originType);

const getDyChoicePayload = <Data>(choice: DyChoice<Data>) => choice.variations?.[0]?.payload;

const getDyChoiceOriginType = (payload?: { data?: CampaignKind }) =>
  payload?.data?.custom?.originType ?? payload?.data?.originType;

/**
 * A campaign sends every field of its form, and "" for those that the editors left blank. Left out,
 * they get the default values. Changes `data` itself.
 */
export function withoutBlanks<Data>(data: Data): Data {
  if (typeof data !== 'object' || data === null) return data;
  for (const [field, value] of Object.entries(data)) {
    if (value !== '') withoutBlanks(value);
    else if (!Array.isArray(data)) Reflect.deleteProperty(data, field);
  }
  return data;
}

/** Null unless the campaign is of the kind that the layout expects. */
export function prepareDyApiBlockDataFromChoice<Data extends CampaignKind, Origin extends string>(
  choice: DyChoice<Data> | undefined,
  originType: Origin,
): CampaignData<Data, Origin> | null {
  const variation = choice?.variations?.[0];
  const data = variation?.payload?.data;
  if (!choice || !data) return null;
  if (data.custom?.originType !== originType && data.originType !== originType) return null;
  return {
    selectorName: choice.name,
    originType,
    data: withoutBlanks(data),
    analyticsMetadata: { decisionId: choice.decisionId, variationId: variation.id },
  };
}

const bannerDataOf = <Kind extends BannerOriginType>(
  choice: BannerChoice<Kind> | undefined,
  originType: Kind,
): DyBlockData<Kind> | null => prepareDyApiBlockDataFromChoice(choice, originType);

export function prepareDyApiBlockFromChoice(
  choice: BannerChoice | undefined,
  originType: BannerOriginType,
): DyBlock | null {
  const data = bannerDataOf(choice, originType);
  return data && { type: 'dyBlock', data };
}

export const prepareDyBlocksChunkChoices = (blocks: BannerSlot[], choices: BannerChoice[]) =>
  blocks.map(({ name, originType }) =>
    prepareDyApiBlockFromChoice(
      choices.find(
        (choice) =>
          choice.name === name && getDyChoiceOriginType(getDyChoicePayload(choice)) === originType,
      ),
      originType,
    ),
  );

export const getEqualByProductFieldValueFilter = (
  selectorName: string,
  field: string,
  value: string | undefined,
): ProductFilterArgs => ({
  [selectorName]: {
    realtimeRules: [
      {
        type: 'include',
        slots: [],
        query: { conditions: [{ field, arguments: [{ action: 'IS', value }] }] },
      },
    ],
  },
});
