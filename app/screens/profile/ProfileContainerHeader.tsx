import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { NotificationIcon } from '@/components/header/NotificationIcon';
import { ShareButton } from '@/components/header/ShareButton';
import { useTranslation } from '@/i18n';
import type { Person } from '@/models/records';
import { push } from '@/routing/navigate';
import { styling } from '@/theme';

import { useProfileShare } from './useProfileShare';

/** The bell, and the ways to share the own profile and to the settings. */
export function ProfileContainerHeader({ person }: { person: Person }) {
  const { t } = useTranslation();
  return (
    <HeaderComponent
      isLeft
      isRight
      isUppercase
      renderLeftIcon={() => (
        <View style={[styles.side, styles.left]}>
          <NotificationIcon />
        </View>
      )}
      renderRightIcon={() => (
        <View style={[styles.side, styles.right]}>
          {/* A new key makes a new link, whose preview has the new name and picture. */}
          <Share key={`${person.name} ${person.avatar}`} person={person} />
          <IconButton
            edge="right"
            icon={{ set: 'material', name: 'settings' }}
            label={t('settings:SETTINGS_TITLE')}
            onPress={() => push('Settings')}
          />
        </View>
      )}
      title={t('profile:PROFILE')}
    />
  );
}

function Share({ person }: { person: Person }) {
  const { onShare, renderShareOverlay } = useProfileShare(person, true);
  return (
    <>
      <ShareButton onPress={onShare} />
      {renderShareOverlay()}
    </>
  );
}

const styles = StyleSheet.create({
  side: { flexDirection: 'row', width: 2 * styling.touch }, // equal widths centre the title
  left: { marginLeft: -14, marginRight: 14 }, // the bell itself begins at the margin
  right: { justifyContent: 'flex-end' },
});
