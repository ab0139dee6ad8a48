import type { ReviewListResponse } from '@framework/services/api/reviews.types';

import { createRoutes } from '../http/context.ts';

export const reviewRoutes = createRoutes().get('/products/bazaar-voice/reviews/:code', (c) => {
  const { offset = 0, limit = 10 } = c.req.query();
  const list: ReviewListResponse = {
    results: [],
    offset: Number(offset),
    limit: Number(limit),
    total_results: 0,
  };
  return c.json(list);
});
