import { useState } from 'react';

type Popup = 'profile' | 'region' | 'marketing' | 'update' | 'notification';

interface Due {
  popup: Popup;
  end: (isConfirmed: boolean) => void;
}

/**
 * Shows pop-ups one after the other, however many are due at once. `show` resolves with the user's
 * answer. For a pop-up that is due already only the first call does.
 */
export function usePopups() {
  const [due, setDue] = useState<readonly Due[]>([]);
  const show = (popup: Popup) =>
    new Promise<boolean>((end) =>
      setDue((others) =>
        others.some((other) => other.popup === popup) ? others : [...others, { popup, end }]
      )
    );
  const close = (popup: Popup, isConfirmed = false) => {
    due.find((one) => one.popup === popup)?.end(isConfirmed);
    setDue((others) => others.filter((other) => other.popup !== popup));
  };
  return { shown: due[0]?.popup, show, close };
}
