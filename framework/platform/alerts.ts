import { Alert } from 'react-native';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;

/** A system alert. Without buttons it has the system's single confirmation button. */
export const showAlert: ShowAlert = (title, message, buttons) =>
  Alert.alert(title, message, buttons, {
    // Android drops an alert unanswered when another opens. That counts as "cancel".
    onDismiss: buttons?.find(({ style }) => style === 'cancel')?.onPress,
  });
