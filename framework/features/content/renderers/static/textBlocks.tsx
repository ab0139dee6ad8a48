/*
 * Draws the static paragraphs that are mainly text. HTML goes through StaticHtml and plain titles
 * through Text. Two callbacks run through the blocks: onSizeUpdated goes to the web view whose
 * height the page waits for, and onWebviewNavigationHandle becomes the onMessage of the texts
 * whose links can be pressed.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganism, useStaticRenderStyles } from '@framework/core/registry';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import type { BlockHandlers } from '../../model/blockProps';
import type { TitledParagraph } from '../../model/paragraphs';
import { StaticHtml, type StaticHtmlProps } from './StaticHtml';

export type LinkHandlers = Pick<BlockHandlers, 'onWebviewNavigationHandle'>;
export type TextHandlers = Pick<StaticHtmlProps, 'onSizeUpdated'>;

/**
 * The description gets no onMessage, so its links do not react to touches.
 */
export function StaticDescriptionBlock({
  title,
  description,
  icon,
  onSizeUpdated,
}: TitledParagraph & TextHandlers): ReactNode {
  const Image = useAtom('Image');
  const styles = useStaticRenderStyles('staticDescriptionBlockStylesCreator');

  return (
    <View style={styles.container}>
      {!!icon && <Image source={{ uri: icon }} resizeMode="contain" style={styles.icon} />}
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <StaticHtml html={description} onSizeUpdated={onSizeUpdated} />
      </View>
    </View>
  );
}

/**
 * The title's web view reports the size and the body's does not, which matches getText in
 * StaticRenderer. The title also has no onMessage, so a touch on it passes to the header that
 * holds it, while the body takes touches for its links.
 */
export function StaticAccordionBlock({
  title,
  description,
  onWebviewNavigationHandle,
  onSizeUpdated,
}: TitledParagraph & LinkHandlers & TextHandlers): ReactNode {
  const Divider = useAtom('Divider');
  const CollapsibleView = useOrganism('CollapsibleView');
  const styles = useStaticRenderStyles('staticAccordionBlockStylesCreator');
  // The rule applies to every element, whereas the shared stylesheet sets the direction on the
  // body alone.
  const direction = useLocale().isRTL
    ? '*{direction: rtl; text-align: right;}'
    : '*{direction: ltr; text-align: left;}';

  // For the label, tags turn into spaces so that the words on both sides stay apart, and entities
  // are decoded last so that an escaped bracket is not taken for a tag. 'Care<br>&amp; wash'
  // becomes 'Care & wash'.
  return (
    <View style={styles.container}>
      <Divider />
      <CollapsibleView
        testID="staticAccordion"
        // The title is drawn in a web view, so the button around it needs a name of its own.
        accessibilityLabel={decodeHTMLEntities((title ?? '').replace(/<[^>]*>/g, ' ')).trim()}
        titleContentWrapperStyle={styles.header}
        titleContent={
          <StaticHtml
            html={title}
            customStyle={direction}
            style={styles.title}
            onSizeUpdated={onSizeUpdated}
          />
        }
      >
        <StaticHtml
          html={description}
          customStyle={direction}
          style={styles.body}
          onMessage={onWebviewNavigationHandle}
        />
      </CollapsibleView>
      <Divider />
    </View>
  );
}

/**
 * The container style goes straight to StaticHtml, so empty content leaves no padding behind
 * either.
 */
export function StaticTextAreaBlock({
  content,
  onWebviewNavigationHandle,
  onSizeUpdated,
}: { content?: string } & LinkHandlers & TextHandlers): ReactNode {
  const styles = useStaticRenderStyles('staticTextAreaBlockStylesCreator');
  return (
    <StaticHtml
      html={content}
      style={styles.container}
      onMessage={onWebviewNavigationHandle}
      onSizeUpdated={onSizeUpdated}
    />
  );
}

/**
 * The title is plain text, so markup in it would show as written, and there is no web view to wait
 * for.
 */
export function StaticSectionTitle({ title }: { title: string }): ReactNode {
  const styles = useStaticRenderStyles('staticSectionTitleStylesCreator');
  return (
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
  );
}
