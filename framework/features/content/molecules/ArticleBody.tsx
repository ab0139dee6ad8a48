/*
 * Renders an article's HTML without a web view. `parseArticle` cuts the HTML into parts: an image
 * part becomes a picture, and any other part becomes a text block whose runs are nested texts, so
 * that they flow on as one paragraph.
 */
import { memo, useState, type ReactNode } from 'react';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';

import { parseArticle, type ArticlePart, type TextRun } from '../model/articleParts';
import { openContentLink } from '../shared/openContentLink';

/** As wide as the article. A picture that states no size takes its own once it has loaded. */
function HTMLImage({ uri, aspectRatio, alt }: ArticlePart & { kind: 'image' }): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  // This ratio holds the space until the picture loads. A picture of 800 by 400 then sets 2, while
  // a height of 0 is ignored, as it would give no usable ratio. A stated `aspectRatio` still goes
  // first.
  const [ownRatio, setOwnRatio] = useState(1.5);

  return (
    <ImageContainer
      source={{ uri }}
      accessibilityLabel={alt}
      style={{ aspectRatio: aspectRatio ?? ownRatio }}
      onLoad={({ source }) => source.height > 0 && setOwnRatio(source.width / source.height)}
    />
  );
}

function Run({ text, isBold, isItalic, href }: TextRun): ReactNode {
  const styles = useTemplateStyles('magazineDetailsStyleCreator');

  // Spreading false adds nothing, so a run without an address gets neither the link role nor a
  // press handler.
  return (
    <Text
      style={[isBold && styles.bold, isItalic && styles.italic, !!href && styles.link]}
      {...(!!href && { role: 'link', onPress: () => openContentLink(href) })}
    >
      {text}
    </Text>
  );
}

/** An article's HTML in native views. */
export const ArticleBody = memo(function ArticleBody({ html }: { html: string }): ReactNode {
  const styles = useTemplateStyles('magazineDetailsStyleCreator');

  // The part's kind doubles as the style's key, so a new kind of text needs a style of the same
  // name.
  return parseArticle(html).map((part, index) =>
    part.kind === 'image' ? (
      <HTMLImage key={index} {...part} />
    ) : (
      <Text
        key={index}
        role={part.kind === 'heading' ? 'heading' : undefined}
        style={styles[part.kind]}
      >
        {part.runs.map((run, position) => (
          <Run key={position} {...run} />
        ))}
      </Text>
    ),
  );
});
