/*
 * Shows a banner with overlapping faces that opens the share overlay for the app's invitation
 * link. The banner and the overlay share one visibility flag: a press sets it, and the overlay's
 * onClose changes it back.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type ImageRequireSource } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { ShareOverlay } from '@/components/share/ShareOverlay';
import { inviteUrl } from '@/config/addresses';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { colors, fonts, radii, styling, textStyles } from '@/theme';

/**
 * In React Native each of these requires gives a number, which is why a face can be its own key
 * below. Listing the same picture twice would give two equal keys.
 */
const faces: ImageRequireSource[] = [
  require('@/assets/images/groups/cook.webp'),
  require('@/assets/images/groups/emma.webp'),
  require('@/assets/images/groups/maya.webp'),
];

/** Invites friends to the app. */
export function ShareVemora() {
  const { t } = useTranslation();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  return (
    <>
      <Touchable onPress={() => onToggleVisibility(true)} style={styles.touch}>
        <LinearGradient
          colors={[colors.red_1, colors.red_21]}
          end={{ x: 1, y: 1 }}
          start={{ x: 0, y: 0 }}
          style={styles.banner}>
          <View style={styles.faces}>
            {faces.map((face) => (
              <Image key={face} source={face} style={styles.face} />
            ))}
          </View>
          <Text style={styles.text}>{t('share:SHARE_COOK_EAT_TOGETHER')}</Text>
          <Icon color={colors.white} name="chevron-right" set="material" size={28} />
        </LinearGradient>
      </Touchable>
      <ShareOverlay
        isVisible={isVisible}
        message="Cook & eat better together. Share Vemora with your friends!"
        onClose={onToggleVisibility}
        url={inviteUrl}
      />
    </>
  );
}

/**
 * Each face is shifted left by a third of its width, about 11.3 of 34, and so lies over the one
 * before it. The row's left padding of the same size makes up for the shift of the first face, and
 * the three together take 34 + 2 × 22.7, about 79.
 */
const FACE = 34;

/**
 * The text's flex: 1 takes the width that the faces and the arrow leave, which keeps the arrow at
 * the right end.
 */
const styles = StyleSheet.create({
  touch: { marginHorizontal: styling.margin },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingHorizontal: 12,
    paddingVertical: 16,
    borderRadius: radii.card,
  },
  faces: { flexDirection: 'row', paddingLeft: FACE / 3 },
  face: {
    width: FACE,
    height: FACE,
    marginLeft: -FACE / 3,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: radii.round,
  },
  text: { ...textStyles.text, flex: 1, color: colors.white, fontFamily: fonts.lato.bold },
});
