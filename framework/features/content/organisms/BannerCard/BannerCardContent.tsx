/*
 * Draws a card's tagline, header, description, legal text and button, with an optional frame and
 * footer. The pieces are prepared first and then placed in one of two layouts: a text box, with
 * the tagline above the frame and the button inside it, or a plain block, with the button after
 * the texts. Position and media type decide the colors and padding, and the caller's styles come
 * last in each list.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { contentVerticalAlignmentToPositionMap, isOverMedia } from '../../model/banners';

export interface BannerCardTextProps {
  tagline?: string;
  header?: string;
  description?: ReactNode;
  legalText?: string;
  buttonText?: string;
  buttonDisabled?: boolean;
  /** "textBox" frames all below the tagline; any other kind frames the block, open to the media. */
  outlineType?: string;
  taglineStyle?: StyleProp<TextStyle>;
  headerStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  legalTextStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  textContentWrapperStyle?: StyleProp<ViewStyle>;
  footerComponent?: ReactNode;
  testID?: string;
}

interface BannerCardContentProps extends BannerCardTextProps {
  contentType: 'image' | 'video';
  contentPosition: string;
  /**
   * Set by BannerCard from the picture's ratio. The text itself must also be filled for anything
   * to appear.
   */
  displaysLegalText: boolean;
  displaysButton: boolean;
  onButtonPress: () => void;
}

export const BannerCardContent = memo(function BannerCardContent(
  props: BannerCardContentProps,
): ReactNode {
  const { contentPosition, outlineType, footerComponent, testID } = props;
  const Button = useAtom('Button');
  const styles = useOrganismStyles('bannerCardStylesCreator');
  const positionedOverMedia = isOverMedia(contentPosition);
  const isTextBox = outlineType === 'textBox';
  // Colors are inverted only over a video. Texts over an image keep the normal ones, and the legal
  // text is not inverted in either case.
  const isInverted = positionedOverMedia && props.contentType === 'video';
  const inverted = isInverted && styles.textInverted;
  // Undefined for a position the map does not hold. The content then keeps the centering from
  // contentNextToImage.
  const justifyContent = contentVerticalAlignmentToPositionMap[contentPosition];

  // Gives false for an empty text, so no blank line takes up space. The text box layout relies on
  // this to leave out the tagline's wrapper, with its fixed height, when there is no tagline.
  const renderText = (name: string, text: ReactNode, style: StyleProp<TextStyle>) =>
    !!text && (
      <Text testID={composeTestID(testID, name)} style={style}>
        {text}
      </Text>
    );

  const tagline = renderText('tagLine', props.tagline, [
    styles.tagline,
    isTextBox && styles.taglineTextOutline,
    inverted,
    props.taglineStyle,
  ]);
  const texts = (
    <>
      {renderText('header', props.header, [styles.header, inverted, props.headerStyle])}
      {renderText('description', props.description, [
        styles.description,
        inverted,
        props.descriptionStyle,
      ])}
      {props.displaysLegalText &&
        renderText('legalText', props.legalText, [styles.legalText, props.legalTextStyle])}
    </>
  );
  // BannerCard has already checked the label, handler and item, so only its flag counts here. The
  // inverted colors come before the caller's, which can therefore still replace them.
  const button = props.displaysButton && (
    <Button
      testID={composeTestID(testID, 'button')}
      touchableType="opacity"
      text={props.buttonText}
      disabled={props.buttonDisabled}
      containerStyle={[styles.button, isInverted && styles.buttonInverted, props.buttonStyle]}
      textStyle={[isInverted && styles.buttonTextInverted, props.buttonTextStyle]}
      onPress={props.onButtonPress}
    />
  );
  // The frame has no border on the side facing the media. Content at the top has the media below
  // it and loses its bottom border; other positions lose the top one.
  const openSide =
    contentPosition === 'top' ? styles.outlineTopContent : styles.outlineBottomContent;

  // The order of the styles matters: contentOverImage has to follow contentNextToImage to replace
  // its background with a transparent one, and contentStyle comes last so a caller can override
  // both.
  return (
    <View
      testID={composeTestID(testID, 'content')}
      style={[
        styles.content,
        styles.contentNextToImage,
        positionedOverMedia && styles.contentOverImage,
        isTextBox && styles.contentWithTextBoxOutline,
        justifyContent && { justifyContent },
        props.contentStyle,
      ]}
    >
      {isTextBox ? (
        <>
          {tagline && <View style={styles.taglineWrapper}>{tagline}</View>}
          <View style={[styles.textBoxWrapperWithOutline, props.textContentWrapperStyle]}>
            <View style={styles.outline} />
            {texts}
            {button}
          </View>
        </>
      ) : (
        <>
          {!!outlineType && <View style={[styles.outline, openSide]} />}
          <View style={[styles.texts, props.textContentWrapperStyle]}>
            {tagline}
            {texts}
          </View>
          {button}
        </>
      )}
      {footerComponent}
    </View>
  );
});
