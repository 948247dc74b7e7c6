import { Alert } from 'react-native';

interface SystemAlert {
  title: string;
  message: string;
  cancel: string;
  confirm: string;
  onConfirm: () => void;
}

/** A native dialog. It stays open while the screens below it change. */
export const showSystemAlert = ({ title, message, cancel, confirm, onConfirm }: SystemAlert) =>
  Alert.alert(title, message, [
    { text: cancel, style: 'cancel' },
    { text: confirm, onPress: onConfirm },
  ]);
