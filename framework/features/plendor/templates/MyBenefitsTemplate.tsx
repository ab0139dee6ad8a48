/*
 * Shows tabs of benefits and, under them, a grid that grows by a page when its end is reached. The
 * outer component gives the tab props to the carousel and the rest to the content, which slices
 * the data. The tab index belongs to the caller, the number of cards shown to the content.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { BENEFITS_PER_PAGE } from '@framework/core/constants/loyalty';
import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';

import type { Benefit } from '../model/benefits';
import type { BenefitCardProps } from '../organisms/BenefitCard';

interface ContentProps extends Pick<BenefitCardProps, 'onCardPress'> {
  data: Benefit[];
}

interface MyBenefitsTemplateProps extends ContentProps {
  tabNames: string[];
  benefitsTabIndex: number;
  setBenefitsTabIndex: (index: number) => void;
}

function MyBenefitsContent({ data, onCardPress }: ContentProps): ReactNode {
  const Grid = useMolecule('Grid');
  const BenefitCard = useOrganism('BenefitCard');
  const styles = useTemplateStyles('myBenefitsStylesCreator');
  // The count is stored with the array it was counted for, so a new array starts again at one page
  // without an effect. Pass the same `data` reference between renders, or the count falls back.
  const [shown, setShown] = useState({ data, count: BENEFITS_PER_PAGE });
  const count = shown.data === data ? shown.count : BENEFITS_PER_PAGE;

  return (
    <Grid
      testID="benefitsList"
      data={data.slice(0, count)}
      keyExtractor={({ code }) => code}
      contentContainerStyle={styles.cards}
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={0.1}
      onEndReached={() => {
        // With a page of 10 and 25 items the count goes 10, 20, 30 and then stops, as `slice`
        // accepts an end past the last item.
        if (count < data.length) setShown({ data, count: count + BENEFITS_PER_PAGE });
      }}
      renderItem={({ item }) => (
        <BenefitCard
          testID="benefitCard"
          type="list"
          benefitItem={item}
          onCardPress={onCardPress}
        />
      )}
    />
  );
}

/**
 * The tab index is the content's key, so a change of tab mounts a new grid at its first page, even
 * if two tabs share an array.
 */
export function MyBenefitsTemplate({
  tabNames,
  benefitsTabIndex,
  setBenefitsTabIndex,
  ...content
}: MyBenefitsTemplateProps): ReactNode {
  const TabCarousel = useMolecule('TabCarousel');
  const styles = useTemplateStyles('myBenefitsStylesCreator');

  return (
    <View style={styles.screen}>
      <TabCarousel
        items={tabNames}
        selectedTabIndex={benefitsTabIndex}
        onTabIndexChange={setBenefitsTabIndex}
      />
      {content.data.length > 0 && <MyBenefitsContent key={benefitsTabIndex} {...content} />}
    </View>
  );
}
