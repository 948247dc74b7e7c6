import { useEffect, useState } from 'react';
import { Image } from 'react-native';

interface PictureSize {
  address: string;
  width: number;
  height: number;
}

/** Kept while the app runs, so that a row which comes back has its height at once. */
const known = new Map<string, PictureSize>();

/** For a picture that has been shown, so that nobody has to fetch it again to measure it. */
export const rememberPictureSize = (size: PictureSize) => void known.set(size.address, size);

/** A picture's own size, once it is known. */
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
      () => {} // without a picture there is no size
    );
    return () => {
      isCurrent = false;
    };
  }, [address]);
  if (!address) return undefined;
  return measured?.address === address ? measured : known.get(address);
}
