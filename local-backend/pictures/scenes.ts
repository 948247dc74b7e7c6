/** Draws the picture that a file's name describes. */
import { arrange, fromAbove } from './arrange';
import { icon } from './icons';
import { brand, flag, grocer, logo } from './labels';
import { emblemOf, occasion } from './occasions';
import { avatar, cook, cookAt } from './portraits';
import { badge, feast, headline, kitchenWall, poster, still } from './posters';
import { packs, type PackName } from './packs';
import { product } from './products';
import { dishIn, drawDish } from './setting';
import { chance, Sheet } from './sheet';
import { stillLife } from './stills';
import { icons, themeOf, titleOf } from './themes';

type Scene = (name: string) => Promise<Sheet> | Sheet;

/** Folders whose pictures are all drawn by one function. */
const folders = new Map<string, Scene>(
  Object.entries({
    banners: (name) => poster(name, titleOf(name), 1200, 440),
    'brand_portal/cover_image': (name) => poster(name, titleOf(name), 900, 900),
    'brand_portal/product': product,
    'brand_portal/seller': brand,
    chefs: cook,
    'challenges/icons': (name) => single(emblemOf(name)),
    ingredients: product,
    organizer: brand,
    publishers: (name) => (name.startsWith('chef') ? cook(name) : brand(name)),
    shop: grocer,
  })
);

/** The few pictures that the app itself asks for by name. */
const fixed = new Map<string, Scene>(
  Object.entries({
    'assets/livestream_default': () => drawDish('live-stove', 'mie-goreng'),
    'assets/logo/Vemora_logo2': () => logo('#fa7268', '#fff2f1'),
    'assets/logo/watermark': () => logo('#ffffff'),
    'assets/media_fallback_image': () => still('camera-with-flash pancakes strawberry'),
    'assets/question_card_image': () => still('thinking-face red-question-mark cooking'),
    'assets/recommendation_card_image': () => still('thumbs-up star chopsticks'),
    'brisella-assets/brisella': () => still('trophy woman-cook-medium sparkles', 480, 600),
    // Fills the screen of a phone; words cover its lower half.
    'force-update/banner_en': () => still('rocket mobile-phone steaming-bowl', 780, 1600, 520),
    'home-chef-assets/brisella_badge': () => still('1st-place-medal cooking sparkles', 480, 600),
    'hero-banner/background': kitchenWall,
    'hero-banner/background_id': kitchenWall,
    'hero-banner/footer': () => headline('What shall we cook today?'),
    'hero-banner/footer_id': () => headline('Masak apa hari ini?'),
    'uploads/welcome_image_1': () => poster('welcome-1', 'Hello, I’m new here!', 800, 600),
    'uploads/welcome_image_2': () => poster('welcome-2', 'First dish, big smile', 800, 600),
    'uploads/welcome_image_3': () => poster('welcome-3', 'Let’s cook together', 800, 600),
    'web-assets/carousel_header': () => poster('carousel', 'Cooked by You', 1200, 400),
    'web-assets/login_art_1': () => still('video-camera man-cook-medium mobile-phone'),
    'web-assets/threads/Challenges': () => badge('trophy', '#f6b23f'),
    'web-assets/threads/Feed': () => badge('red-heart', '#ffc9bd'),
    'web-assets/threads/Recipes': () => badge('cooking', '#8cc9b4'),
    'welcome/indo_landing_image': () => feast('Masak bareng, yuk!'),
  })
);

/**
 * Draws the picture of this path, given without its ending; null when none is known. Where the folder
 * doesn't tell, the name's beginning does, and the rest of it is chance:
 *
 *   laksa-story-3                a dish; "-top", "-side", "-close" or "-stove" at the end is its angle
 *   avatar-woman-12              a person
 *   cook-woman-12-laksa          the same person at the table, with a dish
 *   challenge-soup, event-…      an occasion
 *   market-story-3               a still life, see stills.ts
 */
export async function drawScene(path: string): Promise<Sheet | null> {
  const folder = path.slice(0, Math.max(0, path.lastIndexOf('/')));
  const name = path.slice(path.lastIndexOf('/') + 1);
  const scene = fixed.get(path) ?? folders.get(folder);
  if (scene) return scene(name);
  if (/^cook-[a-z-]+-\d+-/.test(name)) return cookAt(name);
  const dish = dishIn(name) ?? themeOf(name);
  if (dish) return drawDish(name, dish);
  if (name.startsWith('avatar-')) return avatar(name);
  if (name.startsWith('flag-')) return flag(name);
  if (/^(challenge|event)-/.test(name)) return occasion(name);
  const known = icons.get(name);
  return known ? single(known) : stillLife(name);
}

/** A small picture without a background. */
async function single(name: string): Promise<Sheet> {
  const sheet = new Sheet(224, 224, chance(name));
  const [, kind, shown = '', colour = '8a5a3a'] = /^([=%]?)([^#]*)#?(\w*)/.exec(name) ?? [];
  if (kind === '%')
    sheet.placed(112, 216, 0, 0.48, () => packs[shown as PackName](sheet, `#${colour}`));
  else if (kind === '=')
    sheet.placed(112, 112, 0, 1, () =>
      arrange(sheet, name.slice(1), 98, false, () => '', fromAbove)
    );
  else {
    const pictures = await Promise.all(name.split('+').map(icon));
    const size = pictures.length > 1 ? 144 : 224;
    pictures.forEach((picture, index) => {
      const x = 112 + (index - (pictures.length - 1) / 2) * 88;
      sheet.placed(x, 112, 0, 1, () => sheet.picture(picture, size));
    });
  }
  return sheet;
}
