import AsyncStorage from '@react-native-async-storage/async-storage';
import { createMMKV } from 'react-native-mmkv';

/** The device's two key-value stores; both libraries keep their values in local storage in a browser. */
export const synchronousStore = createMMKV();
export const asynchronousStore = AsyncStorage;
