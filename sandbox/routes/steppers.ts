/*
 * Answers a personalisation request whose selector names include STEPPERS with the block for the
 * session's language, and passes other requests on to the next handler.
 */
import { stepperBlock } from '../data/steppers.ts';
import { bodyOf, createRoutes, sessionOf } from '../http/context.ts';

export const stepperRoutes = createRoutes().post('/customer/dy/choose', async (c, next) => {
  const { selector } = await bodyOf<{ selector?: { names?: string[] } }>(c);
  if (!selector?.names?.includes('STEPPERS')) return next();

  const data = stepperBlock(c.env.world, sessionOf(c).language);
  return c.json({
    choices: [
      { name: 'STEPPERS', decisionId: 'steppers', variations: [{ id: 1, payload: { data } }] },
    ],
  });
});
