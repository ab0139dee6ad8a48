/*
 * Shows an error message centred in the available space, by passing its texts, icon and button on
 * to `ContentCard`. It knows nothing of the error itself: the caller picks the words and what the
 * button does.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useOrganism, useOrganismStyles } from '@framework/core/registry';

import type { IconName } from '../../theme/iconNames';
import { composeTestID } from '../../utils/composeTestID';

export interface ErrorViewProps {
  title?: string;
  text?: string;
  iconName?: IconName;
  buttonText?: string;
  onPress?: () => void;
  isContentWithBorder?: boolean;
  /**
   * Goes on the outer container, and the card inside gets an ID composed from it.
   */
  testID?: string;
}

export function ErrorView({
  title,
  text,
  iconName,
  buttonText,
  onPress,
  isContentWithBorder,
  testID,
}: ErrorViewProps): ReactNode {
  const ContentCard = useOrganism('ContentCard');
  const styles = useOrganismStyles('errorViewStylesCreator');

  return (
    <View testID={testID} style={styles.container}>
      <ContentCard
        testID={composeTestID(testID, 'contentCard')}
        icon={iconName}
        iconSize={64}
        title={title}
        description={text}
        primaryButtonText={buttonText}
        onPrimaryButtonPress={onPress}
        isContentWithBorder={isContentWithBorder}
      />
    </View>
  );
}
