import { StyleSheet, View, type ViewProps } from 'react-native';

// A phone's window keeps its presses. Here one beside all buttons would go on to whatever the window is
// rendered in, a second tap on a sheet's option for instance.
const keepsPresses = { onClick: (event: Event) => event.stopPropagation() };

/** A browser needs nothing there, so the large library waits until something can be dragged. */
export function GestureRoot({ style = styles.fill, ...props }: ViewProps) {
  return <View {...props} {...keepsPresses} style={style} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
