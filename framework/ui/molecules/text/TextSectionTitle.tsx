/*
 * Draws a section heading: a title row that may carry a chip, a link and icons, with an optional
 * subtitle and its own link below. TextSectionTitle picks the layout from alignment and
 * chipsPosition, then hands its whole props object to Subtitle, which reads only the subtitle
 * fields and the test ID. Atoms, molecules and styles are looked up by name in the registry, and
 * both components call these hooks before any branch.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';

import type { ChipsProps } from '../../atoms/chips/Chips';
import { Text } from '../../atoms/Text';
import { composeTestID } from '../../utils/composeTestID';
import type { IconEntry } from '../actions/IconsSet';

export interface TextSectionTitleProps {
  title?: string;
  alignment?: 'start' | 'center' | 'space-between';
  smallTitle?: boolean;
  applyRTL?: boolean;
  linkText?: string;
  onLinkPress?: () => void;
  linkDisabled?: boolean;
  linkStyle?: StyleProp<TextStyle>;
  /**
   * An empty string counts as no chip, and then neither chipsType nor chipsPosition has an effect.
   */
  chipsText?: string;
  chipsType?: ChipsProps['type'];
  chipsPosition?: 'middle' | 'side';
  rightIcons?: readonly IconEntry[];
  subtitle?: string;
  /**
   * Needs both subtitleLinkOnPress and a non-empty subtitle; if either is missing, the link is not
   * drawn.
   */
  subtitleLinkText?: string;
  subtitleLinkOnPress?: () => void;
  subtitleLinkPosition?: 'side' | 'bottom';
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  testID?: string;
}

function Subtitle({
  subtitle,
  subtitleLinkText,
  subtitleLinkOnPress,
  subtitleLinkPosition = 'side',
  subtitleStyle,
  testID,
}: TextSectionTitleProps): ReactNode {
  const Hyperlink = useAtom('Hyperlink');
  const styles = useMoleculeStyles('textSectionTitleStylesCreator');
  const link = !!subtitleLinkText && subtitleLinkOnPress && (
    <Hyperlink
      size="S"
      embeddedInText
      text={subtitleLinkText}
      textStyle={styles.subtitleLink}
      onPress={() => subtitleLinkOnPress()}
      testID={composeTestID(testID, 'linkSubtitle')}
    />
  );

  // On the side, the link is nested in the subtitle's Text after a literal space, so it runs on
  // with the words; at the bottom it is a sibling after that Text. A false or undefined link draws
  // nothing in either place.
  return (
    <>
      <Text testID={composeTestID(testID, 'subtitle')} style={[styles.subtitle, subtitleStyle]}>
        {subtitle}
        {link && subtitleLinkPosition === 'side' && <> {link}</>}
      </Text>
      {subtitleLinkPosition === 'bottom' && link}
    </>
  );
}

export const TextSectionTitle = memo(function TextSectionTitle(
  props: TextSectionTitleProps,
): ReactNode {
  const {
    title,
    alignment,
    linkText,
    chipsText,
    chipsType = 'informational-neutral',
    chipsPosition = 'middle',
    rightIcons,
    testID,
  } = props;
  const Chips = useAtom('Chips');
  const Hyperlink = useAtom('Hyperlink');
  const IconsSet = useMolecule('IconsSet');
  const styles = useMoleculeStyles('textSectionTitleStylesCreator');
  const isCentered = alignment === 'center';
  // With start or no alignment both flags are false, and the title wrapper gets the growing style.
  const isSpread = alignment === 'space-between';
  // By itself a chip would stand at the top of the row, not at its middle.
  const chip = !!chipsText && (
    <View>
      <Chips type={chipsType} title={chipsText} testID={composeTestID(testID, 'chips')} />
    </View>
  );

  // For space-between, an empty view comes before the title, and the title wrapper gives up the
  // growing style. A middle chip shares the wrapper with the title; a side chip goes between the
  // link and the icons. The caller's containerStyle and titleStyle come last in their arrays, so
  // they override the defaults.
  return (
    <View
      testID={testID}
      style={[
        styles.container,
        props.applyRTL && styles.containerRTL,
        isCentered && styles.centerAlignment,
        props.containerStyle,
      ]}
    >
      <View style={[styles.titleContainer, !!chip && chipsPosition === 'side' && styles.withChips]}>
        {isSpread && <View style={styles.expandedContainer} />}
        <View
          style={[
            styles.textWrapper,
            styles.shrinking,
            !isSpread && styles.growing,
            !!chip && chipsPosition === 'middle' && styles.withChips,
          ]}
        >
          <Text
            testID={composeTestID(testID, 'title')}
            role="heading"
            style={[
              styles.shrinking,
              props.smallTitle ? styles.smallTitle : styles.title,
              isCentered && styles.centeredText,
              props.titleStyle,
            ]}
          >
            {title}
          </Text>
          {chipsPosition === 'middle' && chip}
        </View>
        <View style={[styles.textWrapper, isSpread && styles.sideContentWrapper]}>
          {!!linkText && (
            <Hyperlink
              size="S"
              text={linkText}
              disabled={props.linkDisabled}
              textStyle={props.linkStyle}
              onPress={() => props.onLinkPress?.()}
              testID={composeTestID(testID, 'link')}
            />
          )}
          {chipsPosition === 'side' && chip}
          {rightIcons && (
            <IconsSet icons={rightIcons} testID={composeTestID(testID, 'rightIcons')} />
          )}
        </View>
      </View>
      {!!props.subtitle && <Subtitle {...props} />}
    </View>
  );
});
