/*
 * Reads one paragraph out of a CMS block, draws it with the component for its kind and reports
 * when the block is ready. The report has two possible sources, the layout of the outer View or
 * the size callback of a web view, and getText decides between them. Both end in the same
 * reportReady.
 */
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
  type TextHandlers,
} from './textBlocks';

type Handlers = ButtonHandlers & LinkHandlers;

/** The text that is drawn in a web view, which gets its height late and then pushes down the blocks below. */
function getText(paragraph: Paragraph) {
  if (paragraph.kind === 'action') return paragraph.subtitle;
  if (paragraph.kind === 'description') return paragraph.description;
  // For an accordion the title counts and the description does not, since only the title's web
  // view is given onSizeUpdated.
  if (paragraph.kind === 'accordion') return paragraph.title;
  return paragraph.kind === 'textArea' ? paragraph.content : undefined;
}

/**
 * The handlers are spread after the paragraph, so a handler wins over a paragraph field of the
 * same name.
 */
function renderParagraph(paragraph: Paragraph, handlers: Handlers & TextHandlers): ReactNode {
  switch (paragraph.kind) {
    case 'mainInfo':
      return <StaticMainInfoBlock {...paragraph} {...handlers} />;
    case 'action':
      return <StaticActionBlock {...paragraph} {...handlers} />;
    case 'description':
      return <StaticDescriptionBlock {...paragraph} {...handlers} />;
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
  const { onLayout: reportReady } = useOnComponentReady(onComponentReady);
  const paragraph = readParagraph(data);
  // An unreadable block counts as drawn at once, so its empty View still reports. So does an
  // action without a subtitle: StaticHtml draws nothing for it and would never call onSizeUpdated.
  const isDrawnAtOnce = !paragraph || !getText(paragraph);
  return (
    <View onLayout={isDrawnAtOnce ? reportReady : undefined}>
      {paragraph && renderParagraph(paragraph, { ...handlers, onSizeUpdated: reportReady })}
    </View>
  );
});
