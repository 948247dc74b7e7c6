/*
 * Draws the picture, title, member count and description at the top of a group's page, and the
 * heading above its members. The page for non-members can render it before the detail is there:
 * placeholders then take the place of the texts, and the description gets its loading flag from
 * the same missing detail. The children are drawn in either case, so a caller's rows don't wait
 * for the load.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { PlaceholderLine } from '@/components/states/PlaceholderLine';
import { Skeleton } from '@/components/states/Skeleton';
import { useTranslation } from '@/i18n';
import type { PublicRoom } from '@/models/records';
import { colors, fonts, radii, styling, textStyles } from '@/theme';

import { GroupDescription } from './GroupDescription';

interface GroupHeaderProps {
  /** Undefined while it loads. */
  detail: Pick<PublicRoom, 'title' | 'picture' | 'memberCount' | 'description'> | undefined;
  /**
   * Without a handler the picture is mere decoration: it gets no label and the role
   * "presentation". With one it is a button, but stays disabled while there is no picture to open.
   */
  onPressPicture?: () => void;
  children: ReactNode; // between the description and the members
}

/** The top of a group's page, above its members. */
export function GroupHeader({ detail, onPressPicture, children }: GroupHeaderProps) {
  const { t } = useTranslation();
  // The picture's placeholder is null while loading, so the group icon doesn't flash up before a
  // real picture. It appears once the detail is known.
  return (
    <View>
      <Touchable
        aria-label={onPressPicture && t('groups:GROUP_PICTURE')}
        disabled={!onPressPicture || !detail?.picture}
        onPress={onPressPicture}
        role={onPressPicture ? 'button' : 'presentation'}
        style={styles.touch}>
        <Picture
          placeholder={detail ? { set: 'material', name: 'groups' } : null}
          source={detail?.picture}
          style={styles.picture}
        />
      </Touchable>
      {detail ? (
        <View style={styles.texts}>
          <Text role="heading" style={styles.title}>
            {detail.title}
          </Text>
          <Text style={styles.count}>
            {detail.memberCount} {t('general:GENERAL_MEMBERS')}
          </Text>
        </View>
      ) : (
        <Skeleton style={styles.texts}>
          <PlaceholderLine style={styles.titleLine} />
          <PlaceholderLine style={styles.countLine} />
        </Skeleton>
      )}
      <GroupDescription description={detail?.description ?? []} isLoading={!detail} maxLines={4} />
      {children}
    </View>
  );
}

interface MembersHeadingProps {
  /**
   * Undefined leaves out the brackets. Zero is a real count and shows as "(0)", which is why the
   * test is against undefined and not for truth.
   */
  count: number | undefined;
}

export function MembersHeading({ count }: MembersHeadingProps) {
  const { t } = useTranslation();
  return (
    <Text role="heading" style={styles.heading}>
      {t('general:GENERAL_MEMBERS')} {count !== undefined && `(${count})`}
    </Text>
  );
}

const SIZE = 112;

/**
 * The placeholder lines take 30 and 20 points in height with their margins, and they sit in the
 * same padded box as the real texts, which limits how far the page moves when those arrive.
 */
const styles = StyleSheet.create({
  touch: { alignSelf: 'center', marginTop: 20, borderRadius: radii.round },
  picture: { width: SIZE, height: SIZE, borderRadius: radii.round },
  texts: {
    alignItems: 'center',
    gap: 4,
    minHeight: 50,
    paddingHorizontal: styling.margin,
    paddingVertical: 12,
  },
  title: { ...textStyles.heading, textAlign: 'center' },
  count: { ...textStyles.text, color: colors.gray_2 },
  titleLine: { height: 24, marginVertical: 3 },
  countLine: { width: 90, height: 14, marginVertical: 3 },
  heading: {
    ...textStyles.reading,
    fontFamily: fonts.lato.bold,
    paddingHorizontal: styling.margin,
    paddingTop: 16,
    paddingBottom: 8,
  },
});
