/*
 * Holds the texts of the Cook tab in both languages, and with them the addresses of two banner
 * images, which are put together from the configured bucket when the module loads.
 */
import { EnvConfig } from '@/config/env';

/** The Cook tab and its categories. */
const en = {
  COOK_TOP_COLLECTIONS: 'Top Collections',
  COOK_FEATURED_CREATORS: 'Featured Creators',
  COOK_MEALS: 'Meals',
  COOK_BAKING: 'Baking',
  COOK_CUISINES: 'Cuisines',
  COOK_DIETS: 'Diets',
  COOK_DESSERT: 'Dessert',
  COOK_APPLIANCES: 'Appliances',
  COOK_NEW: 'New Recipes',
  COOK_BABY_AND_ME: 'Baby & Me',
  COOK_SHOP_INGREDIENTS: 'Looking to shop ingredients?',
  COOK_BANNER_BACKGROUND: `${EnvConfig.S3_BUCKET}/hero-banner/background.png`,
  COOK_BANNER_FOOTER: `${EnvConfig.S3_BUCKET}/hero-banner/footer.png`,
};

/**
 * The banner images differ by language too: "background.png" becomes "background_id.png" here. A
 * new banner therefore needs a file for each language, as the type checks only that the key
 * exists, not what its text points to.
 */
const id: Record<keyof typeof en, string> = {
  COOK_TOP_COLLECTIONS: 'Koleksi Teratas',
  COOK_FEATURED_CREATORS: 'Kreator Unggulan',
  COOK_MEALS: 'Makanan',
  COOK_BAKING: 'Memanggang',
  COOK_CUISINES: 'Makanan Khas',
  COOK_DIETS: 'Diet',
  COOK_DESSERT: 'Makanan Penutup',
  COOK_APPLIANCES: 'Tayangan',
  COOK_NEW: 'Resep Baru',
  COOK_BABY_AND_ME: 'Ibu dan Bayi',
  COOK_SHOP_INGREDIENTS: 'Mencari Untuk Belanja Bahan-Bahan?',
  COOK_BANNER_BACKGROUND: `${EnvConfig.S3_BUCKET}/hero-banner/background_id.png`,
  COOK_BANNER_FOOTER: `${EnvConfig.S3_BUCKET}/hero-banner/footer_id.png`,
};

export const cook = { en, id };
