/*
 * Draws the bottom row of a stream, for the host and the audience alike. The text belongs to the
 * caller: typing goes out through `onChange`, and sending calls `onSubmit` without arguments, so
 * the caller must already hold the text and clear it afterwards. While someone types, the buttons
 * around the field disappear to leave it the full width.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { TextInput } from '@/components/controls/TextInput';
import { ShoppingBag } from '@/components/products/ShoppingBag';
import { useTranslation } from '@/i18n';
import { dismissKeyboard, useTyping } from '@/platform/keyboard';
import { colors, radii, styling, textStyles } from '@/theme';
import { windowWidth } from '@/utils/windowSize';

import { LivestreamOptionsSheet } from '../LivestreamOptionsSheet';
import { GROUND } from './StreamShade';

interface LiveChatInputProps {
  id: number;
  userId: number; // the host
  itemCount: number;
  onPressProducts: () => void;
  onShare: () => void;
  /**
   * Blocks sending, shows progress on the send button, and disables the share button too.
   */
  isLoading: boolean;
  /**
   * The send button exists only while this isn't empty.
   */
  value?: string;
  onChange?: (text: string) => void;
  onSubmit?: () => void;
  placeholder?: string;
  /**
   * Replaces the field with a notice that messages can't be sent. The buttons beside it stay.
   */
  isDisabled?: boolean;
  /**
   * Adds the options and the reaction button. The host's row has neither.
   */
  isAudience?: boolean;
  onPressReaction?: () => void;
}

/** The row at the bottom of a stream: products, a comment to write, and what else can be done. */
export function LiveChatInput({
  id,
  userId,
  itemCount,
  onPressProducts,
  onShare,
  isLoading,
  value = '',
  onChange,
  onSubmit,
  placeholder,
  isDisabled = false,
  isAudience = false,
  onPressReaction,
}: LiveChatInputProps) {
  const { t } = useTranslation();
  // `field` is spread into the input before the other props, so a prop of the same name written
  // after it wins.
  const { isTyping, field } = useTyping();
  const send = () => {
    // The keyboard's submit key gets here even with an empty field or during a request, when there
    // is no send button to hold it back. Such a press does nothing and leaves the keyboard open.
    if (!value || isLoading) return;
    dismissKeyboard();
    onSubmit?.();
  };
  return (
    <View style={[styles.row, isTyping && styles.alone]}>
      {!isTyping && <ShoppingBag count={itemCount} onPress={onPressProducts} style={styles.bag} />}
      <View style={styles.box}>
        {isDisabled ? (
          <Text numberOfLines={2} style={[styles.text, styles.blocked]}>
            {t('general:CANT_SENT_MESSAGE')}
          </Text>
        ) : (
          <>
            <TextInput
              {...field}
              onChangeText={onChange}
              onSubmitEditing={send}
              placeholder={placeholder ?? t('general:GENERAL_SEND_YOUR_MESSAGE')}
              placeholderTextColor={colors.white}
              returnKeyType="done"
              style={[styles.text, styles.input]}
              testID="ls_comment_input"
              value={value}
            />
            {value !== '' && (
              <IconButton
                color={colors.white}
                icon={{ set: 'material', name: 'send' }}
                isLoading={isLoading}
                label={t('general:GENERAL_SEND')}
                onPress={send}
                size={20}
                testID="ls_send_comment_btn"
              />
            )}
          </>
        )}
      </View>
      {!isTyping && (
        <>
          {isAudience && (
            <LivestreamOptionsSheet
              color={colors.white}
              disc={GROUND}
              icon={{ set: 'material', name: 'more-vert' }}
              id={id}
              onShare={onShare}
              userId={userId}
            />
          )}
          <IconButton
            color={colors.white}
            disabled={isLoading}
            disc={GROUND}
            icon={{ set: 'material', name: 'share' }}
            label={t('general:GENERAL_SHARE')}
            onPress={onShare}
            testID="share_btn"
          />
          {isAudience && (
            <IconButton
              color={colors.white}
              disc={GROUND}
              icon={{ set: 'material', name: 'favorite' }}
              label={t('general:GENERAL_LIKE')}
              onPress={() => onPressReaction?.()}
              testID="ls_reaction_btn"
            />
          )}
        </>
      )}
    </View>
  );
}

/** Five buttons leave the words little space on the smallest phones. */
const size = windowWidth < 360 ? textStyles.small : textStyles.text;

/**
 * `box` has a right margin of 2, which with the row's `margin - 2` makes a full margin when the
 * field stands alone. On the left no button is there to be aligned by then, so `alone` sets the
 * full margin itself. `size` is chosen once, when the module loads: a window 359 wide gets the
 * small text, one of 360 the normal one.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: styling.margin - 2, // aligns the first and last round button with the margin
    paddingVertical: 8,
  },
  alone: { paddingRight: styling.margin - 2, paddingLeft: styling.margin },
  bag: { marginRight: 2 },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: styling.touch,
    marginRight: 2, // the same gap as between the round buttons
    paddingLeft: 10,
    borderRadius: radii.round,
    backgroundColor: GROUND,
  },
  text: { ...size, flex: 1, color: colors.white },
  blocked: { marginRight: 10 },
  input: { minWidth: 0, minHeight: styling.touch }, // browsers give inputs a default width
});
