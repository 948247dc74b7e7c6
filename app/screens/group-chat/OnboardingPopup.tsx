/*
 * Shows a bottom sheet with two steps, first the room's picture and description, then its purposes
 * as checkboxes. The flag isAsking selects the step, and with it the sheet's content, the meaning
 * of going back and the button at the bottom. A room without purposes stays on the first step,
 * where the button finishes directly. Both ways end in the answer function of useRoomOnboarding,
 * which gets the chosen purposes or an empty list.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DescItemText } from '@/components/chat/DescItemText';
import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { IconButton } from '@/components/controls/IconButton';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { useRoomOnboarding } from '@/hooks/api/chat/joining';
import { useTimedEvent } from '@/hooks/useTimedEvent';
import { fill, useTranslation } from '@/i18n';
import type { ChatRoomDetail } from '@/models/records';
import { colors, fonts, radii, styling, textStyles } from '@/theme';
import { windowHeight } from '@/utils/windowSize';

interface OnboardingPopupProps {
  room: ChatRoomDetail;
  isVisible: boolean;
  /**
   * Called when the user goes back from the introduction. From the questions, going back stays
   * inside the sheet.
   */
  goBack: () => void;
}

/** Introduces the room to a new member, and asks why they have joined. */
export function OnboardingPopup({ room, isVisible, goBack }: OnboardingPopupProps) {
  const { t } = useTranslation();
  const { title, picture, description, purposes } = room;
  useTimedEvent('groupchat_onboarding', { gc_name: title, gc_id: room.id });
  // Set by the Next button, which appears only if the room has purposes, so the question step is
  // not reached with an empty list.
  const [isAsking, setAsking] = useState(false);
  // Holds the purposes by their text, in the order they were ticked. It lives here and not in the
  // question step, so the ticks survive a return to the introduction.
  const [chosen, setChosen] = useState<string[]>([]);
  const { answer, isLoading } = useRoomOnboarding(room);
  // The sheet's two close callbacks and the back icon share this. From the questions the first
  // call returns to the introduction, and the second leaves through goBack.
  const onBack = () => (isAsking ? setAsking(false) : goBack());
  return (
    <BottomSheet isVisible={isVisible} onClose={onBack} onRequestClose={onBack}>
      <View style={styles.sheet} testID="room_onboarding">
        {isAsking ? (
          <ScrollView contentContainerStyle={styles.questions}>
            <Text style={styles.title}>
              {fill(t('groups:PURPOSE_ONBOARD_TITLE'), { group: title })}
            </Text>
            <Text style={styles.hint}>{t('groups:PURPOSE_ONBOARD_TEXT')}</Text>
            {purposes.map((purpose) => {
              // Purposes are compared by their text, which is also the key of the row, so the
              // texts within one room must differ.
              const isChosen = chosen.includes(purpose);
              // Builds a new array instead of changing the old one, because React skips the render
              // when state keeps the same reference. With A and B chosen, pressing A gives [B],
              // and pressing C gives [A, B, C].
              const toggled = isChosen
                ? chosen.filter((other) => other !== purpose)
                : [...chosen, purpose];
              return (
                <Touchable
                  aria-checked={isChosen}
                  key={purpose}
                  onPress={() => setChosen(toggled)}
                  role="checkbox"
                  style={[styles.purpose, isChosen && styles.chosen]}>
                  <Icon
                    set="material"
                    name={isChosen ? 'check-box' : 'check-box-outline-blank'}
                    color={isChosen ? colors.red_4 : colors.gray_11}
                    size={24}
                  />
                  <Text style={styles.purposeText}>{purpose}</Text>
                </Touchable>
              );
            })}
          </ScrollView>
        ) : (
          <ScrollView>
            <Picture source={picture} style={styles.picture} />
            <View style={styles.about}>
              <Text style={[styles.title, styles.centered]}>{title}</Text>
              {description.map((line, index) => (
                <DescItemText index={index} key={index} withNumber={description.length > 1}>
                  <Text style={textStyles.reading}>{line}</Text>
                </DescItemText>
              ))}
            </View>
          </ScrollView>
        )}
        <IconButton
          disc={colors.white}
          icon={{ set: 'material', name: 'chevron-left' }}
          label={t('general:GENERAL_BACK')}
          onPress={onBack}
          style={styles.back}
        />
        {isAsking || purposes.length === 0 ? (
          <Button
            disabled={isAsking && chosen.length === 0}
            isLoading={isLoading}
            onPress={() => void answer(chosen)}
            style={styles.button}
            title={t('groups:LETS_CHAT')}
          />
        ) : (
          <Button
            onPress={() => setAsking(true)}
            style={styles.button}
            title={t('general:GENERAL_NEXT')}
          />
        )}
      </View>
    </BottomSheet>
  );
}

/**
 * The back icon is positioned absolutely over both steps. It may lie on the picture of the
 * introduction, but the questions begin with text, so their larger top padding makes room for it.
 */
const styles = StyleSheet.create({
  sheet: { height: windowHeight * 0.8 },
  picture: { width: '100%', height: 160 },
  back: { position: 'absolute', top: 8, left: 8 },
  about: { gap: 12, padding: styling.margin },
  title: { ...textStyles.heading },
  centered: { textAlign: 'center' },
  questions: { gap: 12, padding: styling.margin, paddingTop: 64 },
  hint: { ...textStyles.text, color: colors.gray_11 },
  purpose: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: colors.gray_7,
    borderRadius: radii.card,
  },
  chosen: { borderColor: colors.red_4, backgroundColor: colors.red_9 },
  purposeText: { ...textStyles.reading, flex: 1, fontFamily: fonts.lato.regular },
  button: { marginHorizontal: styling.margin, marginVertical: 12 },
});
