import { SECOND_TAP } from '@/config/constants';

/** Opens an address once for a double tap. The second call resolves with the first. */
export function openOnce(open: (url: string) => Promise<void>) {
  let last = { url: '', at: 0, opened: Promise.resolve() };
  return (url: string) => {
    const isSecondTap = url === last.url && Date.now() - last.at < SECOND_TAP;
    last = { url, at: Date.now(), opened: isSecondTap ? last.opened : open(url) };
    return last.opened;
  };
}
