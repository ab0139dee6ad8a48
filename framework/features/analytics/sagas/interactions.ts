/*
 * Turns banner and product interactions into a Firebase event or a Dynamic Yield engagement call.
 * One banner interaction can lead to both, through two separate sagas.
 */
import { call } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { injectNetworkService } from '@framework/services/inject';

import type { TypedEvent } from '../model/events';
import { prepareBannerEvent } from '../model/payloads/banners';
import { logToFirebase } from './sinks';

/**
 * Narrows the event union to the member with the given type, so data has the matching shape.
 */
type Interaction<Type> = Extract<TypedEvent, { type: Type }>;

export function* handleBannerInteractionSaga({ data }: Interaction<'bannerInteraction'>): Saga {
  // The builder may return nothing, in which case the interaction is not logged.
  const event = prepareBannerEvent(data);
  if (event) yield* logToFirebase(event.name, event.data);
}

export function* handleDyClickSaga({ data }: Interaction<'bannerInteraction'>): Saga {
  const { interactionType, elementType, decisionId, variationId } = data;
  // Views and other non-click interactions stop here, as do clicks on internal redirect buttons.
  if (interactionType !== 'click' || elementType === 'internalRedirectCta') return;
  yield* call(injectNetworkService().trackDyEngagement, { type: 'CLICK', decisionId, variationId });
}

export function* handleDySlotClickSaga({ data }: Interaction<'productClick'>): Saga {
  const slot = data.product.analyticsMetadata?.dyProductAttributes;
  // Products without Dynamic Yield attributes are skipped.
  if (slot) yield* call(injectNetworkService().trackDyEngagement, { type: 'SLOT_CLICK', ...slot });
}
