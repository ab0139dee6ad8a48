/*
 * Lays out the settings page as a scrolling column of sections, with a loader and a snackbar above
 * it. Each section receives all the props and picks what it needs, so the template's props are the
 * sum of the sections' own types plus a few for the page itself. It holds no state.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { Text } from '@framework/ui/atoms/Text';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';

import {
  DeleteAccountModal,
  MoreSection,
  RegionalSection,
  type AccountDeletion,
  type MoreSettings,
  type RegionalSettings,
} from './SettingsLinks';
import {
  BiometricSection,
  CommunicationSection,
  PushSection,
  type BiometricSettings,
  type ConsentSettings,
  type PushSettings,
} from './SettingsSwitches';

export interface AppSettingsTemplateProps
  extends
    PushSettings,
    ConsentSettings,
    BiometricSettings,
    RegionalSettings,
    MoreSettings,
    AccountDeletion {
  isLoading: boolean;
  /**
   * Communication settings show only for an authorized user, while push, regional and further
   * settings show for everyone.
   */
  isUserAuthorized: boolean;
  showBiometric: boolean;
  version: string;
  onAppVersionPress: () => void;
  snackbarProps: SnackbarController;
}

export function AppSettingsTemplate(props: AppSettingsTemplateProps): ReactNode {
  const styles = useTemplateStyles('appSettingsStylesCreator');
  const LoadingView = useMolecule('LoadingView');
  const Snackbar = useMolecule('Snackbar');

  // The loader and snackbar sit outside the ScrollView, so they stay in place while the content
  // scrolls. They come after it in order to be drawn on top.
  return (
    <View style={styles.container}>
      <ScrollView contentContainerStyle={styles.content}>
        <PushSection {...props} />
        {props.isUserAuthorized && <CommunicationSection {...props} />}
        {props.showBiometric && <BiometricSection {...props} />}
        <RegionalSection {...props} />
        <MoreSection {...props} />
        <Pressable
          testID="appVersion"
          role="button"
          onPress={props.onAppVersionPress}
          style={styles.version}
        >
          <Text style={styles.versionText}>{props.version}</Text>
        </Pressable>
        <DeleteAccountModal {...props} />
      </ScrollView>
      {props.isLoading && <LoadingView semiTransparentBackground />}
      <Snackbar {...props.snackbarProps} testID="appSettings_snackbar" timeoutMs={5000} />
    </View>
  );
}
