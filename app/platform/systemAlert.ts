import { Alert } from 'react-native';

interface SystemAlert {
  title: string;
  message: string;
  cancel: string;
  confirm: string;
  onConfirm: () => void;
}

/** Asks in the system's own window, which stays while screens change below it. */
export const showSystemAlert = ({ title, message, cancel, confirm, onConfirm }: SystemAlert) =>
  Alert.alert(title, message, [
    { text: cancel, style: 'cancel' },
    { text: confirm, onPress: onConfirm },
  ]);
