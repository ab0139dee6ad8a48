/*
 * Lays out a campaign card: a picture or video, the text block above, below or over it, and an
 * optional countdown. The text block is built once and placed according to contentPosition. An
 * image card with a press handler is pressable as a whole, while a video card leaves presses to
 * the video container. Both handlers receive the item the card was given.
 */
import type { ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { PRESS_AREA } from '@framework/core/constants/layout';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { AspectRatioName, CountdownSettings } from '@framework/services/api/banners.types';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { imageAspectRatioMap, isOverMedia } from '../../model/banners';
import { BannerCardContent, type BannerCardTextProps } from './BannerCardContent';

export interface BannerCardProps<Item> extends BannerCardTextProps {
  /** Handed to both press handlers. If it is empty, the card has no button. */
  item: Item;
  mediaUrl?: string;
  contentType?: 'image' | 'video';
  thumbnailUrl?: string;
  autoplay?: boolean;
  imageAspectRatio?: AspectRatioName;
  /** "top", "bottom" or "overMedia…". Any other hides the texts. */
  contentPosition?: string;
  countdown?: CountdownSettings;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  onPress?: (item: Item) => void;
  onButtonPress?: (item: Item) => void;
  onLayout?: () => void;
}

/**
 * Null, undefined and an object without keys all count as empty. So does a number, which has no
 * keys either.
 */
const isFilled = (item: unknown) => Object.keys(item ?? {}).length > 0;

export function BannerCard<Item>({
  item,
  mediaUrl,
  contentType = 'image',
  thumbnailUrl,
  autoplay,
  imageAspectRatio = '3:2',
  contentPosition = 'bottom',
  countdown,
  containerStyle,
  imageStyle,
  onPress,
  onButtonPress,
  onLayout,
  testID,
  ...texts
}: BannerCardProps<Item>): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  const VideoContainer = useMolecule('VideoContainer');
  const CountdownTimer = useOrganism('CountdownTimer');
  const styles = useOrganismStyles('bannerCardStylesCreator');
  const { t } = useLocale();
  const press = useStaticCallback(() => onPress?.(item));
  const pressButton = useStaticCallback(() => onButtonPress?.(item));

  // The button needs a handler, a label and a filled item. Without any one of them the card itself
  // takes the link role.
  const hasButton = !!onButtonPress && !!texts.buttonText && isFilled(item);
  // Legal text and the button's label do not count as words here. A card with only those still
  // gets the spoken "discover" label.
  const hasWords = !!(texts.tagline || texts.header || texts.description);

  // The legal text is left out at a ratio of 2:1, whatever the media type.
  const content = (
    <BannerCardContent
      {...texts}
      testID={composeTestID(testID, 'bannerCardContent')}
      contentType={contentType}
      contentPosition={contentPosition}
      displaysLegalText={imageAspectRatio !== '2:1'}
      displaysButton={hasButton}
      onButtonPress={pressButton}
    />
  );
  // False unless the texts go over the media. VideoContainer then has no children and presents
  // itself as a play or pause button. The overlay is drawn only along with the media, so it needs
  // a mediaUrl.
  const overlay = isOverMedia(contentPosition) && content;

  // The key turns a change of autoplay into a new VideoContainer, whose paused and thumbnail
  // states are set only on mounting. For an image, an empty shape sets the least height and the
  // picture fills the row, which grows if the overlaid texts are taller.
  const renderMedia = (uri: string) =>
    contentType === 'video' ? (
      <VideoContainer
        key={String(autoplay)}
        testID={composeTestID(testID, 'videoContainer')}
        mediaUrl={uri}
        thumbnailUrl={thumbnailUrl}
        autoplay={autoplay}
        contentPosition={contentPosition}
        onPress={press}
      >
        {overlay}
      </VideoContainer>
    ) : (
      <View style={styles.picture}>
        <View
          style={[styles.shape, { aspectRatio: imageAspectRatioMap[imageAspectRatio] }, imageStyle]}
        />
        <ImageContainer
          testID={composeTestID(testID, 'image')}
          source={{ uri }}
          style={styles.layer}
        />
        {overlay && <View style={styles.overShape}>{overlay}</View>}
      </View>
    );

  // Shared by both wrappers, so the testID, layout callback and styles are the same whether or not
  // the card is pressable.
  const box = { testID, onLayout, style: [styles.container, containerStyle] };
  const body = (
    <>
      {contentPosition === 'top' && content}
      {!!mediaUrl && renderMedia(mediaUrl)}
      {contentPosition === 'bottom' && content}
      {countdown && (
        <CountdownTimer testID={composeTestID(testID, 'countdownTimer')} countdown={countdown} />
      )}
    </>
  );

  // A video takes its own presses.
  if (!onPress || contentType === 'video') return <View {...box}>{body}</View>;
  // Without a button the card acts as one link. Its label stays undefined when there are words, so
  // that screen readers take the name from the texts inside. With a button, PRESS_AREA replaces
  // the link role and label.
  return (
    <Pressable
      {...box}
      {...(hasButton
        ? PRESS_AREA
        : { role: 'link', 'aria-label': hasWords ? undefined : t('accessibility.discover') })}
      onPress={press}
    >
      {body}
    </Pressable>
  );
}
