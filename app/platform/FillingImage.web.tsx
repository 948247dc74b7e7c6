import { Asset } from 'expo-asset';

import type * as onPhones from './FillingImage';

/**
 * The address of a picture in the bundle. A wrong number comes from a broken record and counts as a
 * broken address.
 */
function addressOf(source: string | number) {
  try {
    return typeof source === 'number' ? Asset.fromModule(source).uri : source;
  } catch {
    return String(source);
  }
}

/**
 * A plain img element. The library's needs three elements and renders three times, and pages have
 * hundreds of pictures.
 */
export const FillingImage: typeof onPhones.FillingImage = ({
  source,
  fit,
  priority = 'normal',
  fadeTime = 0,
  label = '',
  onLoad,
  onError,
}) => (
  <img
    alt={label}
    fetchPriority={priority === 'normal' ? 'auto' : priority}
    loading="lazy"
    onError={onError}
    onLoad={({ currentTarget: { style, naturalWidth: width, naturalHeight: height } }) => {
      style.opacity = '1';
      onLoad?.({ width, height });
    }}
    src={addressOf(source)}
    style={{
      position: 'absolute',
      inset: 0,
      width: '100%',
      height: '100%',
      objectFit: fit,
      pointerEvents: 'none', // a mouse would drag it off the page
      opacity: fadeTime > 0 ? 0 : 1,
      transition: `opacity ${fadeTime}ms`,
    }}
  />
);
