/*
 * Shows the share overlay in three set-ups: with chat contents and a picture, the same on a dark
 * surface, and with little more than a link. Each example pairs a button with an overlay, and the
 * two meet in one visibility toggle: the button flips it, the overlay reads it and gets the same
 * function as its close handler. The message is built once from the sample title and goes to all
 * three overlays.
 */
import { Button } from '@/components/controls/Button';
import { ShareOverlay } from '@/components/share/ShareOverlay';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { fill, useTranslation } from '@/i18n';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

export function Sharing() {
  const { t } = useTranslation();
  const { picture, title } = useSamples();
  // One toggle per overlay, so opening one leaves the others closed. The buttons call the function
  // without an argument, which keeps the press event from reaching it as if it were a wanted
  // state.
  const recipe = useVisibilityToggle();
  const livestream = useVisibilityToggle();
  const profile = useVisibilityToggle();
  const message = fill(t('share:SHARE_RECIPE_OTHER'), { title });
  return (
    <>
      <Example title="A recipe: to a room, to an app, or saved as a picture">
        <Button onPress={() => recipe.onToggleVisibility()} title="Share" />
        <ShareOverlay
          chat={{ contents: [{ type: 'recipe', meta: { id: '1', caption: title } }] }}
          imageUri={picture('rendang')}
          isVisible={recipe.isVisible}
          message={message}
          onClose={recipe.onToggleVisibility}
          type="recipe"
          url="https://vemora.invalid/rendang"
        />
      </Example>
      <Example title="A livestream">
        <Button onPress={() => livestream.onToggleVisibility()} title="Dark" variant="outline" />
        <ShareOverlay
          chat={{ contents: [{ type: 'liveStream', meta: { id: '1', caption: title } }] }}
          imageUri={picture('laksa')}
          isDark
          isVisible={livestream.isVisible}
          message={message}
          onClose={livestream.onToggleVisibility}
          type="livestream"
          url="https://vemora.invalid/live"
        />
      </Example>
      <Example title="A profile: only its link">
        <Button onPress={() => profile.onToggleVisibility()} title="Link" variant="outline" />
        <ShareOverlay
          isVisible={profile.isVisible}
          message={message}
          onClose={profile.onToggleVisibility}
          title={title}
          url="https://vemora.invalid/ana"
        />
      </Example>
    </>
  );
}
