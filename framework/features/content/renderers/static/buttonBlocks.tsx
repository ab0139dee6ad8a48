/*
 * Draws the two static paragraphs that carry buttons: one with an image and a list of actions, the
 * other with HTML text and at most one button. A press hands the button's address to
 * handleDeeplink and does nothing if the address or the handler is missing. Components and styles
 * are looked up in the registry on render.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useStaticRenderStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { Text } from '@framework/ui/atoms/Text';

import type { ActionParagraph, MainInfoParagraph } from '../../model/paragraphs';
import { StaticHtml } from './StaticHtml';
import type { TextHandlers } from './textBlocks';

export interface ButtonHandlers {
  handleDeeplink?: (link: string) => void;
  /**
   * Reaches only the buttons whose address passes linksGiftCard; the others do not show the
   * loading state.
   */
  isLinkedEGiftCardLoading?: boolean;
}

/**
 * A case-sensitive match anywhere in the address: '/card/link' passes, '/card' does not, and a
 * missing address gives false.
 */
const linksGiftCard = (uri?: string) => !!uri?.includes('link');

export function StaticMainInfoBlock({
  title,
  subtitle,
  image,
  aspectRatio,
  actions,
  handleDeeplink,
  isLinkedEGiftCardLoading,
}: MainInfoParagraph & ButtonHandlers): ReactNode {
  const Button = useAtom('Button');
  const Image = useAtom('Image');
  const styles = useStaticRenderStyles('staticMainInfoBlockStylesCreator');
  // With this off, the matching actions are filtered out before positions are given. Of '/link',
  // '/shop' and '/help' the first is dropped, '/shop' becomes the primary button and '/help' a
  // secondary one. The key joins title and address, so that pair has to be unique within the
  // block.
  const canLink = useIsFeatureEnabled(['linkingEGiftCard']);

  return (
    <View style={styles.container}>
      {!!title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      {!!image && (
        <Image
          source={{ uri: image }}
          resizeMode="contain"
          style={[styles.image, { aspectRatio }]}
        />
      )}
      {actions
        .filter(({ uri }) => canLink || !linksGiftCard(uri))
        .map((action, position) => (
          <Button
            key={action.title + action.uri}
            testID={action.title}
            text={action.title}
            type={position === 0 ? 'primary' : 'secondary'}
            loading={isLinkedEGiftCardLoading && linksGiftCard(action.uri)}
            onPress={() => action.uri && handleDeeplink?.(action.uri)}
          />
        ))}
    </View>
  );
}

/**
 * Only the subtitle is HTML, so it alone reports through onSizeUpdated. The button depends on the
 * name, not on the deeplink.
 */
export function StaticActionBlock({
  title,
  subtitle,
  name,
  deeplink,
  handleDeeplink,
  onSizeUpdated,
}: ActionParagraph & ButtonHandlers & TextHandlers): ReactNode {
  const Button = useAtom('Button');
  const styles = useStaticRenderStyles('staticActionBlockStylesCreator');

  return (
    <View style={styles.container}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <StaticHtml
        html={subtitle}
        customStyle="*{text-align: center;}"
        onSizeUpdated={onSizeUpdated}
      />
      {!!name && (
        <View style={styles.buttonRow}>
          <Button
            testID={name}
            text={name}
            containerStyle={styles.button}
            onPress={() => deeplink && handleDeeplink?.(deeplink)}
          />
        </View>
      )}
    </View>
  );
}
