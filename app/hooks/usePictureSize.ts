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

/** Kept for the next start too, so that rows which come back have their height at once. */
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

const MOST = 200; // pictures: more than anybody sees before the first page has been read again
const PAUSE = 2000; // ms
let saving: ReturnType<typeof setTimeout> | undefined;

/** For a picture that has been shown, so that nobody has to fetch it again to measure it. */
export function rememberPictureSize(size: PictureSize) {
  known.set(size.address, size);
  saving ??= setTimeout(() => {
    saving = undefined;
    const newest = [...known.values()].slice(-MOST);
    setLocalStorage(localStorageKeys.pictureSizes, JSON.stringify(newest));
  }, PAUSE);
}

// Among them are photos from rooms, which whoever has the address can open.
onSignOut('pictureSizes', () => {
  clearTimeout(saving);
  saving = undefined;
  known.clear();
  removeLocalStorage(localStorageKeys.pictureSizes);
});

/** A picture's own size once it is known, that of a square when there is no picture. */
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
      () => isCurrent && setMeasured({ address, width: 1, height: 1 }) // its room is a square
    );
    return () => {
      isCurrent = false;
    };
  }, [address]);
  if (!address) return undefined;
  return measured?.address === address ? measured : known.get(address);
}
