/*
 * Draws the list of photo categories below a short introduction and a privacy link. The texts are
 * looked up by translation key, while the rows come from the data hook's categoriesList. A press
 * on a row goes to onCategoryPress, and a press on the link to onPrivacyPolicyLinkPress.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import type { useInstagramFeedCategoryData } from '../hooks/categories';

/**
 * Translation keys in the order in which they are shown. They also serve as React keys, so no
 * entry may occur twice.
 */
const PARAGRAPHS = [
  'instagramFeed.textFirst',
  'instagramFeed.textSecond',
  'instagramFeed.textThird',
];

export function InstagramFeedCategoryTemplate({
  categoriesList,
  onCategoryPress,
  onPrivacyPolicyLinkPress,
}: ReturnType<typeof useInstagramFeedCategoryData>): ReactNode {
  const { t } = useLocale();
  const Hyperlink = useAtom('Hyperlink');
  const ImageContainer = useMolecule('ImageContainer');
  const List = useMolecule('List');
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('instagramFeedCategoryStylesCreator');

  const header = (
    <View style={styles.header}>
      {PARAGRAPHS.map((key) => (
        <Text key={key} style={styles.paragraph}>
          {t(key)}
        </Text>
      ))}
      <Hyperlink
        size="M"
        text={t('instagramFeed.privacyNotice')}
        textStyle={styles.link}
        onPress={onPrivacyPolicyLinkPress}
      />
    </View>
  );

  // A categoriesList that is null or undefined becomes an empty list, so the introduction is still
  // passed on without rows. Category names can hold HTML entities, which would show up as raw
  // codes if the title were not decoded. A category without a name gets an empty title.
  return (
    <List
      testID="instagramFeedCategory"
      items={categoriesList ?? []}
      keyExtractor={({ key }) => key}
      showTopDivider={false}
      headerComponent={header}
      renderRow={(category) => (
        <ListItem
          testID={`instagram_feed_category_${category.name}`}
          item={category}
          title={decodeHTMLEntities(category.name ?? '')}
          renderLeftElement={
            <ImageContainer source={{ uri: category.product_url }} style={styles.thumbnail} />
          }
          contentAlign="center"
          withNavigationIcon
          onPress={onCategoryPress}
        />
      )}
    />
  );
}
