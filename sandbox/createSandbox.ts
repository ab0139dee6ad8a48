/*
 * Ties one `World` to a `fetch` function that answers requests through the app. The world's
 * traffic is asked first, and its outcome can drop the connection, answer in the app's place or
 * hold the app's answer back.
 */
import { app } from './http/app.ts';
import { jsonResponse } from './http/errors.ts';
import { record } from './http/record.ts';
import { World } from './world/World.ts';

export interface SandboxOptions {
  origin: string;
  /** Told of every request, and of the codes and e-mails that are sent. */
  log?: (line: string) => void;
}

export function createSandbox({ origin, log }: SandboxOptions) {
  const world = new World(origin, log);

  /** Rejects when the connection is dropped. */
  async function fetch(request: Request): Promise<Response> {
    const recorded = await record(request);
    const outcome = await world.traffic.admit(recorded);
    if (outcome?.kind === 'drop') {
      // A dropped request may still reach the app, so its effects can stand although the caller
      // sees a rejection.
      if (outcome.isCarriedOut) await app.fetch(request, { world });
      throw new Error('The connection was dropped');
    }
    const response =
      outcome?.kind === 'answer'
        ? jsonResponse(outcome.status, outcome.body(recorded))
        : await app.fetch(request, { world });
    // The app has already handled the request here; just the answer waits.
    if (outcome?.kind === 'answerLater') await outcome.until();
    recorded.status = response.status;
    world.log(`${response.status} ${recorded.method} ${recorded.path}`);
    return response;
  }

  return { world, fetch };
}
