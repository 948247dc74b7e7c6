/*
 * Sets the looks that lists of members share: three placeholder rows while loading and a plain
 * text without an image when empty.
 */
import type { ComponentProps } from 'react';

import { PagedList } from '@/components/states/PagedList';
import { RowPlaceholders } from '@/components/states/Placeholders';
import { useTranslation, type TextKey } from '@/i18n';
import type { RoomMember } from '@/models/records';

/**
 * The states set here are removed from the props, so a caller can change the empty text through
 * none but not replace the views.
 */
type MemberListProps = Omit<
  ComponentProps<typeof PagedList<RoomMember>>,
  'empty' | 'failed' | 'loading'
> & { none?: TextKey };

/** A list of members. Its header also shows while there are none. */
export function MemberList({ none = 'groups:NO_MEMBERS', ...props }: MemberListProps) {
  const { t } = useTranslation();
  return (
    <PagedList
      {...props}
      empty={{ text: t(none), showImage: false }}
      loading={<RowPlaceholders count={3} />}
    />
  );
}
