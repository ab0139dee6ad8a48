/*
 * Shows a text banner as a ContentCard with a countdown below it. The description may contain a
 * tagged span that becomes a hyperlink, and a tap on it is reported before the link goes to the
 * caller. Whether the banner is framed decides where the bottom spacing sits and whether the title
 * carries the background. No field is required here, so there is no empty-block case.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganism, useOrganismStyles } from '@framework/core/registry';
import type { BannerPayloads } from '@framework/services/api/banners.types';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useBannerClick } from '../hooks/bannerAnalytics';
import type { BlockProps } from '../model/blockProps';
import { fill, ink, preset } from '../model/campaignStyles';

/**
 * Leaves body and bgColor out of the payload type; the component reads text and backgroundColor
 * instead, so a caller has to pass the values under these names.
 */
export interface SlugBannerProps
  extends BlockProps, Omit<BannerPayloads['slugBanner'], 'body' | 'bgColor'> {
  /** The span in `<Link>` tags opens `linkUrl`. */
  text?: string;
  linkUrl?: string;
  backgroundColor?: string;
  onLinkPress?: (url: string) => void;
}

export const SlugBanner = memo(function SlugBanner(props: SlugBannerProps): ReactNode {
  const { title, text, linkUrl, testID } = props;
  const Hyperlink = useAtom('Hyperlink');
  const ContentCard = useOrganism('ContentCard');
  const CountdownTimer = useOrganism('CountdownTimer');
  const styles = useOrganismStyles('slugBannerStylesCreator');
  const { fontPresets } = useTheme();
  const { onLayout } = useOnComponentReady(props.onComponentReady);
  const reportClick = useBannerClick();
  const isFramed = props.outline === 'enabled';
  const background = fill(props.backgroundColor);
  const color = ink(props.textColor);

  // Built on every render but used only when there is text, where it is registered under the key
  // Link to match the tag.
  const SlugBannerLink = (
    <Hyperlink
      testID={composeTestID(testID, 'link')}
      size="S"
      embeddedInText
      textStyle={[styles.link, color]}
      onPress={(elementName) => {
        reportClick({ header: title, elementName });
        // The tap has been reported by now, with or without a URL; a missing linkUrl only skips
        // the callback.
        if (linkUrl) props.onLinkPress?.(linkUrl);
      }}
    />
  );

  // Order in the style arrays decides: titleColor comes after the general text colour and the
  // preset, and the caller's containerStyle comes after the background, so each can override what
  // precedes it. Without text the title also loses its bottom margin, as no description follows.
  return (
    <View testID={testID} style={styles.contentContainer}>
      <ContentCard
        testID={composeTestID(testID, 'contentCard')}
        title={title}
        transDescription={
          text ? { defaults: text, components: { Link: SlugBannerLink } } : undefined
        }
        isContentWithBorder={isFramed}
        containerStyle={[
          styles.container,
          isFramed && styles.containerWithBorder,
          background,
          props.containerStyle,
        ]}
        // A framed title needs the background to break the frame's line.
        titleStyle={[
          !text && styles.titleWithNoDescription,
          color,
          preset(fontPresets, props.titlePreset),
          ink(props.titleColor),
          isFramed && background,
        ]}
        descriptionStyle={[!isFramed && styles.description, styles.descriptionFontStyle, color]}
        onLayout={onLayout}
      />
      <CountdownTimer
        testID={composeTestID(testID, 'countdownTimer')}
        countdown={props.countdownData}
      />
    </View>
  );
});
