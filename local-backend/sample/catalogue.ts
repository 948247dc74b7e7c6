/** What recipes are sorted by: meals, cuisines, appliances, occasions, diets and so on. */
import type { Tag } from '../../app/models/records';
import type { Kinds, Sample } from '../stored';
import type { Frame } from './frame';

export type TagKind = 'meal' | 'cuisine' | 'equipment' | 'feeling' | 'common-ingredient';

/**
 * "Tea Time" gives "tea-time.png".
 */
const fileName = (name: string) => `${name.toLowerCase().replaceAll(' ', '-')}.png`;

/**
 * Ids follow the place in the list, starting at 1 for each kind, so a name put in the middle
 * renumbers those after it. A name can't contain a comma followed by a space. What `fields`
 * returns is spread last and replaces the nulls.
 */
function tags(names: string, fields: (name: string) => Partial<Tag> = () => ({})): Tag[] {
  return names.split(', ').map((name, index) => {
    return { id: index + 1, name, image: null, flag: null, ...fields(name) };
  });
}

/**
 * Built once, when the module loads. Cuisines get a flag, equipment and common ingredients an
 * image; meals and feelings keep null for both.
 */
export const tagsOf: Record<TagKind, Tag[]> = {
  meal: tags('Breakfast, Lunch, Dinner, Supper, Snack, Tea Time, Drinks, Salad, Dessert'),
  cuisine: tags(
    'Padang, Peranakan, Nordic, Indonesian, Singaporean, Malaysian, Chinese, Indian, Home',
    (name) => ({ flag: `flag-${fileName(name)}` })
  ),
  equipment: tags(
    'Wok, Stockpot, Saucepan, Frying pan, Oven, Rice cooker, Grill, Steamer, Toaster, Blender, Air fryer',
    (name) => ({ image: fileName(name) })
  ),
  feeling: tags('Comforting, Happy, Festive, Proud, Adventurous, Calm, Refreshed'),
  'common-ingredient': tags(
    'Chicken, Beef, Pork, Fish, Prawns, Crab, Rice, Noodles, Eggs, Tofu, Tempeh, Vegetables, Bread, Coconut, Banana, Apple, Chocolate, Fruit, Flour, Lamb',
    (name) => ({ image: fileName(name) })
  ),
};

type Occasion = Kinds['occasion'];

const occasions: Omit<Occasion, 'type' | 'image'>[] = [
  { id: 1, name: 'Hari Raya Table', top_collection: true, baby_and_me: false },
  { id: 2, name: 'Lunar New Year', top_collection: true, baby_and_me: false },
  { id: 3, name: 'Weeknight Heroes', top_collection: true, baby_and_me: false },
  { id: 4, name: 'Ready in 30 Minutes', top_collection: true, baby_and_me: false },
  { id: 5, name: 'Lunch Box', top_collection: true, baby_and_me: false },
  { id: 6, name: 'Soup for Rainy Days', top_collection: true, baby_and_me: false },
  { id: 7, name: 'Something Sweet', top_collection: true, baby_and_me: false },
  { id: 14, name: 'Baking', top_collection: true, baby_and_me: false },
  { id: 45, name: 'New Recipes', top_collection: false, baby_and_me: false },
  { id: 21, name: 'First Tastes', top_collection: false, baby_and_me: true },
  { id: 22, name: 'Finger Food', top_collection: false, baby_and_me: true },
  { id: 23, name: 'Toddler Meals', top_collection: false, baby_and_me: true },
];

/**
 * The tag lists are the same arrays on every call, so a change made to one of them would show up
 * in later results too. Occasions are copied into new objects each time.
 */
export function catalogue(frame: Frame): Pick<Sample, TagKind | 'occasion'> {
  return {
    ...tagsOf,
    occasion: occasions.map((occasion) => {
      // Made from the name, so renaming an occasion also changes its file: "Lunch Box" asks for
      // "web-assets/lunch-box.png". Occasion 7 is the one that is left without an image.
      const image = frame.file(`web-assets/${fileName(occasion.name)}`);
      return { ...occasion, type: 'occasion', image: occasion.id === 7 ? null : image };
    }),
  };
}
