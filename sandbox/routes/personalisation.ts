/*
 * Answers personalisation requests of two kinds: the choose call, which asks for several campaigns
 * by name, and the SDK's lookups of one banner or recommendation by id. Both first reduce the
 * request to an audience, and the audience decides the content. The choose call builds it from the
 * viewer and the page described in the body, the SDK routes from the query and the world.
 */
import type { LayoutCampaign, ProductFilterArgs } from '@framework/services/api/campaigns.types';
import type { DyChoice } from '@framework/services/api/personalisation.types';

import { viewerOf } from '../data/catalogue/viewer.ts';
import { audienceOf, type Audience } from '../data/content/audience.ts';
import { CAMPAIGNS, LAYOUTS } from '../data/content/campaigns.ts';
import { findSdkBanner, findSdkRecommendations } from '../data/content/sdkCampaigns.ts';
import { MARKETS } from '../data/markets.ts';
import { bodyOf, createRoutes, type SandboxContext, sessionOf } from '../http/context.ts';

interface ChooseBody {
  selector?: { names?: string[]; args?: Partial<ProductFilterArgs> };
  context: {
    page?: { data?: string[] };
    pageAttributes?: Partial<Record<string, string>>;
  };
}

/**
 * Both values derive from the shopper's id, so repeated calls in one session hand out the same
 * cookies.
 */
export function personalisationCookies(c: SandboxContext) {
  const { shopperId } = sessionOf(c);
  return [
    { name: '_dyid_server', value: `user-${shopperId}` },
    { name: '_dyjsession', value: `session-${shopperId}` },
  ];
}

function targetingOf(name: string, { selector, context }: ChooseBody) {
  const { isPreviewMode, userType, page, tab } = context.pageAttributes ?? {};
  // Filter arguments are keyed by campaign name, and only the first condition of the first rule is
  // read. It counts as a parent category only if its field says so.
  const condition = selector?.args?.[name]?.realtimeRules[0]?.query.conditions[0];
  return {
    isPreview: isPreviewMode === 'true',
    isMember: userType === 'user',
    pageName: page,
    pageCodes: context.page?.data,
    tab,
    parentCategory:
      condition?.field === 'parent_category' ? condition.arguments[0]?.value : undefined,
  };
}

/**
 * A layout takes precedence over a campaign of the same name. If its pages are all filtered out,
 * the empty list stands and no campaign is tried. A campaign's payload may be one object or a
 * list, which flat evens out.
 */
function payloadsOf(name: string, audience: Audience): object[] {
  const pages = LAYOUTS[name]?.filter((page) => page.isFor?.(audience) ?? true);
  const layouts = pages?.map((page): LayoutCampaign => ({
    pageUrl: page.url,
    pageName: page.name[audience.language],
    blocks: page.blocks.map((block) => ({ name: block.name, originType: block.originType })),
  }));
  return layouts ?? [CAMPAIGNS.get(name)?.payload?.(audience) ?? []].flat();
}

export const personalisationRoutes = createRoutes().post('/customer/dy/choose', async (c) => {
  const body = await bodyOf<ChooseBody>(c, 'context');
  // Each name asked for gets a choice, with no variations if nothing suits the audience. Variation
  // ids follow the payload order, so the third is 1003.
  const choices = (body.selector?.names ?? []).map((name): DyChoice => ({
    name,
    decisionId: `decision-${name}`,
    variations: payloadsOf(name, audienceOf(viewerOf(c), targetingOf(name, body))).map(
      (data, index) => ({ id: 1001 + index, payload: { data } }),
    ),
  }));
  return c.json({ choices, cookies: personalisationCookies(c) });
});

function sdkAudienceOf(c: SandboxContext) {
  const { market: code, language, isContentTeam, codes } = c.req.query();
  // An unknown market code falls back to kwt, as a language other than ar falls back to English.
  const market = Object.values(MARKETS).find((each) => each.code === code) ?? MARKETS.kwt;
  return audienceOf(
    { world: c.env.world, market, language: language === 'ar' ? 'ar' : 'en' },
    { isPreview: isContentTeam === 'show', pageCodes: codes?.split(',') },
  );
}

/** Asked by the SDK's stand-in, which sends its evaluators as the query. */
export const personalisationSdkRoutes = createRoutes()
  .get('/personalisation/banners/:id', (c) =>
    c.json(findSdkBanner(c.req.param('id'), sdkAudienceOf(c))),
  )
  .get('/personalisation/recommendations/:id', (c) =>
    c.json(findSdkRecommendations(c.req.param('id'), sdkAudienceOf(c))),
  );
