import type { ComponentProps, ReactNode } from 'react';

import type { ListState as State } from '@/hooks/api/cache/pagedList';

import { FailedState } from './FailedState';
import { OfflineState } from './OfflineState';
import { RowPlaceholders } from './Placeholders';
import { UnhappyState } from './UnhappyState';

interface ListStateProps {
  list: { state: State; refetch: () => unknown };
  /** What an empty list says, and the way on from there. */
  empty: ComponentProps<typeof UnhappyState>;
  loading?: ReactNode; // in the shape of what will come
  failed?: ReactNode;
}

/** Replaces a list without entries: it is loading, has failed, or is empty. */
export function ListState({ list, empty, loading = <RowPlaceholders />, failed }: ListStateProps) {
  const { showImage = true } = empty;
  switch (list.state) {
    case 'loading':
      return loading;
    case 'offline':
      return <OfflineState showImage={showImage} />;
    case 'failed':
      return failed ?? <FailedState onRetry={list.refetch} showImage={showImage} />;
    case 'empty':
      return <UnhappyState {...empty} />;
    case 'filled':
      return null;
  }
}
