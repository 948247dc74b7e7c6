import type { ReactNode } from 'react';

/** The same story in a window of its own as small as the smallest phones, since many sizes follow the window. */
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
