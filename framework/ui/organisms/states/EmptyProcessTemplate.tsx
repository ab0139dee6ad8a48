import type { ReactNode } from 'react';

import { IS_SHORT_SCREEN } from '@framework/core/constants/layout';
import { useOrganism, useTemplateStyles } from '@framework/core/registry';

import type { IconName } from '../../theme/iconNames';
import type { ContentCardProps } from '../contentCard/ContentCard';

export interface EmptyProcessTemplateProps extends Pick<
  ContentCardProps,
  'iconSize' | 'containerStyle' | 'buttonContainerStyle' | 'isContentWithBorder' | 'titleStyle'
> {
  iconName?: IconName;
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

  return (
    <ContentCard
      {...card}
      testID="empty_process"
      icon={iconName}
      iconSize={iconSize}
      title={titleValue}
      description={textValue}
      primaryButtonText={buttonText}
      onPrimaryButtonPress={onButtonPress}
      containerStyle={[styles.container, containerStyle, IS_SHORT_SCREEN && styles.short]}
    />
  );
}
