/** Messages that go out with a share link, and the share sheets. */
const en = {
  SHARE_RECIPE: 'Check out my recipe {title} on Vemora!',
  SHARE_RECIPE_OTHER: 'Check out this recipe {title} on Vemora!',
  SHARE_STORY: 'Check out what I’ve cooked {title} on Vemora!',
  SHARE_RECOMMENDATION: 'Check out my tip {title} on Vemora!',
  SHARE_QUESTION: 'Help me answer {title} on Vemora!',
  SHARE_COOK_EAT_TOGETHER: 'Cook & eat better together. Share Vemora with your friends!',
  SHARE_PUBLIC_PROFILE: "Check out {name}'s profile on Vemora!",
  SHARE_PRIVATE_PROFILE: 'Check out my profile on Vemora!',
  SHARE_TO: 'Share via...',
  SHARE_OTHERS: 'Others',
  SHARE_COPY_LINK: 'Copy link',
  SHARE_COPY_TEXT: 'Copy text',
  SHARE_SAVE: 'Save',
  SHARE_TO_FRIENDS: 'Share it to your friends!',
  SHARE_STORAGE_PERMISSION: 'Please allow storage permission',
  SHARE_SENT: 'Your message is on its way',
};

/**
 * {title} and {name} have single braces, which i18next doesn't take for its own placeholders, so
 * `t` returns them untouched and `fill` puts the values in. With the title "Soto", SHARE_RECIPE
 * becomes "Lihat resep Saya Soto di Vemora!". If the value is missing, `fill` leaves the
 * placeholder standing in the message. The names must match those in `en`, which the type doesn't
 * check: a {judul} here would compile and never be filled.
 */
const id: Record<keyof typeof en, string> = {
  SHARE_RECIPE: 'Lihat resep Saya {title} di Vemora!',
  SHARE_RECIPE_OTHER: 'Lihat resep ini {title} di Vemora!',
  SHARE_STORY: 'Lihat apa yang sudah Saya masak {title} di Vemora!',
  SHARE_RECOMMENDATION: 'Lihat tip Saya {title} di Vemora!',
  SHARE_QUESTION: 'Bantu Saya menjawab {title} di Vemora!',
  SHARE_COOK_EAT_TOGETHER: 'Masak & makan lebih enak bersama. Bagikan Vemora kepada teman Anda!',
  SHARE_PUBLIC_PROFILE: 'Yuk, lihat profil {name} di Vemora!',
  SHARE_PRIVATE_PROFILE: 'Yuk, lihat profilku di Vemora!',
  SHARE_TO: 'Bagikan ke...',
  SHARE_OTHERS: 'Lainnya',
  SHARE_COPY_LINK: 'Salin link',
  SHARE_COPY_TEXT: 'Salin teks',
  SHARE_SAVE: 'Simpan',
  SHARE_TO_FRIENDS: 'Bagikan ke teman-temanmu!',
  SHARE_STORAGE_PERMISSION: 'Izinkan penyimpanan',
  SHARE_SENT: 'Pesanmu sedang dikirim',
};

export const share = { en, id };
