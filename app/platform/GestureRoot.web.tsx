import { StyleSheet, View, type ViewProps } from 'react-native';

// On phones presses don't leave their window. In a browser they bubble up to what the window was
// rendered in: a second tap beside a button could press something below.
const keepsPresses = { onClick: (event: Event) => event.stopPropagation() };

/**
 * Browsers need no root for gestures, and the library is large: it loads only when something can be
 * dragged.
 */
export function GestureRoot({ style = styles.fill, ...props }: ViewProps) {
  return <View {...props} {...keepsPresses} style={style} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
