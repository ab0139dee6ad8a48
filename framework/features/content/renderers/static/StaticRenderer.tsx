import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import type { CmsBlock } from '@framework/services/api/content.types';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';

import type { BlockProps } from '../../model/blockProps';
import { readParagraph, type Paragraph } from '../../model/paragraphs';
import { StaticActionBlock, StaticMainInfoBlock, type ButtonHandlers } from './buttonBlocks';
import {
  StaticAccordionBlock,
  StaticDescriptionBlock,
  StaticSectionTitle,
  StaticTextAreaBlock,
  type LinkHandlers,
} from './textBlocks';

type Handlers = ButtonHandlers & LinkHandlers;

function renderParagraph(paragraph: Paragraph, handlers: Handlers): ReactNode {
  switch (paragraph.kind) {
    case 'mainInfo':
      return <StaticMainInfoBlock {...paragraph} {...handlers} />;
    case 'action':
      return <StaticActionBlock {...paragraph} {...handlers} />;
    case 'description':
      return <StaticDescriptionBlock {...paragraph} />;
    case 'accordion':
      return <StaticAccordionBlock {...paragraph} {...handlers} />;
    case 'textArea':
      return <StaticTextAreaBlock {...paragraph} {...handlers} />;
    case 'sectionTitle':
      return <StaticSectionTitle {...paragraph} />;
  }
}

export const StaticRenderer = memo(function StaticRenderer({
  data,
  onComponentReady,
  ...handlers
}: BlockProps & Handlers & { data: CmsBlock }): ReactNode {
  const { onLayout } = useOnComponentReady(onComponentReady);
  const paragraph = readParagraph(data);
  return <View onLayout={onLayout}>{paragraph && renderParagraph(paragraph, handlers)}</View>;
});
