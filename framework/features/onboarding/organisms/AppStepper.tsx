/*
 * Shows campaign slides as a horizontal pager, with the current slide's title and text, the dots
 * and one footer action below it. The scroll position decides the page: scroll events go through
 * getPageIndex into the index state, and that index picks the texts, the active dot and the footer
 * action. Null data gives an empty pager with the skip link.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { getPageIndex } from '@framework/platform/scroll/offsets';
import { ScrollList } from '@framework/platform/scroll/ScrollList';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';
import { createKeyExtractor } from '@framework/ui/utils/keyExtractors';

import type { StepperData } from '../model/types';

/**
 * Longer campaign texts are cut at these lengths without an ellipsis.
 */
const MAX_TITLE_LENGTH = 47;
const MAX_TEXT_LENGTH = 72;
/**
 * Throttled events can miss the resting position, so the end of the momentum sets the index once
 * more.
 */
const SCROLL_THROTTLE_MS = 200;

/**
 * Slides have no id, so the required title of UsableSlide is the list key.
 */
const titleKeyExtractor = createKeyExtractor('title');

export interface AppStepperProps {
  stepperData: StepperData | null;
  /**
   * Offered on slides before the last one, where onDonePress takes its place. Of three slides the
   * third, at index 2, shows the button; a single slide shows it at once.
   */
  onSkipPress: () => void;
  onDonePress: () => void;
  testID: string;
}

export function AppStepper({
  stepperData,
  onSkipPress,
  onDonePress,
  testID,
}: AppStepperProps): ReactNode {
  const styles = useOrganismStyles('AppStepperStyleCreator');
  const Button = useAtom('Button');
  const Hyperlink = useAtom('Hyperlink');
  const Image = useAtom('Image');
  const PageControl = useAtom('PageControl');
  const { t, isRTL } = useLocale();
  const { fontPresets } = useTheme();
  const [index, setIndex] = useState(0);

  const { steppers: slides = [], descriptionPresetName, descriptionColor } = stepperData ?? {};
  // Undefined when there are no slides, hence the optional chaining in the texts.
  const slide = slides[index];
  // The preset name is a plain string from the campaign. An unknown or missing name gives no
  // preset, and the organism's own text style stays in force; a campaign colour comes last in the
  // style array and so wins over both.
  const [, preset] =
    Object.entries(fontPresets).find(([name]) => name === descriptionPresetName) ?? [];

  return (
    <View testID={testID} style={styles.container}>
      <View style={styles.slide}>
        <ScrollList
          horizontal
          pagingEnabled
          data={slides}
          keyExtractor={titleKeyExtractor}
          renderItem={({ item }) => (
            <Image source={{ uri: item.imgUrl }} resizeMode="cover" style={styles.slide} />
          )}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={SCROLL_THROTTLE_MS}
          onScroll={(event) => setIndex(getPageIndex(event, isRTL))}
          onMomentumScrollEnd={(event) => setIndex(getPageIndex(event, isRTL))}
        />
      </View>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {slide?.title.slice(0, MAX_TITLE_LENGTH)}
        </Text>
        <Text style={[styles.text, preset, !!descriptionColor && { color: descriptionColor }]}>
          {slide?.text?.slice(0, MAX_TEXT_LENGTH)}
        </Text>
      </View>
      <View style={styles.dots}>
        <PageControl items={slides} activeDotIndex={index} />
      </View>
      <View style={styles.footer}>
        {index === slides.length - 1 ? (
          <Button
            testID={composeTestID(testID, 'gotItButton')}
            text={t('appStepper.gotIt')}
            onPress={onDonePress}
          />
        ) : (
          <Hyperlink
            testID={composeTestID(testID, 'skipButton')}
            size="S"
            text={t('appStepper.skip')}
            onPress={onSkipPress}
            style={styles.skip}
            textStyle={styles.skipText}
          />
        )}
      </View>
    </View>
  );
}
