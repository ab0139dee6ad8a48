/*
 * Answers with one line of text in place of a store page.
 */
import { createRoutes } from '../http/context.ts';

export const appStoreRoutes = createRoutes().get('/app-store', (c) =>
  c.text('On a phone, this is the app’s page in the store.'),
);
