/*
 * Adjusts blocks of editorial content: the links banner gets its divider, and the slug banner and
 * slider get their own spacing, background and text. Component and styles are registered together
 * in one override object.
 */
import { memo, type ComponentProps, type ReactNode } from 'react';

import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { organismsMap, organismsStylesMap } from '@framework/assembly/tables';

import { white } from './onWhite';

/**
 * A plain function here; memo is applied where it is registered below.
 */
function LinksBanner(props: ComponentProps<typeof organismsMap.LinksBanner>): ReactNode {
  return <organismsMap.LinksBanner {...props} withDivider />;
}

/**
 * The slider whitens both the container and the slide, so neither shows another colour behind the
 * other. Its text takes the preset first and then centres it.
 */
export const contentBlocksOverrides: Overrides = {
  customOrganismMap: { LinksBanner: memo(LinksBanner) },
  customOrganismStyles: {
    slugBannerStylesCreator: extendStyles(organismsStylesMap.slugBannerStylesCreator, (theme) => ({
      container: { paddingTop: theme.getSpacing().x4, paddingBottom: theme.getSpacing().x4 },
      description: { marginBottom: 0 },
    })),
    appSliderStylesCreator: extendStyles(organismsStylesMap.appSliderStylesCreator, (theme) => ({
      container: white(theme),
      slide: white(theme),
      text: { ...theme.getFontPresets().bodyRS, textAlign: 'center' },
    })),
  },
};
