/** A browser has no thread for animations. */
export const useNativeDriver = false;
