/*
 * Draws one magazine article: its picture and headings on top, the date and the text below. The
 * paragraphs are turned into a single piece of HTML, which `ArticleBody` renders inside the scroll
 * view.
 */
import { memo, useMemo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import type { MagazineArticle } from '@framework/services/api/content.types';
import { Text } from '@framework/ui/atoms/Text';

import { articleHtml } from '../model/html';
import { ArticleBody } from '../molecules/ArticleBody';

export const MagazineDetailsTemplate = memo(function MagazineDetailsTemplate({
  data,
}: {
  data: MagazineArticle;
}): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useTemplateStyles('magazineDetailsStyleCreator');
  // Depends on the paragraphs alone, so a new `data` object that holds the same paragraphs array
  // does not build the HTML again.
  const html = useMemo(() => articleHtml(data.magazine_paragraphs), [data.magazine_paragraphs]);
  // Undefined for a missing as well as an empty list; the header then starts with the headings.
  const picture = data.image?.[0];

  return (
    <ScrollView>
      <View style={styles.header}>
        {!!picture?.url && <ImageContainer source={{ uri: picture.url }} style={styles.image} />}
        <View style={styles.headings}>
          <Text style={styles.category}>{data.magazine_category?.name}</Text>
          <Text role="heading" style={styles.title}>
            {data.name}
          </Text>
          <Text style={styles.slogan}>{data.slogan}</Text>
        </View>
      </View>
      <View style={styles.content}>
        {!!data.date && <Text style={styles.date}>{data.date}</Text>}
        <ArticleBody html={html} />
      </View>
    </ScrollView>
  );
});
