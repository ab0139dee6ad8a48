/*
 * Lays out a selection step as logo, title, list and confirm button, and is shared by the language
 * and country screens. It holds no state: the selection and the button's state come in as props,
 * and presses go back through the callbacks.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useAtom, useTemplateStyles } from '@framework/core/registry';
import {
  SelectionList,
  type SelectionProps,
} from '@framework/features/localisation/shared/SelectionList';
import type { IconProps } from '@framework/ui/atoms/Icon';
import { Text } from '@framework/ui/atoms/Text';

/**
 * The list's own props are inherited from SelectionProps and reach SelectionList through the rest
 * object. A new prop meant for the template must be destructured below, or it is passed on to the
 * list.
 */
export interface InitAppSelectionTemplateProps extends SelectionProps {
  title: string;
  buttonTitle: string;
  buttonTestID: string;
  onNextPress: () => void;
  isButtonDisabled: boolean;
  isLoading: boolean;
  isRoundedButton?: boolean;
  logoTestID: string;
  iconSize?: number;
  iconSizes?: IconProps['sizes'];
}

export function InitAppSelectionTemplate({
  title,
  buttonTitle,
  buttonTestID,
  onNextPress,
  isButtonDisabled,
  isLoading,
  isRoundedButton = false,
  logoTestID,
  iconSize,
  iconSizes,
  ...selection
}: InitAppSelectionTemplateProps): ReactNode {
  const styles = useTemplateStyles('initAppSelectionStylesCreator');
  const BrandLogo = useAtom('BrandLogo');
  const BottomOffsetView = useAtom('BottomOffsetView');
  const Button = useAtom('Button');

  // Only the top edge is inset here, as the bottom is left to BottomOffsetView around the button.
  return (
    <SafeAreaView edges={['top']} style={styles.container}>
      <View style={styles.logo}>
        <BrandLogo
          type="primary"
          testID={`BrandLogo_${logoTestID}`}
          iconSize={iconSize}
          sizes={iconSizes}
        />
      </View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={styles.list}>
        <SelectionList {...selection} />
      </View>
      <BottomOffsetView style={styles.footer}>
        <Button
          testID={buttonTestID}
          text={buttonTitle}
          onPress={onNextPress}
          disabled={isButtonDisabled}
          loading={isLoading}
          rounded={isRoundedButton}
        />
      </BottomOffsetView>
    </SafeAreaView>
  );
}
