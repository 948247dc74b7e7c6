/*
 * Presents the publisher of a recipe as a row with picture, name and role. Pressing the person
 * opens the publisher through onPressPublisher. A publisher with a seller_id gets a second button
 * that does the same but logs the press first.
 */
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import type { Publisher as PublisherRecord } from '@/models/records';
import { onPressPublisher } from '@/routing/openPublisher';
import { logAnalytics } from '@/services/analytics';
import { colors, fonts, radii, styling, textStyles } from '@/theme';

interface PublisherProps {
  /**
   * Isn't shown, only handed on when the publisher is opened.
   */
  recipeId: number;
  publisher: PublisherRecord;
  publisherImage: string | null;
}

/** Who published the recipe, and the way to them. */
export function Publisher({ recipeId, publisher, publisherImage }: PublisherProps) {
  const { t } = useTranslation();
  // The name is underlined if there is a softlink and no seller_id. With a seller_id the button
  // already shows that there is more to see, and the name stays plain.
  const { id, name, seller_id, softlink } = publisher;
  // Shared by the row and the button, so both lead to the same place.
  const open = () => onPressPublisher({ publisher, recipeId });
  return (
    <View style={styles.row}>
      <Touchable onPress={open} style={styles.person} testID="recipe_publisher">
        <Avatar size={48} source={publisherImage} />
        <View style={styles.text}>
          <Text
            numberOfLines={2}
            style={[styles.name, softlink && !seller_id ? styles.link : undefined]}>
            {name}
          </Text>
          <Text style={styles.role}>{t('recipe:RECIPE_CREATOR')}</Text>
        </View>
      </Touchable>
      {seller_id ? (
        <Button
          onPress={() => {
            // Only this button logs the event; a press on the person doesn't.
            logAnalytics('vm_click_learn_more_label', { publisherId: id });
            open();
          }}
          style={styles.more}
          title="Learn More"
          variant="outline"
        />
      ) : null}
    </View>
  );
}

/**
 * person and text both flex, so a long name wraps within the space left, up to two lines, instead
 * of pushing the button out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, gap: 2 },
  name: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  link: { textDecorationLine: 'underline' },
  role: { color: colors.gray_11 },
  more: { minHeight: styling.touch, borderRadius: radii.round },
});
