/*
 * Draws a strip with one item at each end, either a text or an element supplied by the caller.
 */
import { memo, type ReactElement, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

export interface OfferProgressProps {
  primaryText?: string;
  secondaryText?: string;
  /** Drawn in place of the text at the same end. */
  renderLeftElement?: ReactElement;
  renderRightElement?: ReactElement;
  testID?: string;
}

export const OfferProgress = memo(function OfferProgress({
  testID,
  ...props
}: OfferProgressProps): ReactNode {
  const styles = useMoleculeStyles('offerProgressStylesCreator');
  // The name serves both as the prop to read and as the test ID part, so renaming a prop also
  // changes its test ID. An empty or absent text draws nothing.
  const renderText = (name: 'primaryText' | 'secondaryText') =>
    !!props[name] && (
      <Text testID={composeTestID(testID, name)} style={styles.text}>
        {props[name]}
      </Text>
    );

  // Both Views stay even when empty, since the space between them sets the ends. With
  // secondaryText alone, the left View is empty and the text still sits at the far end.
  return (
    <View testID={testID} style={styles.container}>
      <View>{props.renderLeftElement ?? renderText('primaryText')}</View>
      <View>{props.renderRightElement ?? renderText('secondaryText')}</View>
    </View>
  );
});
