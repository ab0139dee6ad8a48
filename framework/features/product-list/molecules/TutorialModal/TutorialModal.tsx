/*
 * Wraps an element and opens an overlay that explains it. `useTutorialModal` measures the wrapping
 * view, and the overlay is mounted once a position is known; `renderContent` gets that position
 * together with the closing callback. The backdrop and the system's close request both end in
 * `hideTutorial`, and the parent must then turn `visible` off.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Overlay } from '@framework/ui/atoms/Overlay';

import type { TutorialLayer } from '../../model/tutorial';
import { useTutorialModal } from './useTutorialModal';

interface TutorialModalProps {
  /** The element that the tutorial points at. */
  children: ReactNode;
  visible: boolean;
  /**
   * Gates only the overlay. The measuring depends on `visible` alone.
   */
  shouldDisplayTutorialModal: boolean;
  renderContent: (layer: TutorialLayer) => ReactNode;
  hideTutorial: () => void;
  onTutorialOpen: () => void;
  testID?: string;
}

export function TutorialModal({ visible, hideTutorial, ...props }: TutorialModalProps): ReactNode {
  const styles = useMoleculeStyles('tutorialModalStylesCreator');
  const { t } = useLocale();
  const { elementRef, position } = useTutorialModal(visible);

  // `collapsable={false}` keeps Android from flattening the wrapper away, which would leave
  // nothing to measure. The last position outlives `visible`, so the overlay is told to hide
  // instead of being unmounted at once. The negative `tabIndex` keeps the backdrop out of the
  // keyboard's tab order.
  return (
    <View ref={elementRef} testID={props.testID} collapsable={false}>
      {props.children}
      {props.shouldDisplayTutorialModal && position && (
        <Overlay
          visible={visible}
          animationType="fade"
          onShow={props.onTutorialOpen}
          onRequestClose={hideTutorial}
        >
          <Pressable
            role="button"
            aria-label={t('accessibility.close')}
            tabIndex={-1}
            style={styles.backdrop}
            onPress={hideTutorial}
          />
          <View style={styles.layer}>{props.renderContent({ position, hideTutorial })}</View>
        </Overlay>
      )}
    </View>
  );
}
