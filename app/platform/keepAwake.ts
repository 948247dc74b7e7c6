import { useKeepAwake as useLibrary } from 'expo-keep-awake';

/** Keeps the screen on while the component is mounted. */
export const useKeepAwake = () => useLibrary(undefined, { suppressDeactivateWarnings: true });
