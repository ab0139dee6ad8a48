/*
 * Wraps the registry's TabCarousel for the home page, passing props through.
 */
import type { ReactNode } from 'react';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import type { TabCarouselProps } from '@framework/ui/molecules/choices/TabCarousel';

export function HomeTabCarousel(props: TabCarouselProps): ReactNode {
  const TabCarousel = useMolecule('TabCarousel');
  const styles = useOrganismStyles('homeTabCarouselStylesCreator');

  // The style comes after the spread, so it replaces any contentContainerStyle from the caller.
  return <TabCarousel {...props} contentContainerStyle={styles.contentContainerStyle} />;
}
