import { ONE_TIME_CODE } from '../../sandbox/data/demo.ts';
import type { onScreen } from './fixtures.ts';

type See = ReturnType<typeof onScreen>;

export async function enterCard(see: See, number: string) {
  await see.field('eGift Card Number').fill(number);
  // Held, because a button drops a press that follows another within half a second.
  await see.button('Continue').click({ delay: 500 });
}

export async function verifyCard(see: See, number: string) {
  await enterCard(see, number);
  await see.field('Verification code').fill(ONE_TIME_CODE);
  await see.button(/^Verify/).click();
}
