/*
 * Renders a column of sign-in buttons, or a spinner in their place while a sign-in runs. It holds
 * no state: each press goes to a callback of the parent, which also says which form is on show.
 * The last button is the switch to the form that is hidden. `WayButton` gives all of them the same
 * shape.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { appleSignIn } from '@/platform/appleSignIn';
import { colors, fonts } from '@/theme';

import { GoogleIcon } from './GoogleIcon';

interface OtherAuthenticationProps {
  /**
   * While true the buttons are gone altogether, so a second way can't be started from here.
   */
  isLoading: boolean;
  onPressGoogle: () => void;
  onPressFacebook: () => void;
  onPressApple: () => void;
  /**
   * Names the form on show, so the button offers the opposite: "email" gives the phone button, and
   * "phone" gives the email button.
   */
  activeForm: 'email' | 'phone';
  onToggleForm: () => void;
}

/** The other ways to sign in: accounts elsewhere, and the form that isn't shown. */
export function OtherAuthentication({
  isLoading,
  onPressGoogle,
  onPressFacebook,
  onPressApple,
  activeForm,
  onToggleForm,
}: OtherAuthenticationProps) {
  const { t } = useTranslation();
  // Stands after the hook, because React needs the same hooks to run in each render, busy or not.
  if (isLoading) return <ActivityIndicator color={colors.red_1} size="large" style={styles.busy} />;
  return (
    <View style={styles.column}>
      <WayButton
        icon={<GoogleIcon />}
        onPress={onPressGoogle}
        testID="auth_google_btn"
        title={t('authentication:AUTHENTICATION_GOOGLE')}
      />
      {appleSignIn.isOffered && (
        <WayButton
          icon={<Icon set="fontAwesome" name="apple" size={22} />}
          onPress={onPressApple}
          testID="auth_apple_btn"
          title={t('authentication:AUTHENTICATION_APPLE')}
        />
      )}
      <WayButton
        icon={<Icon set="material" name="facebook" color={colors.blue_2} size={23} />}
        onPress={onPressFacebook}
        testID="auth_facebook_btn"
        title={t('authentication:AUTHENTICATION_FACEBOOK')}
      />
      {activeForm === 'email' ? (
        <WayButton
          icon={<Icon set="material" name="phone-iphone" color={colors.gray_3} size={21} />}
          onPress={onToggleForm}
          testID="auth_phone_btn"
          title={t('authentication:AUTHENTICATION_CONTINUE_WITH_PHONE')}
        />
      ) : (
        <WayButton
          icon={<Icon set="material" name="mail-outline" color={colors.gray_3} size={21} />}
          onPress={onToggleForm}
          testID="auth_email_btn"
          title={t('authentication:AUTHENTICATION_CONTINUE_WITH_EMAIL')}
        />
      )}
    </View>
  );
}

interface WayButtonProps {
  icon: ReactNode;
  title: string;
  onPress: () => void;
  testID: string;
}

/**
 * `onPress` and `testID` pass through the rest props to the touchable. The style comes after the
 * spread, so the shared look can't be overridden by them.
 */
function WayButton({ icon, title, ...props }: WayButtonProps) {
  return (
    <Touchable {...props} style={styles.button}>
      <View style={styles.icon}>{icon}</View>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * The height of `busy` equals three buttons with their gaps, 3 × 46 + 2 × 8 = 154, so the page
 * hardly shifts without the Apple button. With it, the column is 208 high. The icon is positioned
 * absolutely from 16 to 40, and the padding of 48 on both sides keeps the title centred on the
 * button and clear of the icon.
 */
const styles = StyleSheet.create({
  busy: { flexGrow: 1, minHeight: 154 },
  column: { gap: 8 },
  button: {
    justifyContent: 'center',
    minHeight: 46,
    paddingHorizontal: 48,
    borderWidth: 1,
    borderColor: colors.gray_7,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  icon: { position: 'absolute', left: 16, width: 24, alignItems: 'center' },
  title: { fontFamily: fonts.lato.bold, fontSize: 16, textAlign: 'center' },
});
