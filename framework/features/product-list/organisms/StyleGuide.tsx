/*
 * Renders a titled row of style chips that can be shown or hidden through a link. The component
 * does not know whether it is open: the caller passes animated styles for both links and for the
 * chips, and reacts to the link press. A chosen style replaces the title and gets a prefix.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { StyleGuideStyles, StyleOption } from '../model/types';

/**
 * The animated styles come in through StyleGuideStyles and must move together, or the link's text
 * would contradict what the chips show.
 */
interface StyleGuideProps extends StyleGuideStyles {
  title?: string;
  selectedStyleTitle?: string;
  data: StyleOption[];
  onLinkPress: () => void;
  onFilterPress: (style: StyleOption) => void;
  chipsWrapperStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export const StyleGuide = memo(function StyleGuide({
  selectedStyleTitle,
  testID,
  ...props
}: StyleGuideProps): ReactNode {
  const Hyperlink = useAtom('Hyperlink');
  const FiltersList = useMolecule('FiltersList');
  const styles = useOrganismStyles('styleGuideOrganismStylesCreator');
  const { t } = useLocale();

  // Both links call the same handler, so it is the caller that has to tell opening from closing.
  const renderLink = (text: string) => (
    <Hyperlink
      testID={composeTestID(testID, 'link')}
      text={text}
      size="S"
      alignWithText
      onPress={props.onLinkPress}
    />
  );

  // Both links and the chips stay mounted in either state, which lets the animated styles fade or
  // resize them without a new mount. An empty selectedStyleTitle counts as none: the prefix goes
  // and the plain title returns.
  return (
    <View testID={testID}>
      <View style={styles.header}>
        <Text numberOfLines={1} style={styles.title}>
          {!!selectedStyleTitle && <Text style={styles.filteredBy}>{t('filtered_by')}: </Text>}
          {selectedStyleTitle || props.title}
        </Text>
        <View style={styles.links}>
          <Animated.View style={props.animatedStylesShowText}>
            {renderLink(t('show'))}
          </Animated.View>
          <Animated.View style={[styles.hideLink, props.animatedStylesHideText]}>
            {renderLink(t('hide'))}
          </Animated.View>
        </View>
      </View>
      <Animated.View style={[styles.chips, props.animatedStyles]}>
        <FiltersList
          testID={composeTestID(testID, 'filtersList')}
          type="image"
          options={props.data}
          chipsNumberOfLines={2}
          chipsWrapperStyle={[styles.chip, props.chipsWrapperStyle]}
          onOptionPress={props.onFilterPress}
        />
      </Animated.View>
    </View>
  );
});
