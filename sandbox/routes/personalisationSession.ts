import { createRoutes, sessionOf } from '../http/context.ts';

/** Answers a choice that no campaign's route took, as the one that opens the session at start-up. */
export const personalisationSessionRoutes = createRoutes().post('/customer/dy/choose', (c) => {
  const { shopperId } = sessionOf(c);
  return c.json({
    choices: [],
    cookies: [
      { name: '_dyid_server', value: `user-${shopperId}` },
      { name: '_dyjsession', value: `session-${shopperId}` },
    ],
  });
});
