import type { Overrides } from '@framework/assembly/overrides';
import { hooksMap } from '@framework/assembly/tables';

/** A shopper whose link leads nowhere can search for what she came for. */
function useDeeplinkErrorNavigationHeader(): void {
  hooksMap.useDeeplinkErrorNavigationHeader({ isSearchAvailable: true });
}

export const deepLinksOverrides: Overrides = {
  customHooksMap: { useDeeplinkErrorNavigationHeader },
};
