/*
 * Maps an image banner payload onto the registry's BannerCard, turning payload colours and font
 * names into style arrays. Presses on the card and on its button share one handler, while a link
 * inside the description has its own target and report. Without a media URL an empty block takes
 * the card's place.
 */
import { memo, type ReactNode } from 'react';

import { useAtom, useOrganism, useOrganismStyles } from '@framework/core/registry';
import type { BannerPayloads } from '@framework/services/api/banners.types';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { Trans } from '@framework/ui/molecules/text/Trans';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useBannerClick } from '../hooks/bannerAnalytics';
import { parseNewlineDelimiters, parseOutlineType } from '../model/banners';
import type { BlockProps } from '../model/blockProps';
import { fill, ink, OWN_HEIGHT, preset, stroke } from '../model/campaignStyles';
import { EmptyBlock } from '../molecules/EmptyBlock';

export type ImageBannerProps = BlockProps &
  BannerPayloads['imageBanner'] & { onPress?: (link: string) => void };

export const ImageBanner = memo(function ImageBanner(props: ImageBannerProps): ReactNode {
  const { header, buttonLabel, bannerLink, descriptionLink, onPress, testID } = props;
  const Hyperlink = useAtom('Hyperlink');
  const BannerCard = useOrganism('BannerCard');
  const styles = useOrganismStyles('imageBannerStylesCreator');
  const { fontPresets } = useTheme();
  const { onLayout } = useOnComponentReady(props.onComponentReady);
  const reportClick = useBannerClick();
  // Placed after the hooks so that their order stays the same when mediaUrl appears or disappears
  // between renders.
  if (!props.mediaUrl) return <EmptyBlock onComponentReady={onLayout} testID={testID} />;

  const outlineType = parseOutlineType(props.outlineType);
  const color = ink(props.textColor);

  // The click is reported even when the banner has no link; only the onPress callback depends on
  // bannerLink.
  function press() {
    reportClick({ header, elementName: buttonLabel });
    if (bannerLink) onPress?.(bannerLink);
  }

  // Returns the parsed text unchanged when it is missing or has no link to open. Otherwise the
  // result is an element in which the tagged span of the text becomes a hyperlink.
  function renderDescription() {
    const text = parseNewlineDelimiters(props.description);
    if (!text || !descriptionLink) return text;
    // The constant's name matters: the shorthand in components below makes it the key Link, which
    // has to match the tag used in the text.
    const Link = (
      <Hyperlink
        testID={composeTestID(testID, 'descriptionLink')}
        size="S"
        embeddedInText
        onPress={(elementName) => {
          reportClick({ header, elementType: 'hyperlink', elementName });
          onPress?.(descriptionLink);
        }}
      />
    );
    return <Trans defaults={text} components={{ Link }} />;
  }

  // Later entries in a style array win. A tagline colour therefore overrides the general text
  // colour, and the caller's containerStyle can override both the own-height style and the outline
  // margin.
  return (
    <BannerCard
      testID={testID}
      item={bannerLink}
      mediaUrl={props.mediaUrl}
      imageAspectRatio={props.imageAspectRatio}
      contentPosition={props.contentPosition}
      outlineType={outlineType}
      tagline={parseNewlineDelimiters(props.tagline)}
      header={parseNewlineDelimiters(header)}
      description={renderDescription()}
      legalText={props.legalText}
      buttonText={parseNewlineDelimiters(buttonLabel)}
      countdown={props.countdown}
      containerStyle={[
        OWN_HEIGHT,
        outlineType === 'banner' && styles.bannerWithOutline,
        props.containerStyle,
      ]}
      taglineStyle={[color, ink(props.taglineColor), preset(fontPresets, props.taglineFont)]}
      headerStyle={[color, preset(fontPresets, props.presetName)]}
      descriptionStyle={color}
      legalTextStyle={color}
      buttonStyle={[fill(props.buttonColor), stroke(props.buttonColor)]}
      buttonTextStyle={ink(props.buttonTextColor)}
      onPress={press}
      onButtonPress={press}
      onLayout={onLayout}
    />
  );
});
