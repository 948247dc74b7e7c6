/** The brand portal and its products. */
const en = {
  BRAND_PORTAL_SHARE_COPY: 'I just found this nice Brand Portal section on Vemora!',
  BRAND_PORTAL_PRODUCTS: 'Featured Products',
  BRAND_PORTAL_LEARN_MORE: 'Learn More',
};

/**
 * The Record type makes the compiler refuse a key that is missing here or unknown to `en`, so add
 * or rename texts in both.
 */
const id: Record<keyof typeof en, string> = {
  BRAND_PORTAL_SHARE_COPY: 'Saya baru saja menemukan Portal Brand yang menarik ini di Vemora!',
  BRAND_PORTAL_PRODUCTS: 'Produk Pilihan',
  BRAND_PORTAL_LEARN_MORE: 'Pelajari Lebih Lanjut',
};

export const brandPortal = { en, id };
