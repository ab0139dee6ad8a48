/*
 * Shows a full-screen message with an icon, two texts and a button, for a screen that has nothing
 * else to show. It translates its own prop names into those of `ContentCard` and passes the
 * remaining card props through. The content container grows to the height of the scroll view, so a
 * small card can sit in the middle and a tall one scrolls. Texts and padding adapt to narrow and
 * short screens.
 */
import type { ReactNode } from 'react';

import { IS_NARROW_SCREEN, IS_SHORT_SCREEN } from '@framework/core/constants/layout';
import { useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';

import type { IconName } from '../../theme/iconNames';
import type { ContentCardProps } from '../contentCard/ContentCard';

export interface EmptyProcessTemplateProps extends Pick<
  ContentCardProps,
  'iconSize' | 'containerStyle' | 'buttonContainerStyle' | 'isContentWithBorder' | 'titleStyle'
> {
  iconName?: IconName;
  /**
   * May hold line breaks. On a narrow screen "Nothing \n here" becomes "Nothing here": the break
   * and the spaces around it collapse into one space.
   */
  titleValue?: string;
  textValue?: string;
  buttonText?: string;
  onButtonPress?: () => void;
}

/** How a brand changes the picture of a screen's empty state. */
export interface EmptyIconProps {
  emptyIconName?: IconName;
  emptyIconSize?: number;
}

/** The breaks in the texts suit a usual phone. On a narrow one they would leave single words behind. */
const fitBreaks = (text?: string) => (IS_NARROW_SCREEN ? text?.replace(/ *\n */g, ' ') : text);

export function EmptyProcessTemplate({
  iconName,
  iconSize = 140,
  titleValue,
  textValue,
  buttonText,
  onButtonPress,
  containerStyle,
  ...card
}: EmptyProcessTemplateProps): ReactNode {
  const ContentCard = useOrganism('ContentCard');
  const styles = useTemplateStyles('emptyProcessTemplateStylesCreator');

  // The order matters twice. `card` is spread first, so the props named after it win. In the style
  // list the short-screen entry comes last, so its `paddingTop` and `paddingHorizontal` replace
  // those a caller sets in `containerStyle`.
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <ContentCard
        {...card}
        testID="empty_process"
        icon={iconName}
        iconSize={iconSize}
        title={fitBreaks(titleValue)}
        description={fitBreaks(textValue)}
        primaryButtonText={buttonText}
        onPrimaryButtonPress={onButtonPress}
        containerStyle={[styles.container, containerStyle, IS_SHORT_SCREEN && styles.short]}
      />
    </ScrollView>
  );
}
