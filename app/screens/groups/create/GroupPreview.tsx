/*
 * Draws a preview of the new group from the form's current fields: a notice that quotes the name,
 * then the picture, the name as a heading, the numbered description lines and a members section.
 * Nothing here changes the form, so the page takes its data in one direction, from the fields to
 * the screen. The rows of the members section are drawings without a press handler, and their
 * titles go in as translation keys.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { DescItemText } from '@/components/chat/DescItemText';
import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { useTranslation, type TextKey } from '@/i18n';
import { colors, fonts, radii, styling, textStyles } from '@/theme';

import type { CreateGroupFields } from './useGroupForm';

/** How the group's page will look. */
export function GroupPreview({ fields }: { fields: CreateGroupFields }) {
  const { t } = useTranslation();
  // The chosen members and purposes aren't read: the members section below has the same three rows
  // for every group. Description lines have no id and two may be equal, so their position serves
  // as the key.
  const { name, picture, description } = fields;
  return (
    <ScrollView style={styles.page}>
      <Text style={styles.notice}>
        {t('createGroup:PREVIEW_OF')} <Text style={styles.name}>{`"${name}"`}</Text>
      </Text>
      <Picture source={picture} style={styles.picture} />
      <Text role="heading" style={styles.title}>
        {name}
      </Text>
      <View style={styles.section}>
        <Text style={styles.heading}>{t('createGroup:DESCRIPTION')}</Text>
        {description.map((line, index) => (
          <DescItemText index={index} key={index} withNumber>
            <Text style={styles.line}>{line}</Text>
          </DescItemText>
        ))}
      </View>
      <View style={styles.section}>
        <Text style={styles.heading}>{t('createGroup:MEMBERS')}</Text>
        <Row icon="person-add" title="createGroup:ADD_MEMBERS" />
        <Row hasMore icon="people" title="createGroup:GROUP_JOINED" />
        <Row hasMore icon="mail-outline" title="createGroup:GROUP_INVITED" />
      </View>
    </ScrollView>
  );
}

interface RowProps {
  icon: 'person-add' | 'people' | 'mail-outline';
  title: TextKey;
  hasMore?: boolean;
}

/**
 * Translates the title itself, so callers pass a key and not a text. The arrow is only a sign that
 * there is more; a tap on it does nothing.
 */
function Row({ icon, title, hasMore = false }: RowProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Icon color={colors.red_4} name={icon} set="material" size={22} />
      <Text style={styles.rowTitle}>{t(title)}</Text>
      {hasMore && (
        <Icon color={colors.gray_11} name="expand-more" set="material" style={styles.more} />
      )}
    </View>
  );
}

/**
 * Used for both width and height, since the round radius gives a circle only on a square.
 */
const SIZE = 112;

const styles = StyleSheet.create({
  page: { flex: 1 },
  notice: {
    ...textStyles.text,
    paddingHorizontal: styling.margin,
    paddingVertical: 10,
    backgroundColor: colors.yellow_6,
    textAlign: 'center',
  },
  name: { fontFamily: fonts.lato.bold },
  picture: {
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    marginTop: 20,
    borderRadius: radii.round,
  },
  title: {
    ...textStyles.heading,
    marginTop: 12,
    paddingHorizontal: styling.margin,
    textAlign: 'center',
  },
  section: { gap: 8, paddingHorizontal: styling.margin, paddingTop: 20 },
  heading: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  line: { ...textStyles.text, color: colors.gray_3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: styling.gap, minHeight: 44 },
  rowTitle: { ...textStyles.reading, flex: 1 },
  more: { marginRight: -6 }, // the arrow itself ends at the margin
});
