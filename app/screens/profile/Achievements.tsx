/*
 * Shows a titled section with one fixed badge picture, the same for every user, as it takes no
 * props and checks nothing.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { ListTitle } from '@/components/tiles/ListTitle';
import { homeChefAssetsUrl } from '@/config/addresses';
import { useTranslation } from '@/i18n';
import { radii, styling } from '@/theme';

/** The badge of a contest that the user took part in. */
export function Achievements() {
  const { t } = useTranslation();
  const title = t('profile:PROFILE_ACHIEVEMENTS');
  // The title doubles as the picture's label. The file name is appended without a separator, so
  // the base address has to end with a slash.
  return (
    <View style={styles.section}>
      <ListTitle title={title} />
      <Picture
        label={title}
        source={`${homeChefAssetsUrl}brisella_badge.png`}
        style={styles.badge}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 24 },
  badge: { width: 160, height: 200, marginHorizontal: styling.margin, borderRadius: radii.card },
});
