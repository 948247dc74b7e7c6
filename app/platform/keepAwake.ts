import { useKeepAwake as useLibrary } from 'expo-keep-awake';

/** The screen stays on as long as the component is there. */
export const useKeepAwake = () => useLibrary(undefined, { suppressDeactivateWarnings: true });
