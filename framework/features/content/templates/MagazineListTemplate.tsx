/*
 * Draws the magazine overview as a list of teaser cards. The list settings, the items and the
 * press handler come from the data hook; each row passes its teaser and the handler on to a card.
 */
import { Fragment, memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import type { MagazineTeaser } from '@framework/services/api/content.types';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import type { useMagazineListData } from '../hooks/magazine';

/**
 * Derived from the hook's result, so a change of these fields there shows up here as a type error.
 */
type MagazineListTemplateProps = Pick<
  ReturnType<typeof useMagazineListData>,
  'items' | 'listProps' | 'onMagazineItemPress'
>;

interface TeaserProps {
  teaser: MagazineTeaser;
  index: number;
  onPress: (url: string) => void;
}

/**
 * Memoised, so a row is drawn again only for a new teaser, index or handler, or when a hook inside
 * it changes.
 */
const Teaser = memo(function Teaser({ teaser, index, onPress }: TeaserProps): ReactNode {
  const Icon = useAtom('Icon');
  const BannerCard = useOrganism('BannerCard');
  const styles = useTemplateStyles('magazineListStyleCreator');
  const { isRTL } = useLocale();

  // The test ids count from 1, so row 0 is 'bannerCard1'. The arrow follows the reading direction
  // and points left in right-to-left languages.
  return (
    <View style={styles.container}>
      <Text style={styles.date}>{teaser.date}</Text>
      <BannerCard
        testID={`bannerCard${index + 1}`}
        mediaUrl={teaser.image?.url}
        tagline={teaser.magazine_category?.name}
        header={teaser.title}
        description={teaser.slogan}
        item={teaser.deeplink ?? ''}
        onPress={onPress}
        footerComponent={
          <View style={styles.footer}>
            <Text style={styles.footerText}>{teaser.node_more_link_text}</Text>
            <Icon name={isRTL ? 'Arrow Left' : 'Arrow Right'} size={14} />
          </View>
        }
      />
    </View>
  );
});

const keyOf = ({ url }: MagazineTeaser) => url;

export const MagazineListTemplate = memo(function MagazineListTemplate({
  items,
  listProps,
  onMagazineItemPress,
}: MagazineListTemplateProps): ReactNode {
  const List = useMolecule('List');

  // An empty `Fragment` as divider draws nothing between the rows; the gaps come from the padding
  // of the teasers.
  return (
    <List
      {...listProps}
      testID="magazineList"
      items={items}
      keyExtractor={keyOf}
      DividerComponent={Fragment}
      renderRow={(teaser, index) => (
        <Teaser teaser={teaser} index={index} onPress={onMagazineItemPress} />
      )}
    />
  );
});
