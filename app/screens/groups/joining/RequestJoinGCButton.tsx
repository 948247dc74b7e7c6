/*
 * Draws either the button that asks to join a group or, after a request, a still label saying that
 * it was sent. A press sends nothing to the server: it reports to analytics and emits an event
 * with the group's id, and a mounted join form has to be listening for it.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { mixpanel } from '@/services/analytics';
import { eventBus, JOIN_GROUP_EVENTS } from '@/services/eventBus';
import { colors, fonts, radii, textStyles } from '@/theme';

interface RequestJoinGCButtonProps {
  groupId: string;
  groupName: string | undefined;
  isRequested: boolean;
  /**
   * Also picks the look: without an index the button is solid. Test for undefined, as 0 is the
   * first card.
   */
  index?: number; // in a list, from 0
  closeTooltip?: () => void;
}

/** Opens the form, which the screen has once for all its groups. */
export function RequestJoinGCButton({
  groupId,
  groupName,
  isRequested,
  index,
  closeTooltip,
}: RequestJoinGCButtonProps) {
  const { t } = useTranslation();
  const press = () => {
    closeTooltip?.();
    // Index 0 is reported as impression 1. Without an index the property is left out altogether.
    mixpanel.track('request_joinGC', {
      gc_name: groupName,
      gc_id: groupId,
      ...(index !== undefined && { impression: index + 1 }),
    });
    // The id is all that the form learns about the group; the name goes to analytics only.
    eventBus.emit(JOIN_GROUP_EVENTS.SHOW_JOIN_GROUP_FORM, groupId);
  };
  // This branch has no press handler, so a second request can't start from here.
  if (isRequested) {
    return (
      <Touchable disabled style={styles.sent}>
        <Icon color={colors.gray_2} name="check" set="material" size={18} />
        <Text style={styles.sentText}>{t('joinGroup:REQUEST_SENT')}</Text>
      </Touchable>
    );
  }
  return (
    <Button
      onPress={press}
      title={t('joinGroup:REQUEST_TO_JOIN')}
      variant={index === undefined ? 'solid' : 'soft'} // in a list there are many
    />
  );
}

const styles = StyleSheet.create({
  sent: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 48,
    borderRadius: radii.card,
    backgroundColor: colors.gray_12,
  },
  sentText: { ...textStyles.reading, color: colors.gray_2, fontFamily: fonts.lato.bold },
});
