/*
 * Renders one card in two forms, chosen by `data.type`: an invitation with a button, or a fit that
 * is already saved. MyFitCard draws the frame and the picture, then passes its props on whole to
 * Invitation or SavedFit. Parts and styles are looked up by name in the registry during render.
 * Presses leave the card through callbacks in the data, and no state is kept here.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import type { ImageName } from '@framework/ui/theme/imageNames';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { StyleAttributes } from '../molecules/StyleAttributes';

/**
 * One shape serves both forms, and some fields count in one alone. The invitation reads `linkText`
 * and `onLinkPress`; the saved form reads `subtitle`, `buttonType`, `isLoading`, the attributes,
 * the colours and the edit and delete callbacks.
 */
export interface MyFitCardData {
  type: 'empty' | 'fulfilled';
  title?: string;
  subtitle?: string;
  description?: string;
  /**
   * Wins over `imageUri` when both are given.
   */
  imageName?: ImageName;
  imageUri?: string;
  primaryButtonText?: string;
  buttonType?: 'primary' | 'secondary';
  isLoading?: boolean;
  linkText?: string;
  styleId?: number;
  braAttributes?: string[];
  selectedColors?: string[];
  onPrimaryButtonPress: () => void;
  /**
   * Leaving out this handler, or the edit or delete one, also removes its control from the card.
   */
  onLinkPress?: () => void;
  onEditPress?: () => void;
  onDeletePress?: (styleId: number) => void;
}

export interface MyFitCardProps {
  data: MyFitCardData;
  maxVisibleColors?: number;
  testID?: string;
}

/**
 * The double negation before the description turns an empty string into false. A bare empty string
 * would land in the View as text outside a Text, which React Native does not allow.
 */
function Invitation({ data, testID }: MyFitCardProps): ReactNode {
  const Button = useAtom('Button');
  const Hyperlink = useAtom('Hyperlink');
  const styles = useOrganismStyles('myFitCardStylesCreator');

  return (
    <>
      <Text
        testID={composeTestID(testID, 'myFitSizeStyle')}
        role="heading"
        style={[styles.title, styles.emptyTitle]}
      >
        {data.title}
      </Text>
      {!!data.description && (
        <Text testID={composeTestID(testID, 'myFitDesc')} style={styles.text}>
          {data.description}
        </Text>
      )}
      <View style={styles.row}>
        <Button
          testID={composeTestID(testID, 'findMySizeStyle')}
          size="small"
          containerStyle={styles.button}
          type="secondary"
          text={data.primaryButtonText}
          onPress={data.onPrimaryButtonPress}
        />
        {data.onLinkPress && (
          <Hyperlink
            testID={composeTestID(testID, 'hyperlink')}
            size="S"
            text={data.linkText}
            onPress={data.onLinkPress}
          />
        )}
      </View>
    </>
  );
}

/**
 * The description and the attributes share the card's width with the picture but use different end
 * margins. The subtitle row and the title have none, as the saved picture sits at the bottom.
 */
function SavedFit({ data, maxVisibleColors, testID }: MyFitCardProps): ReactNode {
  // A card without a style id still gives the delete callback a number, namely 0.
  const { onEditPress, onDeletePress, styleId = 0 } = data;
  const Button = useAtom('Button');
  const ButtonIcon = useAtom('ButtonIcon');
  const styles = useOrganismStyles('myFitCardStylesCreator');

  return (
    <>
      <View style={styles.row}>
        <Text testID={composeTestID(testID, 'myFitSizeStyle')} style={styles.subtitle}>
          {data.subtitle}
        </Text>
        {onEditPress && (
          <ButtonIcon
            testID={composeTestID(testID, 'editIcon')}
            icon="Edit"
            onPress={onEditPress}
          />
        )}
        {onDeletePress && (
          <ButtonIcon
            testID={composeTestID(testID, 'deleteIcon')}
            icon="Trash"
            onPress={() => onDeletePress(styleId)}
          />
        )}
      </View>
      <Text
        testID={composeTestID(testID, 'myFitSizeStyleValue')}
        role="heading"
        style={styles.title}
      >
        {data.title}
      </Text>
      {!!data.description && (
        <Text
          testID={composeTestID(testID, 'myFitDesc')}
          style={[styles.text, styles.besidePicture]}
        >
          {data.description}
        </Text>
      )}
      <StyleAttributes
        style={styles.besideStylePicture}
        testID={testID}
        attributes={data.braAttributes}
        colors={data.selectedColors}
        maxVisibleColors={maxVisibleColors}
      />
      <View style={styles.row}>
        <Button
          testID={composeTestID(testID, 'shopBySizeStyle')}
          size="small"
          containerStyle={styles.button}
          type={data.buttonType}
          loading={data.isLoading}
          text={data.primaryButtonText}
          onPress={data.onPrimaryButtonPress}
        />
      </View>
    </>
  );
}

/**
 * The memo compares props shallowly, so it saves a render only while the parent passes the same
 * `data` object. A new object with equal fields renders the card again.
 */
export const MyFitCard = memo(function MyFitCard(props: MyFitCardProps): ReactNode {
  const { type, imageName, imageUri } = props.data;
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useOrganismStyles('myFitCardStylesCreator');
  const { getImage } = useTheme();
  const { isRTL } = useLocale();
  // Decides four things together: the picture's corner, its resize mode, the body below it and so
  // the set of fields in use. The picture stands before the body in the tree, so texts and buttons
  // are drawn over it where they overlap.
  const isSaved = type === 'fulfilled';

  return (
    <View testID={props.testID} style={styles.container}>
      <View style={[styles.picture, isSaved ? styles.savedPicture : styles.emptyPicture]}>
        <ImageContainer
          testID={composeTestID(props.testID, 'imageThumbnail')}
          source={imageName ? getImage(imageName) : { uri: imageUri }}
          resizeMode={isSaved ? 'cover' : 'contain'}
          flipRTL={isRTL}
        />
      </View>
      {isSaved ? <SavedFit {...props} /> : <Invitation {...props} />}
    </View>
  );
});
