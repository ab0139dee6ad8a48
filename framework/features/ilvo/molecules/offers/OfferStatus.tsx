/*
 * Lays out a list row with up to two labels on the left and a button on the right, which the
 * caller can replace with an element of its own. OfferSummary uses it for the status part of an
 * offer.
 */
import { memo, type ReactElement, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { noop } from '@framework/core/toggles/idle';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

export interface OfferStatusProps {
  label?: string;
  subLabel?: string;
  buttonLabel?: string;
  isButtonRounded?: boolean;
  withTopDivider?: boolean;
  /** Takes the place of the button. */
  renderRightElement?: ReactElement;
  /**
   * Serves the built-in button only; a custom right element has to bring its own handler.
   */
  onPress?: () => void;
  testID?: string;
}

/**
 * The default for onPress also applies when a parent passes undefined outright, as OfferSummary
 * does when it has no handler, so the button always receives a function.
 */
export const OfferStatus = memo(function OfferStatus({
  label,
  subLabel,
  buttonLabel,
  isButtonRounded,
  withTopDivider,
  renderRightElement,
  onPress = noop,
  testID,
}: OfferStatusProps): ReactNode {
  const Button = useAtom('Button');
  const ListItem = useMolecule('ListItem');
  const styles = useMoleculeStyles('offerStatusStylesCreator');

  // The button is drawn even without a buttonLabel; only renderRightElement takes it away. The
  // left side and the button both get flex 1 to share the row, while a custom element is passed as
  // it is, without that wrapper. Either label is skipped when empty.
  return (
    <View testID={testID}>
      <ListItem
        testID={composeTestID(testID, 'listItem')}
        withTopDivider={withTopDivider}
        containerStyle={styles.row}
        leftElementStyle={styles.half}
        renderLeftElement={
          <>
            {!!label && (
              <Text testID={composeTestID(testID, 'label')} style={styles.label}>
                {label}
              </Text>
            )}
            {!!subLabel && (
              <Text testID={composeTestID(testID, 'subLabel')} style={styles.subLabel}>
                {subLabel}
              </Text>
            )}
          </>
        }
        renderRightElement={
          renderRightElement ?? (
            <View style={styles.half}>
              <Button
                testID={composeTestID(testID, 'button')}
                text={buttonLabel}
                rounded={isButtonRounded}
                onPress={onPress}
              />
            </View>
          )
        }
      />
    </View>
  );
});
