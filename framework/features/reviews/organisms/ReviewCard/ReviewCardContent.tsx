/*
 * Shows a review's text folded to three lines, with a link to unfold it when there is more. The
 * folded and the full text are both rendered, one of them invisible, and each reports its height
 * after layout. The link appears once the full text proves taller, and pressing it swaps which one
 * is visible.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

const FOLDED_LINES = 3;

interface ReviewCardContentProps {
  content: string;
  /**
   * Called on each press with the new state, not on the first render.
   */
  onFullContentToggle: (isExpanded: boolean) => void;
  testID?: string;
}

/** Both forms of the text are laid out: their heights tell whether there is more to read. */
export function ReviewCardContent({
  content,
  onFullContentToggle,
  testID,
}: ReviewCardContentProps): ReactNode {
  const { t } = useLocale();
  const Hyperlink = useAtom('Hyperlink');
  const styles = useOrganismStyles('reviewCardStyleCreator');
  const [isExpanded, setIsExpanded] = useState(false);
  // Zero means not measured yet, which holds the link back until both heights are in. A difference
  // of up to 1 is put down to rounding: 60 against 60.5 shows no link, 60 against 80 does.
  const [heights, setHeights] = useState({ text: 0, textFull: 0 });

  // The two texts report their layouts separately, so each update builds on `held`; spreading the
  // `heights` of this render could drop the other's value. `aria-hidden` keeps the invisible copy
  // from being read out a second time.
  const renderText = (form: keyof typeof heights, isShown: boolean) => (
    <Text
      testID={composeTestID(testID, form)}
      numberOfLines={form === 'text' ? FOLDED_LINES : undefined}
      aria-hidden={!isShown}
      style={[styles.text, !isShown && styles.unseen]}
      onLayout={({ nativeEvent: { layout } }) =>
        setHeights((held) => ({ ...held, [form]: layout.height }))
      }
    >
      {content}
    </Text>
  );

  // `isExpanded` keeps this render's value after the setter is called, so both lines work with the
  // same new state.
  function toggle() {
    setIsExpanded(!isExpanded);
    onFullContentToggle(!isExpanded);
  }

  return (
    <View testID={testID} style={styles.content}>
      {renderText('text', !isExpanded)}
      {renderText('textFull', isExpanded)}
      {heights.text > 0 && heights.textFull > heights.text + 1 && (
        <Hyperlink
          testID={composeTestID(testID, isExpanded ? 'collapseButton' : 'expandButton')}
          size="S"
          text={t(`productReview.reviewCard.${isExpanded ? 'collapse' : 'expand'}ContentLabel`)}
          style={styles.toggle}
          onPress={toggle}
        />
      )}
    </View>
  );
}
