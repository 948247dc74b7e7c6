/** The tour of the first post. */
const en = {
  INFOBOX_1: 'Time to create!\nChoose Create button',
  INFOBOX_2: 'Choose “Cooking Story” for your next post!',
  INFOBOX_3: 'Upload your photos or video (up to 60s)!',
  INFOBOX_TIP: 'Pro Tip: Add tags so your post can be found by others!',
  INFOBOX_CREATE: 'Start creating!',
  INFOBOX_WELLDONE: 'Well done 👏',
  INFOBX_WELCOME_TEXT: 'You just posted a new cooking story!',
};

/**
 * The keys have to be spelled exactly as in `en`, INFOBX_WELCOME_TEXT included, since the lookup
 * keys are derived from that spelling. INFOBOX_3 states the limit of 60 seconds in words in both
 * languages, so a new limit means changing two texts.
 */
const id: Record<keyof typeof en, string> = {
  INFOBOX_1: 'Saatnya membuat sesuatu!\nPilih tombol “Create”',
  INFOBOX_2: 'Pilih “Cerita Memasak” untuk cerita selanjutnya!',
  INFOBOX_3: 'Bagikan foto atau video maksimal 60 detik!',
  INFOBOX_TIP: 'Tips: tambahkan tag # agar postinganmu bisa ditemukan oleh orang lain!',
  INFOBOX_CREATE: 'Mulai buat!',
  INFOBOX_WELLDONE: 'Yeay, selamat! 😍',
  INFOBX_WELCOME_TEXT: 'Cerita memasak baru telah ditambahkan.',
};

export const infobox = { en, id };
