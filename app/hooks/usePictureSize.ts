import { useEffect, useState } from 'react';
import { Image } from 'react-native';

import { localStorageKeys } from '@/config/storageKeys';
import { onSignOut } from '@/services/session';
import { getLocalStorage, removeLocalStorage, setLocalStorage } from '@/utils/storage';

interface PictureSize {
  address: string;
  width: number;
  height: number;
}

/** Persisted, so that after a restart rows have their height before their pictures load. */
const known = readKnown();

function readKnown() {
  try {
    const sizes = JSON.parse(
      getLocalStorage(localStorageKeys.pictureSizes) ?? '[]'
    ) as PictureSize[];
    return new Map(sizes.map((size) => [size.address, size]));
  } catch {
    return new Map<string, PictureSize>();
  }
}

const MOST = 200; // pictures, more than a first page shows
const PAUSE = 2000; // ms
let saving: ReturnType<typeof setTimeout> | undefined;

/** Saves the size of a picture that has loaded, so that it isn't fetched again to measure it. */
export function rememberPictureSize(size: PictureSize) {
  known.set(size.address, size);
  saving ??= setTimeout(() => {
    saving = undefined;
    const newest = [...known.values()].slice(-MOST);
    setLocalStorage(localStorageKeys.pictureSizes, JSON.stringify(newest));
  }, PAUSE);
}

// Some are photos from chat rooms, and anyone with the address can open them.
onSignOut('pictureSizes', () => {
  clearTimeout(saving);
  saving = undefined;
  known.clear();
  removeLocalStorage(localStorageKeys.pictureSizes);
});

/** The size of a picture, once it is known. A picture that fails to load counts as a square. */
export function usePictureSize(address: string | undefined) {
  const [measured, setMeasured] = useState<PictureSize>();
  useEffect(() => {
    if (!address || known.has(address)) return undefined;
    let isCurrent = true;
    Image.getSize(
      address,
      (width, height) => {
        const size = { address, width, height };
        rememberPictureSize(size);
        if (isCurrent) setMeasured(size);
      },
      () => isCurrent && setMeasured({ address, width: 1, height: 1 }) // a square placeholder
    );
    return () => {
      isCurrent = false;
    };
  }, [address]);
  if (!address) return undefined;
  return measured?.address === address ? measured : known.get(address);
}
