import { NavigationContext } from '@react-navigation/native';
import { use, useState } from 'react';

import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { generateBranchUrl, type ShareLinkParams } from '@/routing/shareLinks';
import { showFailure } from '@/services/failures';

import { ShareOverlay, type ShareOverlayProps } from './ShareOverlay';

interface Shared extends Omit<ShareOverlayProps, 'isVisible' | 'onClose' | 'url'> {
  id: number;
  link: ShareLinkParams;
}

/** The share sheet of a record. Its link is made with the first press: most records are never shared. */
export function useShareSheet({ id, link, ...sheet }: Shared) {
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  const { run } = useOneAtATime();
  const navigation = use(NavigationContext);
  const [made, setMade] = useState<{ id: number; url: string }>();
  const url = made && made.id === id ? made.url : undefined; // some records come without an id

  const onToggleShare = () =>
    void run(async () => {
      const shared = url ?? (await generateBranchUrl(link));
      if (shared) setMade({ id, url: shared });
      if (navigation && !navigation.isFocused()) return; // the user has gone on meanwhile
      if (!shared) return showFailure();
      onToggleVisibility();
    });
  const renderShareOverlay = () =>
    url && <ShareOverlay {...sheet} isVisible={isVisible} onClose={onToggleVisibility} url={url} />;

  return { renderShareOverlay, onToggleShare };
}
