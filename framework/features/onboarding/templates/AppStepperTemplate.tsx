/*
 * Places the stepper organism in a scroll view within the safe area, so that content taller than
 * the screen can still be reached.
 */
import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { AppStepperProps } from '../organisms/AppStepper';

/**
 * The testID is left out of the props because the template composes it itself; the rest goes to
 * the organism unchanged.
 */
export function AppStepperTemplate(props: Omit<AppStepperProps, 'testID'>): ReactNode {
  const styles = useTemplateStyles('appStepperStylesCreator');
  const AppStepper = useOrganism('AppStepper');

  return (
    <SafeAreaView style={styles.container}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <AppStepper {...props} testID={composeTestID('appStepper', 'org')} />
      </ScrollView>
    </SafeAreaView>
  );
}
