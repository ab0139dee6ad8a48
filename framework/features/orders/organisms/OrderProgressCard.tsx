/*
 * Draws an order's status heading and, below it, a timeline next to the texts of its steps. The
 * steps and the timeline are tied by measured heights: each step records its own height in state
 * after layout, and the timeline gets the whole record. Reached steps can show a subnote, and one
 * chosen step can offer the store's phone number.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { ProgressStep } from '../model/progress';

export interface OrderProgressCardProps {
  statusTitle: string;
  statusDescription: string;
  steps: ProgressStep[];
  /**
   * Counted from 0, and the step at this index is itself reached; -1 would leave them all pending.
   */
  currentStepIndex: number;
  /** The step that offers to call the store, counted from 1. */
  storePhoneNumberButtonStepIndex?: number;
  /**
   * Null, missing or empty leaves the call section out, even where a step is named for it.
   */
  storePhoneNumber?: string | null;
  openDialer: (phoneNumber: string) => void;
  isPendingPaymentStatus?: boolean;
  testID?: string;
}

export function OrderProgressCard(props: OrderProgressCardProps): ReactNode {
  const { steps, currentStepIndex, storePhoneNumber, testID } = props;
  const { t } = useLocale();
  const Timeline = useAtom('Timeline');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const OrderDialableStoreSection = useOrganism('OrderDialableStoreSection');
  const styles = useOrganismStyles('orderProgressCardStylesCreator');
  // A store's address can run to three lines, so the dots follow the texts' real heights.
  const [stepHeights, setStepHeights] = useState<Record<number, number>>({});

  // The title is the React key, so two steps must not share one. Heights are merged through the
  // updater form, because several steps can report before the next render and a copy of the old
  // record would drop some.
  const renderStep = ({ title, subnote }: ProgressStep, index: number) => {
    // With currentStepIndex 1, the steps numbered 1 and 2 are reached, and number 3 gets the
    // pending colour and no subnote. A button index of 3 still puts the call section under number
    // 3, reached or not.
    const number = index + 1;
    const isReached = index <= currentStepIndex;
    return (
      <View
        key={title}
        testID={composeTestID(testID, `step${number}`)}
        style={styles.step}
        onLayout={({ nativeEvent: { layout } }) =>
          setStepHeights((heights) => ({ ...heights, [index]: layout.height }))
        }
      >
        <Text
          testID={composeTestID(testID, `stepTitle${number}`)}
          numberOfLines={1}
          style={[styles.title, !isReached && styles.pendingTitle]}
        >
          {title}
        </Text>
        {isReached && !!subnote && (
          <Text
            testID={composeTestID(testID, `stepSubnote${number}`)}
            numberOfLines={3}
            style={styles.subnote}
          >
            {subnote}
          </Text>
        )}
        {number === props.storePhoneNumberButtonStepIndex && !!storePhoneNumber && (
          <View style={styles.callStore}>
            <OrderDialableStoreSection
              storePhoneNumber={storePhoneNumber}
              openDialer={props.openDialer}
            />
          </View>
        )}
      </View>
    );
  };

  return (
    <View testID={testID} style={styles.container}>
      <TextSectionTitle
        testID={composeTestID(testID, 'textSectionTitle')}
        title={props.statusTitle}
        subtitle={props.statusDescription}
        subtitleStyle={styles.description}
        chipsType="informational-warning"
        chipsPosition="side"
        chipsText={
          props.isPendingPaymentStatus ? t('orderDetailsStatus.pendingPayment.chips') : undefined
        }
      />
      <View style={styles.row}>
        <View style={styles.timeline}>
          <Timeline
            testID={composeTestID(testID, 'timeline')}
            stepsQuantity={steps.length}
            currentStepIndex={currentStepIndex}
            stepHeights={stepHeights}
          />
        </View>
        <View style={styles.steps}>{steps.map(renderStep)}</View>
      </View>
    </View>
  );
}
