/*
 * Shows a challenge's promotion code in a box: a press on the text copies it, a press on the
 * button beside it opens the website. If there is an info text, an icon next to the title opens it
 * in a tooltip, whose visibility is the only state used here.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { Tooltip } from '@/components/overlay/Tooltip';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { Challenge } from '@/models/records';
import { copyWithToast } from '@/services/copyWithToast';
import { colors, fonts, radii, styling, textStyles } from '@/theme';
import { inappOpenUrl } from '@/utils/inappOpenUrl';

/**
 * Picked from the challenge record, so the types of these fields follow it.
 */
type PromoProps = Pick<Challenge, 'promo_code' | 'promo_website' | 'promo_info'>;

/** A code to copy, and the shop that takes it. */
export function Promo({ promo_code: code, promo_website: website, promo_info: info }: PromoProps) {
  const { t } = useTranslation();
  // The icon opens the tooltip with an explicit true; the tooltip gets the same function for
  // closing.
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  // The website stands in for a missing or an empty code, and is then both shown and copied. With
  // the code SAVE10 the box shows SAVE10, even if there is a website too.
  const text = code || website;
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!text) return null;
  return (
    <View>
      <View style={styles.line}>
        <Text role="heading" style={styles.title}>
          {t('challenge:CHALLENGE_PROMOTION_CODE')}
        </Text>
        {info && (
          <Tooltip
            content={<Text style={styles.info}>{info}</Text>}
            isVisible={isVisible}
            onClose={onToggleVisibility}
            side="bottom">
            <IconButton
              color={colors.gray_11}
              icon={{ set: 'material', name: 'info-outline' }}
              label={info}
              onPress={() => onToggleVisibility(true)}
              size={18}
            />
          </Tooltip>
        )}
      </View>
      <View style={styles.box}>
        <Touchable
          aria-label={`${t('general:GENERAL_COPY')} ${text}`}
          onPress={() => copyWithToast(text)}
          style={styles.code}>
          <Text numberOfLines={1} style={styles.text}>
            {text}
          </Text>
          <Icon color={colors.gray_11} name="content-copy" set="material" size={18} />
        </Touchable>
        <Touchable onPress={() => website && inappOpenUrl(website)} style={styles.use}>
          <Text style={styles.useText}>{t('challenge:CHALLENGE_USE_NOW')}</Text>
          <Icon color={colors.white} name="open-in-new" set="material" size={16} />
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The code takes the width that the button leaves: in a box 300 points wide the button gets at
 * most 135, so at least 165 remain for the code with its padding and icon. The box needs its
 * hidden overflow, or the green button would stick out of the rounded corners.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', minHeight: styling.touch },
  title: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  info: { ...textStyles.text, color: colors.white },
  box: {
    flexDirection: 'row',
    height: 50,
    overflow: 'hidden',
    borderRadius: radii.card,
    backgroundColor: colors.white_7,
  },
  code: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 14 },
  text: { ...textStyles.reading, flexShrink: 1, fontFamily: fonts.lato.bold },
  use: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '45%', // keeps enough width for the code, which must not be cut off
    paddingHorizontal: 14,
    backgroundColor: colors.green_12,
  },
  useText: {
    ...textStyles.text,
    flexShrink: 1,
    fontFamily: fonts.lato.bold,
    color: colors.white,
  },
});
