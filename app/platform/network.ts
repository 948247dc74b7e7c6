import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

// Without this the library keeps calling a test address.
NetInfo.configure({ reachabilityShouldRun: () => false });

// An unknown state counts as offline.
const connectionOf = ({ isConnected, type }: NetInfoState) => ({
  isConnected: isConnected === true,
  type,
});

/** Calls back at once and at every change, sometimes twice. The result removes the listener. */
export const watchConnection = (listener: (isConnected: boolean, type: string) => void) =>
  NetInfo.addEventListener((state) => {
    const { isConnected, type } = connectionOf(state);
    listener(isConnected, type);
  });

/** Checks the connection now. */
export const checkConnection = async () => connectionOf(await NetInfo.refresh());
