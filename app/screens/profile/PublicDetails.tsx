/*
 * Draws the head of a public profile: picture, social link with description, and the person's
 * lines. A picture can be pressed, which sets the visibility flag that the full-size overlay reads
 * and that its onClose sets back. People without a picture get the silhouette, with neither press
 * nor overlay.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Touchable } from '@/components/controls/Touchable';
import { OverlayImageContainer } from '@/components/overlay/OverlayImageContainer';
import { CollapsibleText } from '@/components/text/CollapsibleText';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { User } from '@/models/records';
import { styling } from '@/theme';
import { inappOpenUrl } from '@/utils/inappOpenUrl';

import { PersonLines } from './PersonLines';
import { ProfilePicture } from './ProfilePicture';

/** Another user's picture, name, description and link. */
export function PublicDetails({ person }: { person: User }) {
  const { t } = useTranslation();
  // The link and the description appear together or not at all: somebody with a description but no
  // softlink shows neither.
  const { avatar, description, softlink } = person;
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  return (
    <View style={styles.details}>
      {avatar ? (
        <>
          <Touchable
            aria-label={t('profile:VIEW_PROFILE_IMAGE')}
            onPress={() => onToggleVisibility(true)}
            testID="profile_picture">
            <ProfilePicture source={avatar} />
          </Touchable>
          <OverlayImageContainer
            image={avatar}
            isVisible={isVisible}
            onClose={onToggleVisibility}
          />
        </>
      ) : (
        <ProfilePicture source={null} />
      )}
      {softlink && description ? (
        <View style={styles.social}>
          <Button onPress={() => inappOpenUrl(softlink)} title="Social Profile" variant="link" />
          <CollapsibleText isPlain message={description} />
        </View>
      ) : null}
      <PersonLines isCentred person={person} />
    </View>
  );
}

/**
 * With box-none a view takes no touches itself while its children still do. A drag that begins
 * beside the picture or the link can therefore reach what lies behind these details.
 */
const styles = StyleSheet.create({
  details: {
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: styling.margin,
    paddingTop: 16,
    paddingBottom: 12,
    pointerEvents: 'box-none',
  },
  social: { alignItems: 'center', pointerEvents: 'box-none' },
});
