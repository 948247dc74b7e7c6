import type { ReactNode } from 'react';

/** The same in an iframe of that size, because many widgets follow the size of the window. */
export function NarrowPhone(_: { children: ReactNode }) {
  const address = new URL(document.location.href);
  address.searchParams.delete('isNarrow');
  return (
    <iframe
      height={568}
      src={address.href}
      style={{ border: '1px solid #ddd', margin: '8px auto' }}
      title="320 × 568"
      width={320}
    />
  );
}
