import AsyncStorage from '@react-native-async-storage/async-storage';
import { createMMKV } from 'react-native-mmkv';

/** The device's two key-value stores. In a browser both use local storage. */
export const synchronousStore = createMMKV();
export const asynchronousStore = AsyncStorage;
