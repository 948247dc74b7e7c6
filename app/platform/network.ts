import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

// We only ask whether there is a connection, so the library need not keep calling a test address.
NetInfo.configure({ reachabilityShouldRun: () => false });

// What the device cannot tell counts as offline.
const connectionOf = ({ isConnected, type }: NetInfoState) => ({
  isConnected: isConnected === true,
  type,
});

/** Tells the state at once and at every change, sometimes twice; the result ends it. */
export const watchConnection = (listener: (isConnected: boolean, type: string) => void) =>
  NetInfo.addEventListener((state) => {
    const { isConnected, type } = connectionOf(state);
    listener(isConnected, type);
  });

/** Asks the device anew. */
export const checkConnection = async () => connectionOf(await NetInfo.refresh());
