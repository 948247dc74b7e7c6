/*
 * Shows the figures of a finished livestream and lets its host publish the recording to the feed
 * or discard it. The figures arrive with the route, so nothing is loaded here. Publishing and
 * discarding both start their request and move to the feed without waiting for the result. Two
 * questions can appear: one before discarding, and one when the page is left with a caption typed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { InputField } from '@/components/controls/InputField';
import { Text } from '@/components/controls/Text';
import { LivestreamTile } from '@/components/livestreams/LivestreamTile';
import { ConfirmationPopup } from '@/components/overlay/ConfirmationPopup';
import { discardLivestream } from '@/hooks/api/livestreamPlanning';
import { publishStream } from '@/hooks/api/publishing/publishing';
import { useConfirmLeaving } from '@/hooks/useConfirmLeaving';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { FormPage } from '@/platform/FormPage';
import { go } from '@/routing/navigate';
import type { ScreenProps } from '@/routing/routes';
import { eventBus, FEED_EVENTS } from '@/services/eventBus';
import { colors, fonts, radii, styling, textStyles } from '@/theme';

import { UnsavedQuestion } from './UnsavedQuestion';

/**
 * Both the input's limit and the counter use this, so 37 typed characters read as 37/100 and the
 * two cannot drift apart.
 */
const LONGEST = 100; // characters

/** The page after a livestream: its numbers, and whether the recording is published or deleted. */
export function LivestreamEndedContainer({ route }: ScreenProps<'Livestream Ended'>) {
  // Whoever opens this screen must pass all of these. When isPublic is false, the caption field
  // and the publish button are left out and discarding is the only action.
  const { id, title, thumbnail, user, views, seconds, isPublic } = route.params;
  const { t } = useTranslation();
  const [caption, setCaption] = useState('');
  // Covers the discard question only; the question about an unsaved caption has its own state in
  // leaving.
  const question = useVisibilityToggle();
  // An untouched or emptied caption counts as nothing to lose. A stream that is not public has no
  // caption field, so its caption stays empty.
  const leaving = useConfirmLeaving(caption !== '');
  // Leaves through the same hook that guards the page, because calling go directly would bypass
  // its handling of a typed caption.
  const openFeed = () => leaving.leave(() => go('Feed Stories'));

  // The request gets the caption as it stands, even when empty. It is not awaited, so its outcome
  // has to be dealt with outside this page.
  const publish = () => {
    publishStream({ id, caption, publishToFeed: true, thumbnail });
    openFeed();
    // Emitted after the move to the feed has been requested, so the feed is told to show its
    // newest entries as the user arrives there.
    eventBus.emit(FEED_EVENTS.SHOW_NEWEST);
  };
  // Runs only after the popup has been confirmed. The popup is closed first, so that it is not
  // still open over the page while the feed takes over.
  const discard = () => {
    question.onToggleVisibility(false);
    discardLivestream(id);
    openFeed();
  };
  return (
    <SafeAreaView style={styles.screen}>
      <FormPage bottomOffset={styling.margin} contentContainerStyle={styles.page}>
        <Text role="heading" style={styles.title} testID="ls_insights_title">
          {t('livestream:LIVE_ENDED')}
        </Text>
        <View testID="ls_insights_card">
          <LivestreamTile
            badge="replay"
            cover={thumbnail}
            host={user}
            title={title}
            views={views}
          />
        </View>
        <View style={styles.figures}>
          <Figure
            label={t('livestream:LIVE_NUMBER_OF_VIEWS')}
            testID="ls_viewer_count"
            unit={t('livestream:LIVE_VIEWERS')}
            value={views}
          />
          <Figure
            label={t('livestream:LIVE_DURATION')}
            testID="ls_duration_count"
            unit={t('livestream:LIVE_MINUTE')}
            value={Math.floor(seconds / 60)}
          />
        </View>
        {isPublic && (
          <>
            <View style={styles.wide}>
              <InputField
                maxLength={LONGEST}
                multiline
                onChangeText={setCaption}
                placeholder="Write a description for your live session..."
                style={styles.caption}
                testID="ls_desc_input"
                value={caption}
              />
              <Text style={styles.counter} testID="ls_desc_input_counter">
                {`${caption.length}/${LONGEST}`}
              </Text>
            </View>
            <Button
              onPress={publish}
              style={styles.wide}
              testID="ls_publish_to_feed_btn"
              title={t('livestream:LIVE_PUBLISH_TO_FEED')}
            />
          </>
        )}
        <Button
          onPress={() => question.onToggleVisibility(true)}
          style={styles.wide}
          testID="ls_discard_btn"
          title={t('livestream:LIVE_DISCARD_VIDEO')}
          variant="outline"
        />
      </FormPage>
      <ConfirmationPopup
        confirmTitle={t('livestream:LIVE_DISCARD')}
        isVisible={question.isVisible}
        onClose={question.onToggleVisibility}
        onConfirm={discard}
        title={t('livestream:LIVE_DISCARD_CONFIRM')}
      />
      <UnsavedQuestion
        isVisible={leaving.isAsking}
        onClose={leaving.stay}
        onConfirm={() => leaving.leave()}
      />
    </SafeAreaView>
  );
}

/**
 * One box among the figures: a label above, the number in the middle and its unit below.
 */
interface FigureProps {
  label: string;
  /**
   * Printed as given, so rounding is up to the caller. The duration is floored to whole minutes:
   * 359 seconds shows as 5, and anything under 60 as 0.
   */
  value: number;
  unit: string;
  /**
   * Goes on the number itself, so a test reads the value without label or unit.
   */
  testID: string;
}

/**
 * Takes an equal share of the row through flex: 1, so both boxes stay the same width whatever
 * their numbers are.
 */
const Figure = ({ label, value, unit, testID }: FigureProps) => (
  <View style={styles.figure}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value} testID={testID}>
      {value}
    </Text>
    <Text style={styles.label}>{unit}</Text>
  </View>
);

/**
 * With flexGrow and centring, a short page sits in the middle of the screen and a long one still
 * scrolls. The page centres its children, so whatever needs the full width must stretch itself, as
 * wide does. On Android textAlignVertical starts the caption at the top of its tall field.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: styling.gap,
    padding: styling.margin,
  },
  title: { ...textStyles.title, textAlign: 'center', textTransform: 'uppercase' },
  figures: { flexDirection: 'row', alignSelf: 'stretch', gap: styling.gap },
  figure: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: styling.gap,
    paddingHorizontal: 4,
    borderRadius: radii.card,
    backgroundColor: colors.white_6,
  },
  label: { ...textStyles.text, color: colors.gray_2, textAlign: 'center' },
  value: { ...textStyles.heading, fontFamily: fonts.lato.bold },
  wide: { alignSelf: 'stretch' },
  caption: { minHeight: 72, paddingVertical: 10, textAlignVertical: 'top' },
  counter: { ...textStyles.small, marginTop: 4, color: colors.gray_11, textAlign: 'right' },
});
