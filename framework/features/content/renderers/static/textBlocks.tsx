import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganism, useStaticRenderStyles } from '@framework/core/registry';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import type { BlockHandlers } from '../../model/blockProps';
import type { TitledParagraph } from '../../model/paragraphs';
import { StaticHtml } from './StaticHtml';

export type LinkHandlers = Pick<BlockHandlers, 'onWebviewNavigationHandle'>;

export function StaticDescriptionBlock({ title, description, icon }: TitledParagraph): ReactNode {
  const Image = useAtom('Image');
  const styles = useStaticRenderStyles('staticDescriptionBlockStylesCreator');

  return (
    <View style={styles.container}>
      {!!icon && <Image source={{ uri: icon }} resizeMode="contain" style={styles.icon} />}
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <StaticHtml html={description} />
      </View>
    </View>
  );
}

export function StaticAccordionBlock({
  title,
  description,
  onWebviewNavigationHandle,
}: TitledParagraph & LinkHandlers): ReactNode {
  const Divider = useAtom('Divider');
  const CollapsibleView = useOrganism('CollapsibleView');
  const styles = useStaticRenderStyles('staticAccordionBlockStylesCreator');
  const direction = useLocale().isRTL
    ? '*{direction: rtl; text-align: right;}'
    : '*{direction: ltr; text-align: left;}';

  return (
    <View style={styles.container}>
      <Divider />
      <CollapsibleView
        testID="staticAccordion"
        // The title is drawn in a web view, which is no name for the button around it.
        accessibilityLabel={decodeHTMLEntities((title ?? '').replace(/<[^>]*>/g, ' ')).trim()}
        titleContentWrapperStyle={styles.header}
        titleContent={<StaticHtml html={title} customStyle={direction} style={styles.title} />}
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

export function StaticTextAreaBlock({
  content,
  onWebviewNavigationHandle,
}: { content?: string } & LinkHandlers): ReactNode {
  const styles = useStaticRenderStyles('staticTextAreaBlockStylesCreator');
  return (
    <StaticHtml html={content} style={styles.container} onMessage={onWebviewNavigationHandle} />
  );
}

export function StaticSectionTitle({ title }: { title: string }): ReactNode {
  const styles = useStaticRenderStyles('staticSectionTitleStylesCreator');
  return (
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
  );
}
