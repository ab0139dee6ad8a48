/*
 * Lists the fitting conditions as rows with an icon, inside a Step whose bottom button calls
 * onNextPress. The button gets no text here, so it shows the one Step falls back on.
 */
import type { ReactNode } from 'react';

import { useAtom, useMolecule } from '@framework/core/registry';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { FittingCondition } from '../../hooks/size/steps';
import { Step } from './Step';

interface FittingConditionsListProps {
  title: string;
  /**
   * Each condition needs an icon of its own, because the icon's name is also the React key of its
   * row. The other fields go to the row as they are.
   */
  fittingConditions: FittingCondition[];
  onNextPress: () => void;
  testID: string;
}

export function FittingConditionsList({
  title,
  fittingConditions,
  onNextPress,
  testID,
}: FittingConditionsListProps): ReactNode {
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');
  const TextSectionTitle = useMolecule('TextSectionTitle');

  return (
    <Step testID={testID} button={{ onPress: onNextPress }}>
      <TextSectionTitle testID={composeTestID(testID, 'textSectionTitle')} title={title} />
      {fittingConditions.map(({ icon, ...texts }) => (
        <ListItem
          {...texts}
          key={icon}
          testID={composeTestID(testID, 'listItem')}
          type="icon"
          withTopDivider
          numberOfSubTitleLines={2}
          renderLeftElement={<Icon name={icon} size={24} />}
        />
      ))}
    </Step>
  );
}
