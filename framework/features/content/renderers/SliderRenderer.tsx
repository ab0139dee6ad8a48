/*
 * Shows slides in a pager with a text panel and page dots beneath. The pager reports the index of
 * the current slide, which is held in state and selects the panel's text, its colours and the
 * active dot. The images live inside the pager, while the panel is a single view that changes with
 * the index.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';

import { openLink } from '../hooks/sliderCtaLists';
import type { BlockProps } from '../model/blockProps';
import type { Slide } from '../model/blocks';
import { fill, ink } from '../model/campaignStyles';
import { EmptyBlock } from '../molecules/EmptyBlock';
import { SlidePager } from '../molecules/SlidePager';
import { SliderBannerItem } from '../molecules/SliderBannerItem';

interface SliderRendererProps extends BlockProps {
  data: readonly Slide[];
  handleMultipleCtaNavigation?: (slide: Slide) => void;
}

export function SliderRenderer({
  data,
  handleMultipleCtaNavigation,
  onComponentReady,
}: SliderRendererProps): ReactNode {
  const PageControl = useAtom('PageControl');
  const styles = useOrganismStyles('sliderRendererStylesCreator');
  const [activeIndex, setActiveIndex] = useState(0);
  // Undefined for an empty list or an index beyond a shortened one, hence the optional access in
  // the panel below.
  const active = data[activeIndex];
  if (data.length === 0) return <EmptyBlock onComponentReady={onComponentReady} />;

  // A slide with calls to action goes to handleMultipleCtaNavigation even if it also has a link;
  // openLink is used only when ctas is empty. Readiness follows the first slide's load, so later
  // slides neither delay it nor signal it again.
  return (
    <View style={styles.container}>
      <SlidePager onIndexChange={setActiveIndex}>
        {data.map((slide, position) => (
          <SliderBannerItem
            key={position}
            imageUrl={slide.imgUrl}
            label={slide.title}
            hasLink={!!slide.link}
            onPress={() =>
              slide.ctas.length > 0 ? handleMultipleCtaNavigation?.(slide) : openLink(slide.link)
            }
            onLoadEnd={position === 0 ? onComponentReady : undefined}
          />
        ))}
      </SlidePager>
      <View style={[styles.info, fill(active?.backgroundColor)]}>
        <Text role="heading" style={[styles.title, ink(active?.titleColor)]}>
          {active?.title}
        </Text>
        <Text style={[styles.text, ink(active?.textColor)]}>{active?.text}</Text>
        <View style={styles.dots}>
          <PageControl items={data} activeDotIndex={activeIndex} />
        </View>
      </View>
    </View>
  );
}
