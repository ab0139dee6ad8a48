import { createRoutes, type SandboxContext, sessionOf } from '../http/context.ts';

export function personalisationCookies(c: SandboxContext) {
  const { shopperId } = sessionOf(c);
  return [
    { name: '_dyid_server', value: `user-${shopperId}` },
    { name: '_dyjsession', value: `session-${shopperId}` },
  ];
}

/** Answers a choice that no campaign's route took, as the one that opens the session at start-up. */
export const personalisationSessionRoutes = createRoutes().post('/customer/dy/choose', (c) =>
  c.json({ choices: [], cookies: personalisationCookies(c) }),
);
