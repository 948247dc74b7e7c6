/*
 * Presents one campaign entry and carries out what its button promises. A page of the app takes
 * precedence over a web form, and an entry with neither simply closes. The view and the click are
 * both tracked under the campaign's id. Closing is the owner's task through `onClose`, which comes
 * before opening a page but after a form.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { FocusOverlay } from '@/components/overlay/FocusOverlay';
import { useTranslation } from '@/i18n';
import { openAppPage } from '@/routing/openAppPage';
import { mixpanel } from '@/services/analytics';
import { submitSentry } from '@/services/crashReports';
import { colors, textStyles } from '@/theme';
import { inappOpenUrl } from '@/utils/inappOpenUrl';

import type { MarketingEntry } from './marketingEntry';

interface MarketingPopupProps {
  isVisible: boolean;
  data: MarketingEntry;
  onClose: () => void;
}

/**
 * How long the popup stays once the form's callback has run.
 */
const AFTER_FORM = 500; // ms

/** Shows a campaign, whose button leads to a page of the app or to a web form. */
export function MarketingPopup({ isVisible, data, onClose }: MarketingPopupProps) {
  const { t } = useTranslation();
  const { id, image_url, title, message, button_title, open_page, form_url } = data;

  // Depends on the id alone, so other renders don't count as further views, while a different
  // campaign does.
  useEffect(() => mixpanel.track('popup_view', { id }), [id]);

  const press = () => {
    mixpanel.track('popup_click', { id });
    // Reached with a form and no page. If an entry has both, this is skipped and the page is
    // opened.
    if (!open_page && form_url) {
      // `onClose` must not run here directly: the popup stays until the callback has come and the
      // delay has passed. The early return keeps the lines below from closing it at once.
      inappOpenUrl(form_url, () => setTimeout(onClose, AFTER_FORM));
      return;
    }
    // The popup is closed first so that it doesn't lie over the page that opens next. An entry
    // without page or form ends here.
    onClose();
    if (open_page) openPage(data);
  };

  return (
    <FocusOverlay overlayStyle={styles.card} showOverlay={isVisible} testID="marketing_popup">
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        {image_url && (
          <Picture fit="contain" placeholder={null} source={image_url} style={styles.picture} />
        )}
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.message}>{message}</Text>
        <Button onPress={press} style={styles.button} title={button_title ?? 'Daftar sekarang'} />
        {(open_page || form_url) && (
          <Button
            onPress={onClose}
            title={t('general:GENERAL_LATER')}
            titleStyle={styles.later}
            variant="clear"
          />
        )}
      </ScrollView>
    </FocusOverlay>
  );
}

/**
 * The defaults fill in for fields that are undefined, so the lookup and the error text get strings
 * in that case.
 */
function openPage({ page_key = '', page_parameter = '' }: MarketingEntry) {
  // A falsy answer means that no page was opened. By then the popup is closed and the user sees
  // nothing of it, so the report is the only trace of a wrongly filled campaign.
  if (openAppPage({ app_page: page_key, navigation_params: page_parameter })) return;
  const error = new Error(`The campaign names no page: ${page_key} ${page_parameter}`);
  submitSentry('@MarketingPopup.@openPage', error);
}

/**
 * The card takes 90% of the width up to a limit: 360 in a window of 400, but 420 instead of 540 in
 * one of 600. The picture's height follows from its width, so the layout is settled before the
 * image has loaded.
 */
const styles = StyleSheet.create({
  card: { width: '90%', maxWidth: 420, overflow: 'hidden' },
  content: { alignItems: 'center', paddingBottom: 12 },
  picture: { width: '100%', aspectRatio: 16 / 9, backgroundColor: colors.white },
  title: {
    marginTop: 20,
    paddingHorizontal: 20,
    ...textStyles.title,
    textAlign: 'center',
  },
  message: {
    ...textStyles.text,
    marginTop: 8,
    paddingHorizontal: 20,
    color: colors.gray_2,
    textAlign: 'center',
  },
  button: { width: '90%', marginTop: 20 },
  later: { color: colors.gray_11 },
});
