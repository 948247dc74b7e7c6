/*
 * Lays out a planned stream for its host: title, tile, products and schedule in a scrolling page,
 * with a fixed footer below. It holds no state of its own; starting and sharing are handed in,
 * while editing navigates from here. Header menu and footer share one onShare, so both open the
 * same overlay. Parts without content are left out, except the date, which falls back to a
 * placeholder.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { LivestreamTile } from '@/components/livestreams/LivestreamTile';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';
import { push } from '@/routing/navigate';
import { colors, radii, styling, textStyles } from '@/theme';
import { productsOf } from '@/utils/livestreamProducts';
import { isPublic } from '@/utils/livestreamStatus';

import { LivestreamOptionsSheet } from './LivestreamOptionsSheet';
import { PlannedFooter } from './PlannedFooter';
import { PracticeNote } from './PracticeNote';
import { ProductInputRow } from './ProductInputRow';
import { useLivestreamDate } from './useLivestreamDate';

/**
 * The stream must be loaded already, since its fields are read without any check for a missing
 * record.
 */
interface LivestreamFormPreviewViewProps {
  stream: Livestream;
  /**
   * True from the press on start until the camera question is settled; it puts the footer's main
   * button in its loading state.
   */
  isStarting: boolean;
  /**
   * Returns nothing, so progress comes back only through isStarting.
   */
  startPreview: () => void;
  /**
   * Must only open the overlay and report the press. The header's menu adds a scheduled-share
   * event of its own after calling it.
   */
  onShare: () => void;
}

/** A planned stream as its host sees it, with buttons to share, edit and start it. */
export function LivestreamFormPreviewView({
  stream,
  isStarting,
  startPreview,
  onShare,
}: LivestreamFormPreviewViewProps) {
  const { t } = useTranslation();
  const { id, user_id, title, thumbnail, start_date } = stream;
  // Both texts can be empty. Without parsedDate the schedule shows its placeholder, and with an
  // empty remainingTime the yellow countdown disappears.
  const { parsedDate, remainingTime } = useLivestreamDate(start_date);
  // With an empty list the heading goes too. Rows are keyed by position, which suits a list that
  // is only displayed here; rows with state of their own would need a steadier key once the order
  // can change.
  const products = productsOf(stream);
  return (
    <SafeAreaView style={styles.screen}>
      <HeaderComponent
        isBack
        isRight
        isUppercase
        renderRightIcon={() => (
          <LivestreamOptionsSheet
            edge="right"
            icon={{ set: 'material', name: 'more-vert' }}
            id={id}
            isUpcoming
            onShare={onShare}
            userId={user_id}
          />
        )}
        title={t('livestream:LIVE_STREAM')}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <Text role="heading" style={textStyles.title}>
          {t('livestream:SESSION_TITLE')}
        </Text>
        <Text style={textStyles.reading}>{title}</Text>
        <View style={styles.line}>
          <LivestreamTile badge="upcoming" cover={thumbnail} title={title} views={0} />
          <View style={styles.about}>
            <Text style={styles.words}>{t('livestream:LIVESTREAM_UPCOMING_PREVIEW')}</Text>
            {!isPublic(stream) && <PracticeNote />}
          </View>
        </View>
        {products.length > 0 && (
          <View>
            <Text role="heading" style={textStyles.title}>
              {t('livestream:LIVESTREAM_PRODUCTS')}
            </Text>
            {products.map((product, index) => (
              <ProductInputRow index={index} item={product} key={index} />
            ))}
          </View>
        )}
        <Text role="heading" style={textStyles.title}>
          {t('livestream:SCHEDULE_TITLE')}
        </Text>
        <View style={styles.line}>
          <Icon color={colors.gray_11} name="event" set="material" size={20} />
          <Text style={styles.words}>{parsedDate || t('livestream:SCHEDULE_PLACEHOLDER')}</Text>
        </View>
        {remainingTime !== '' && (
          <View style={styles.countdown}>
            <Icon name="info-outline" set="material" size={16} />
            <Text>{remainingTime}</Text>
          </View>
        )}
      </ScrollView>
      <PlannedFooter
        next={{
          title: t('livestream:LIVESTREAM_FORM_BUTTON'),
          onPress: startPreview,
          isLoading: isStarting,
        }}
        onShare={onShare}
        other={{
          title: t('general:GENERAL_EDIT'),
          // Passing the id is what ties the form to this stream. The form is pushed, so this page
          // stays beneath it and is there again when the user goes back.
          onPress: () => push('Create Livestream', { livestreamId: id }),
        }}
        shareIcon="share"
      />
    </SafeAreaView>
  );
}

/**
 * The countdown aligns itself to the start so that its pill is only as wide as its text; otherwise
 * it would stretch across the page. The texts beside the tile take the remaining width through
 * flex: 1.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { gap: styling.gap, padding: styling.margin },
  line: { flexDirection: 'row', alignItems: 'center', gap: styling.gap },
  about: { flex: 1, gap: styling.gap },
  words: { ...textStyles.text, color: colors.gray_2 },
  countdown: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: radii.round,
    backgroundColor: colors.yellow_6,
  },
});
