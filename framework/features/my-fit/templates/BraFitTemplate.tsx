/*
 * Renders a choice between two ways to get a bra size as radio rows, with one button underneath.
 * The choice is held by the caller: a tap goes out through onRowPress, and the row shows as active
 * only once activeRowType comes back changed. onNextPress carries no argument, so the caller must
 * already know the active row when the button is pressed.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { BraFitType } from '../hooks/size/steps';
import { Step } from './parts/Step';

export interface BraFitTemplateProps {
  activeRowType: BraFitType;
  onRowPress: (type: BraFitType) => void;
  onNextPress: () => void;
  testID?: string;
}

/**
 * The first entry of a pair is the React key, the value reported on press and the end of the title
 * key, so 'findMySize' gives 'myFit.findMySize'. Without as const the entries would widen to
 * string and no longer fit BraFitType.
 */
const ROWS = [
  ['findMySize', 'braFit.measure'],
  ['evaluateMyBra', 'braFit.check'],
] as const;

export function BraFitTemplate({
  activeRowType,
  onRowPress,
  onNextPress,
  testID,
}: BraFitTemplateProps): ReactNode {
  const ListItem = useMolecule('ListItem');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useTemplateStyles('braFitTemplateStylesCreator');
  const { t } = useLocale();

  return (
    <View style={styles.container}>
      <Step testID={testID} button={{ testID: 'submitButton', onPress: onNextPress }}>
        <TextSectionTitle
          testID={composeTestID(testID, 'textSectionTitle')}
          title={t('braFit.needHelp')}
        />
        {ROWS.map(([type, subtitle]) => (
          <ListItem
            key={type}
            testID={composeTestID(testID, 'listItem')}
            type="radio"
            withDivider
            title={t(`myFit.${type}`)}
            subtitle={t(subtitle)}
            numberOfSubTitleLines={2}
            active={type === activeRowType}
            onPress={() => onRowPress(type)}
          />
        ))}
      </Step>
    </View>
  );
}
