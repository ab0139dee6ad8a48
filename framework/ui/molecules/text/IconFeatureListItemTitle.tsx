/*
 * Draws a title, an optional second title on the same line and an optional subtitle beneath. The
 * second title is nested in the first one's Text, so both wrap as one paragraph, parted by two
 * spaces: 'Delivery' and 'Free' read 'Delivery  Free'.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';

export interface GroupedTitle {
  title: string;
  secondaryTitle?: string;
  subtitle?: string;
  secondaryTitleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  /**
   * Left undefined, the subtitle runs to as many lines as it needs.
   */
  subtitleNumberOfLines?: number;
}

interface IconFeatureListItemTitleProps extends GroupedTitle {
  /**
   * Laid over the theme's style of all three texts; the second title's and the subtitle's own
   * styles come after it and win.
   */
  textStyle?: StyleProp<TextStyle>;
}

export const IconFeatureListItemTitle = memo(function IconFeatureListItemTitle({
  title,
  secondaryTitle,
  subtitle,
  subtitleNumberOfLines,
  textStyle,
  secondaryTitleStyle,
  subtitleStyle,
}: IconFeatureListItemTitleProps): ReactNode {
  const styles = useMoleculeStyles('iconFeatureStylesCreator');

  return (
    <View>
      <Text style={[styles.title, textStyle]}>
        {title}
        {!!secondaryTitle && (
          <Text
            style={[styles.secondaryTitle, textStyle, secondaryTitleStyle]}
          >{`  ${secondaryTitle}`}</Text>
        )}
      </Text>
      {!!subtitle && (
        <Text
          numberOfLines={subtitleNumberOfLines}
          style={[styles.subtitle, textStyle, subtitleStyle]}
        >
          {subtitle}
        </Text>
      )}
    </View>
  );
});
