/*
 * Lays out a centred card from top to bottom: icon, image, title with description and children,
 * buttons, and links. The icon, image, buttons and links appear only when their props are given;
 * the body is always drawn. ContentCard builds the button descriptions and a description renderer,
 * then passes its own props on to the chosen body and to ContentCardHyperLink, which pick out what
 * they need.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewProps, type ViewStyle } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';

import type { ButtonProps } from '../../atoms/buttons/Button';
import { Text } from '../../atoms/Text';
import type { ButtonsSetProps } from '../../molecules/actions/ButtonsSet';
import { Trans, type TransProps } from '../../molecules/text/Trans';
import type { IconName } from '../../theme/iconNames';
import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';
import {
  ContentCardBody,
  ContentCardBodyWithBorder,
  type ContentCardBodyProps,
} from './ContentCardBody';
import { ContentCardHyperLink, type ContentCardHyperLinkProps } from './ContentCardHyperLink';

interface ButtonStyles {
  container?: StyleProp<ViewStyle>;
  text?: StyleProp<TextStyle>;
}

/**
 * renderDescription is left out because the card supplies it itself.
 */
export interface ContentCardProps
  extends Omit<ContentCardBodyProps, 'renderDescription'>, ContentCardHyperLinkProps {
  icon?: IconName;
  iconSize?: number;
  iconColor?: string;
  iconContainerStyle?: StyleProp<ViewStyle>;
  imageIconUrl?: string;
  iconImageContainerStyle?: StyleProp<ViewStyle>;
  description?: string;
  /** A text with tags; it wins over `description`. */
  transDescription?: TransProps;
  descriptionStyle?: StyleProp<TextStyle>;
  isContentWithBorder?: boolean;
  primaryButtonText?: string;
  onPrimaryButtonPress?: () => void;
  primaryButtonLoading?: boolean;
  primaryButtonStyles?: ButtonStyles;
  secondaryButtonText?: string;
  onSecondaryButtonPress?: () => void;
  secondaryButtonStyles?: ButtonStyles;
  buttonsAlignment?: ButtonsSetProps['alignment'];
  buttonsTouchableType?: ButtonProps['touchableType'];
  buttonContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
}

/**
 * A button needs both a text and a handler; otherwise flatMap gets an empty array for it and it
 * disappears from the result. The primary button comes first when both remain.
 */
function describeButtons(props: ContentCardProps): ButtonProps[] {
  // The const assertion keeps each type as a literal, which lets the key built below, such as
  // primaryButtonStyles from primary, be checked against the props.
  const buttons = [
    {
      type: 'primary',
      text: props.primaryButtonText,
      onPress: props.onPrimaryButtonPress,
      loading: props.primaryButtonLoading,
    },
    { type: 'secondary', text: props.secondaryButtonText, onPress: props.onSecondaryButtonPress },
  ] as const;

  // A size that is left out gives large buttons, as only S selects small. The same type name also
  // makes the test ID suffix, for example secondaryButton.
  return buttons.flatMap(({ onPress, ...button }) =>
    !button.text || !onPress
      ? []
      : {
          ...button,
          onPress,
          size: props.size === 'S' ? 'small' : 'large',
          containerStyle: props[`${button.type}ButtonStyles`]?.container,
          textStyle: props[`${button.type}ButtonStyles`]?.text,
          touchableType: props.buttonsTouchableType,
          testID: composeTestID(props.testID, `${button.type}Button`),
        },
  );
}

export const ContentCard = memo(function ContentCard(props: ContentCardProps): ReactNode {
  const {
    icon,
    iconSize = 42,
    iconColor,
    imageIconUrl,
    description,
    transDescription,
    testID,
  } = props;
  const Icon = useAtom('Icon');
  const ButtonsSet = useMolecule('ButtonsSet');
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useOrganismStyles('contentCardStylesCreator');
  const { colors } = useTheme();
  // Both variants take the same props, but they are different component types, so React remounts
  // the body, with any state in its children, when this flag flips.
  const Body = props.isContentWithBorder ? ContentCardBodyWithBorder : ContentCardBody;
  const buttons = describeButtons(props);

  // Passed to the body as a function so that each variant decides where the description goes.
  // Trans returns a list of strings and elements, so it has to stand inside a Text. An empty
  // description gives false, which draws nothing.
  function renderDescription() {
    const style = [styles.description, props.descriptionStyle];
    if (transDescription)
      return (
        <Text style={style}>
          <Trans {...transDescription} />
        </Text>
      );
    return (
      !!description && (
        <Text
          testID={composeTestID(testID, 'description')}
          textBreakStrategy="simple"
          style={style}
        >
          {description}
        </Text>
      )
    );
  }

  // Props set after the spread win: the body gets its own testID, from which the IDs of the title
  // and children are built, while the link row keeps the card's.
  return (
    <View
      testID={testID}
      style={[styles.container, props.containerStyle]}
      onLayout={props.onLayout}
    >
      {icon && (
        <View style={[styles.icon, props.iconContainerStyle]}>
          <Icon
            name={icon}
            size={iconSize}
            color={iconColor ?? colors.icons.default}
            testID={composeTestID(testID, 'icon')}
          />
        </View>
      )}
      {!!imageIconUrl && (
        <ImageContainer
          source={{ uri: imageIconUrl }}
          resizeMode="contain"
          style={[styles.imageIconContainer, props.iconImageContainerStyle]}
          testID={composeTestID(testID, 'image')}
        />
      )}
      <Body
        {...props}
        testID={composeTestID(testID, 'contentCardBody')}
        renderDescription={renderDescription}
      />
      {buttons.length > 0 && (
        <View style={[styles.buttonsContainer, props.buttonContainerStyle]}>
          <ButtonsSet buttons={buttons} alignment={props.buttonsAlignment} />
        </View>
      )}
      <ContentCardHyperLink {...props} />
    </View>
  );
});
