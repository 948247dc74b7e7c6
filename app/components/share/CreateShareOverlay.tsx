/*
 * Shows a bottom sheet with a fixed feed row and a checkbox row for each room in which the user
 * takes part. The selection lives in the parent: a press computes the new list and sends it up
 * through onSelect. Sending first asks the parent to close the sheet, then hands it a promise that
 * resolves once the sheet has gone. A ref carries the promise's resolver from the submit handler
 * to the sheet's onGone callback and to the unmount cleanup.
 */
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { webAssetsUrl } from '@/config/addresses';
import { takesPart, useRoomsFetch } from '@/hooks/api/chat/rooms';
import { useTranslation } from '@/i18n';
import { colors, fonts, radii, styling, textStyles } from '@/theme';

const FEED_PICTURE = `${webAssetsUrl}threads/Feed.png`;

interface CreateShareOverlayProps {
  isVisible: boolean;
  selected: string[]; // rooms, in the order in which they were chosen
  /**
   * Receives the complete new selection, not the room that changed.
   */
  onSelect: (rooms: string[]) => void;
  /**
   * The page must not change before `sheetClosed` resolves, or a second tap would land on the next
   * page.
   */
  onSubmit: (sheetClosed: Promise<void>) => void;
  onClose: CloseOverlay;
}

/** Asks which chat rooms a post should also be shared into, right before it is published. */
export function CreateShareOverlay({
  isVisible,
  selected,
  onSelect,
  onSubmit,
  onClose,
}: CreateShareOverlayProps) {
  const { t } = useTranslation();
  const { data: rooms, isLoading } = useRoomsFetch();
  // Removing keeps the order of the others and adding appends: from ['a', 'b'], a press on 'a'
  // gives ['b'], and a second press gives ['b', 'a']. A new array is built either way, so the
  // parent's state is not mutated.
  const toggle = (id: string) =>
    onSelect(selected.includes(id) ? selected.filter((other) => other !== id) : [...selected, id]);
  // Holds the resolver of the pending promise. It starts as an empty function, so the sheet can
  // also go away without a submit. A ref fits because changing it needs no render.
  const tellGone = useRef(() => {});
  // The cleanup reads the ref when it runs, not when the effect is set up, and so finds the
  // resolver of a later submit. Without it, an unmount before onGone would leave the parent
  // waiting forever. Should both call it, the second call does nothing, as a promise settles once.
  useEffect(() => () => tellGone.current(), []); // a link may close the page meanwhile
  const submit = () => {
    onClose(false);
    // A promise runs its executor at once, so the resolver is already in the ref when onSubmit is
    // entered.
    onSubmit(
      new Promise((resolve) => {
        tellGone.current = resolve;
      })
    );
  };
  // The feed row gets no onPress and stays ticked, because a post goes to the feed in any case.
  // The send button waits for the rooms to load, so the user can't send before having had a chance
  // to choose.
  return (
    <BottomSheet
      isVisible={isVisible}
      onClose={onClose}
      onGone={() => tellGone.current()}
      onRequestClose={onClose}>
      <Text role="heading" style={styles.heading}>
        {t('groups:SELECT_GROUPS_SHARE')}
      </Text>
      <FlatList
        ListHeaderComponent={
          <Row
            isChosen
            picture={FEED_PICTURE}
            subtitle={t('groups:FEED_RECIPE_SHARE')}
            title={t('home:FEED_THREAD_TITLE')}
          />
        }
        data={rooms.filter(takesPart)}
        keyExtractor={({ id }) => id}
        renderItem={({ item: { id, picture, title, memberCount } }) => (
          <Row
            isChosen={selected.includes(id)}
            onPress={() => toggle(id)}
            picture={picture}
            subtitle={`${memberCount} ${t('general:GENERAL_MEMBERS')}`}
            title={title}
          />
        )}
        style={styles.list}
      />
      <Button
        disabled={isLoading}
        onPress={submit}
        style={styles.send}
        testID="share_send_btn"
        title={t('general:GENERAL_SEND')}
      />
    </BottomSheet>
  );
}

interface RowProps {
  picture: string;
  title: string;
  subtitle: string;
  isChosen: boolean;
  onPress?: () => void; // without it the choice is fixed
}

/**
 * The whole row acts as one checkbox for assistive technology, labelled with the title. The icon
 * has three colours: chosen and not chosen for rows that can be pressed, and a third for a row
 * whose choice is fixed.
 */
function Row({ picture, title, subtitle, isChosen, onPress }: RowProps) {
  return (
    <Touchable
      aria-checked={isChosen}
      aria-label={title}
      disabled={!onPress}
      onPress={onPress}
      role="checkbox"
      style={styles.row}>
      <Picture
        fades={false}
        placeholder={{ set: 'material', name: 'groups' }}
        source={picture}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={2} style={styles.subtitle}>
          {subtitle}
        </Text>
      </View>
      <Icon
        set="material"
        name={isChosen ? 'check-box' : 'check-box-outline-blank'}
        color={onPress ? (isChosen ? colors.red_1 : colors.gray_18) : colors.red_19}
      />
    </Touchable>
  );
}

/**
 * The list asks for a height of 400 but may shrink, which keeps the heading and the send button
 * visible on a low screen.
 */
const styles = StyleSheet.create({
  heading: { ...textStyles.title, padding: styling.margin, paddingBottom: 12, textAlign: 'center' },
  list: { flexGrow: 0, flexShrink: 1, height: 400 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingHorizontal: styling.margin,
    paddingVertical: 8,
  },
  picture: { width: 48, height: 48, borderRadius: radii.round },
  texts: { flex: 1 },
  title: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  subtitle: { ...textStyles.text, color: colors.gray_2 },
  send: { margin: styling.margin, marginTop: 12 },
});
