/*
 * Describes the apps of the share sheet as plain data. useMissingApps asks for each entry whether
 * the app is installed, ShareOverlay draws a button for those that remain, and useShareActions
 * sends to the app and tracks it.
 */
import type { ShareApp } from '@/platform/directShare';
import { colors } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';

export interface ShareTarget {
  /**
   * Identifies the app to the platform code and serves as React key of the button, so it must be
   * unique in the list.
   */
  app: ShareApp;
  /** How analytics call it. */
  via: string;
  /**
   * Shown untranslated; a line break in it fits because RoundButton allows two lines.
   */
  label: string;
  icon: IconGlyph;
  color: string;
  testID: string;
}

/**
 * Shared by both WhatsApp entries. The const assertion keeps the icon's set and name as literals,
 * which IconGlyph can then accept.
 */
const whatsappLook = {
  icon: { set: 'fontAwesome', name: 'whatsapp' },
  color: '#25D366',
} as const;

/** The apps that a share can go to, in the order of their buttons. */
export const shareTargets: ShareTarget[] = [
  {
    ...whatsappLook,
    app: 'whatsapp',
    via: 'whatsapp',
    label: 'WhatsApp',
    testID: 'share_modal_wa_btn',
  },
  {
    app: 'facebook',
    via: 'facebook',
    label: 'Facebook',
    icon: { set: 'fontAwesome', name: 'facebook' },
    color: colors.blue_2,
    testID: 'share_modal_fb_btn',
  },
  {
    ...whatsappLook,
    app: 'whatsappBusiness',
    via: 'whatsapp business',
    label: 'WhatsApp\nBusiness',
    testID: 'share_modal_wab_btn',
  },
  {
    app: 'instagram',
    via: 'instagram',
    label: 'Instagram',
    icon: { set: 'fontAwesome', name: 'instagram' },
    color: '#E1306C',
    testID: 'share_modal_ig_btn',
  },
  {
    app: 'telegram',
    via: 'telegram',
    label: 'Telegram',
    icon: { set: 'fontAwesome', name: 'telegram' },
    color: '#229ED9',
    testID: 'share_modal_telegram_btn',
  },
];
