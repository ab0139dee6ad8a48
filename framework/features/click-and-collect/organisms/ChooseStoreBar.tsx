/*
 * Shows the bottom bar whose one button either selects the store or, in the store locator, asks
 * for directions. The caller decides what a press does; this component picks the label and passes
 * on the remaining bar props.
 */
import type { ReactNode } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useMolecule } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { BottomBarProps } from '@framework/ui/molecules/actions/BottomBar';

import type { ClickAndCollectItem } from '../model/types';

interface ChooseStoreBarProps extends Omit<BottomBarProps, 'primaryButtonProps'> {
  item: ClickAndCollectItem | null;
  isStoreLocator: boolean;
  isSaving: boolean;
  onPress: (item: ClickAndCollectItem) => void;
  buttonTestID: string;
}

export function ChooseStoreBar({
  item,
  isStoreLocator,
  isSaving,
  onPress,
  buttonTestID,
  ...bar
}: ChooseStoreBarProps): ReactNode {
  const { t } = useLocale();
  const BottomBar = useMolecule('BottomBar');
  // A press while no store is selected does nothing, so onPress can rely on a real item.
  const choose = useStaticCallback(() => item && onPress(item));

  return (
    <BottomBar
      {...bar}
      primaryButtonProps={{
        testID: buttonTestID,
        text: t(`mapClickAndCollect.${isStoreLocator ? 'getDirections' : 'selectStore'}`),
        loading: isSaving,
        onPress: choose,
      }}
    />
  );
}
