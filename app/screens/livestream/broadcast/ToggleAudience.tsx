/*
 * Lets the host pick who may see a stream, in a sheet with two radio rows and a save button. A tap
 * on a row only changes the local choice; `onSave` hears of it when the button is pressed, and the
 * sheet then closes. The saved value comes back through `type`, which the button compares with the
 * choice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';
import { colors, fonts, hexAlpha, styling, textStyles } from '@/theme';
import { LivestreamAudienceType } from '@/utils/livestreamStatus';

import { StreamSheet } from './StreamSheet';

type Audience = Livestream['type'];

interface ToggleAudienceProps {
  type: Audience;
  isVisible: boolean;
  isLoading: boolean;
  /**
   * Locks the private row; the public one can still be chosen.
   */
  isScheduled: boolean; // people have been told already
  onSave: (type: Audience) => void;
  onClose: CloseOverlay;
}

/**
 * The order here is the order on screen. Each `type` serves as the React key and the end of the
 * test id too, so it must be unique.
 */
const options = [
  {
    type: LivestreamAudienceType.public,
    title: 'livestream:AUDIENCE_PUBLIC',
    info: 'livestream:AUDIENCE_PUBLIC_INFO',
  },
  {
    type: LivestreamAudienceType.private,
    title: 'livestream:AUDIENCE_PRIVATE',
    info: 'livestream:AUDIENCE_PRIVATE_INFO',
  },
] as const;

/** For everybody, or for practice. What isn't saved is still chosen when the sheet opens again. */
export function ToggleAudience({
  type,
  isVisible,
  isLoading,
  isScheduled,
  onSave,
  onClose,
}: ToggleAudienceProps) {
  const { t } = useTranslation();
  // `type` only sets the first value; later changes of the prop don't move the choice. After a
  // save the two meet again: with `type` public and private chosen the button is enabled, and once
  // `type` has become private it is disabled.
  const [chosen, choose] = useState(type);
  return (
    <StreamSheet
      isVisible={isVisible}
      onClose={onClose}
      testID="ls_audience_modal"
      title={t('livestream:AUDIENCE_TOGGLE_TITLE')}>
      <View role="radiogroup" style={styles.options}>
        {options.map((option) => {
          const isChosen = option.type === chosen;
          // Depends on the row and not on the choice, so a private stream that is already
          // scheduled shows its row both checked and locked.
          const isFixed = option.type === LivestreamAudienceType.private && isScheduled;
          return (
            <Touchable
              aria-checked={isChosen}
              disabled={isFixed}
              key={option.type}
              onPress={() => choose(option.type)}
              role="radio"
              style={[styles.option, isFixed && styles.fixed]}
              testID={`ls_audience_${option.type}`}>
              <Icon
                color={isChosen ? colors.red_1 : colors.gray_18}
                name={isChosen ? 'radio-button-checked' : 'radio-button-unchecked'}
                set="material"
              />
              <View style={styles.lines}>
                <Text style={styles.title}>{t(option.title)}</Text>
                <Text style={styles.info}>{t(option.info)}</Text>
              </View>
            </Touchable>
          );
        })}
      </View>
      <Button
        disabled={chosen === type}
        isLoading={isLoading}
        onPress={() => {
          // The value goes out before the sheet is told to close, and closing doesn't wait for the
          // result. The choice stays in the state, so it is still there if the sheet is opened
          // again before `type` has changed.
          onSave(chosen);
          onClose(false);
        }}
        style={styles.save}
        testID="ls_audience_modal_save_btn"
        title={t('general:GENERAL_SAVE')}
      />
    </StreamSheet>
  );
}

const styles = StyleSheet.create({
  options: { paddingVertical: 8 },
  option: {
    flexDirection: 'row',
    gap: styling.gap,
    paddingHorizontal: styling.margin,
    paddingVertical: styling.gap,
  },
  fixed: { backgroundColor: colors.white + hexAlpha[10] },
  lines: { flex: 1, gap: 2 },
  title: { ...textStyles.reading, color: colors.white, fontFamily: fonts.lato.bold },
  info: { ...textStyles.text, color: colors.gray_18 },
  save: { marginHorizontal: styling.margin, marginBottom: styling.margin },
});
