/*
 * Draws the panel for the current slide: tagline, header, text, button, page dots and countdown.
 * It holds no state, as the slide is looked up by the index the parent passes in. Its one output
 * is the measured height, which the parent uses to make room under the slides.
 */
import { memo, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { useAtom, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { noop } from '@framework/core/toggles/idle';
import type { AppSliderSlide, BannerPayloads } from '@framework/services/api/banners.types';
import { Text } from '@framework/ui/atoms/Text';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { aligned, fill, ink, preset } from '../../model/campaignStyles';

export type AppSliderTextSettings = Pick<
  BannerPayloads['sliderBanner'],
  'textPosition' | 'presetName' | 'titleColor' | 'taglinePresetName' | 'taglineColor'
>;

interface AppSliderTextBlockProps extends AppSliderTextSettings {
  activeSlides: readonly AppSliderSlide[];
  activeDotIndex: number;
  /**
   * Gets only heights above 0, so the parent keeps the last real one.
   */
  onLayout: (height: number) => void;
  testID?: string;
}

export const AppSliderTextBlock = memo(function AppSliderTextBlock(
  props: AppSliderTextBlockProps,
): ReactNode {
  const { activeSlides, activeDotIndex, testID } = props;
  const Button = useAtom('Button');
  const PageControl = useAtom('PageControl');
  const CountdownTimer = useOrganism('CountdownTimer');
  const styles = useOrganismStyles('appSliderStylesCreator');
  const { fontPresets } = useTheme();
  // The window width serves as the panel's top offset, so the panel moves when the window is
  // resized or rotated.
  const { width } = useWindowDimensions();
  // The parent's index can outlast a list that has become shorter. The empty object then leaves
  // out the tagline, header and button instead of failing on a missing slide.
  const currentSlide = activeSlides[activeDotIndex] ?? {};
  // The slide's own color and the block's alignment, shared by the three texts. The tagline and
  // header add their preset and color after it, so a titleColor set for the whole block wins over
  // the slide's textColor. The body text has no such override.
  const common = [ink(currentSlide.textColor), aligned(props.textPosition)];

  // The button is only a picture of one: it is hidden from screen readers, its handler is a noop,
  // and the panel lets touches through to the slide, whose press handler does the work. The
  // countdown is keyed by the index, so changing slides mounts a new timer instead of passing new
  // settings to the old one.
  return (
    <View
      testID={testID}
      style={[styles.panel, { top: width }]}
      // Behind another page the panel can measure 0. The blocks below it would jump when that page closes.
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && props.onLayout(layout.height)}
    >
      <View
        testID={composeTestID(testID, 'infoWrapper')}
        style={[styles.infoWrapper, fill(currentSlide.backgroundColor)]}
      >
        {!!currentSlide.tagline && (
          <Text
            testID={composeTestID(testID, 'infoWrapperTagline')}
            style={[
              styles.tagline,
              common,
              preset(fontPresets, props.taglinePresetName),
              ink(props.taglineColor),
            ]}
          >
            {currentSlide.tagline}
          </Text>
        )}
        {!!currentSlide.header && (
          <Text
            testID={composeTestID(testID, 'infoWrapperTitle')}
            role="heading"
            style={[
              styles.header,
              common,
              preset(fontPresets, props.presetName),
              ink(props.titleColor),
            ]}
          >
            {currentSlide.header}
          </Text>
        )}
        <Text testID={composeTestID(testID, 'infoWrapperText')} style={[styles.text, common]}>
          {currentSlide.text}
        </Text>
        {!!currentSlide.buttonLabel && (
          <View aria-hidden style={styles.buttonRow}>
            <Button
              testID={composeTestID(testID, 'button')}
              text={currentSlide.buttonLabel}
              containerStyle={[styles.button, fill(currentSlide.buttonColor)]}
              onPress={noop}
            />
          </View>
        )}
        <View style={styles.dots}>
          <PageControl
            testID={composeTestID(testID, 'infoWrapperPageControl')}
            items={activeSlides}
            activeDotIndex={activeDotIndex}
          />
        </View>
      </View>
      <CountdownTimer
        key={activeDotIndex}
        testID={composeTestID(testID, 'countdownTimer')}
        countdown={currentSlide.countdown}
      />
    </View>
  );
});
