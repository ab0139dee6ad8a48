/*
 * Draws the widget's title with an optional tier badge and chevron, and exports the chevron so
 * that the description can show the same one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { useTheme } from '@framework/ui/theme/useTheme';

interface IlvoWidgetTitleProps {
  title: string;
  tierInfo: string;
  withChevron: boolean;
}

export function WidgetChevron(): ReactNode {
  const Icon = useAtom('Icon');
  // The chevron points towards the end of the line, so it is chosen by the reading direction: left
  // in a right-to-left locale, right otherwise.
  return <Icon name={useLocale().isRTL ? 'Chevron Left' : 'Chevron Right'} size={20} />;
}

export function IlvoWidgetTitle({ title, tierInfo, withChevron }: IlvoWidgetTitleProps): ReactNode {
  const Image = useAtom('Image');
  const styles = useMoleculeStyles('ilvoWidgetStylesCreator');
  const { getImage } = useTheme();

  // An empty tierInfo makes the title bold and leaves out the badge. The double negation matters,
  // because an empty string would otherwise become a child of the View, and React Native takes
  // text only inside Text.
  return (
    <View style={styles.titleRow}>
      <Text role="link" numberOfLines={2} style={[styles.title, !tierInfo && styles.boldTitle]}>
        {title}
      </Text>
      {!!tierInfo && (
        <View style={styles.badge}>
          <Image
            source={getImage('IlvoTierBackground')}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          <Text style={styles.badgeText}>{tierInfo}</Text>
        </View>
      )}
      {withChevron && <WidgetChevron />}
    </View>
  );
}
