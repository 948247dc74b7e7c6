import { StyleSheet, View, type ViewProps } from 'react-native';

/** A browser needs nothing there, so the large library waits until something can be dragged. */
export function GestureRoot({ style = styles.fill, ...props }: ViewProps) {
  return <View {...props} style={style} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
