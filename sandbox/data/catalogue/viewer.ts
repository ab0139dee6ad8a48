import { sessionOf, type SandboxContext } from '../../http/context.ts';
import type { World } from '../../world/World.ts';
import type { Language, Market } from '../markets.ts';

/** Who looks at the catalogue: stock is the world's, prices the market's, texts the language's. */
export interface Viewer {
  world: World;
  market: Market;
  language: Language;
}

export function viewerOf(c: SandboxContext): Viewer {
  const { market, language } = sessionOf(c);
  return { world: c.env.world, market, language };
}
