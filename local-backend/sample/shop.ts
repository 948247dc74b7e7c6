/** Brands and their products, grocers, banners, grocery lists and My List. */
import type { Kinds, Sample } from '../stored';
import { slug } from './cookbook';
import type { Frame } from './frame';

type Seller = Kinds['seller'];
type Product = Kinds['product'];

/** Name; what it says about itself. */
const brands = `
Sinar Pandan; Sauces and spice pastes from a family kitchen in Bogor, cooked in small pots since 1987. Recipes and visits: https://example.com/sinar-pandan
Kuali Merah; Woks that get better every year, and the people who love them.
Toko Sunyi; 
Morning Mill; Flour, oats and everything that rises. Milled on Tuesdays, at your door by Friday.
Copper Ladle; Oils pressed cold and slowly.
Tambak Biru; Prawns, squid and mackerel from boats that we know by name.
Green Gecko Farm; Vegetables with soil on them. Herbs with flowers on them.
Rempah Nusa; Seventeen thousand islands, sixty-four spices, one small shop.
`;

/** Brand; name; price; what it is. */
const products = `
1; Kecap Manis; 5.90; Thick, dark and only as sweet as it has to be. Brewed from black soybeans and real palm sugar.
1; Fried Shallots; ; Crisp to the last spoon. Close the lid quickly.
1; Light Soy Sauce; 4.50; Salty, clear, first pressing.
1; Rendang Paste; 6.80; Everything but the beef, the coconut milk and the afternoon.
1; Satay Sauce; 5.40; Peanuts, roasted dark, with a little tamarind.
1; Laksa Paste; 6.80; Dried shrimps, candlenuts, chillies, courage.
1; Sambal Tumis; 4.90; Cooked for two hours, gone in two days.
1; Pandan Extract; 3.20; Leaves and water. That is all.
1; Coconut Cream; 2.90; Thick enough to stand a spoon in.
1; Palm Sugar Syrup; 5.10; Smoky, for pancakes, cendol and bad days.
1; Turmeric Powder; 2.40; Colours the rice, the spoon and the worktop.
1; Tamarind Paste; 2.80; No seeds, no strings.
2; Carbon Steel Wok; 48.00; Thirty-two centimetres, one handle, a lifetime.
2; Bamboo Steamer; 19.00; Two floors and a lid.
2; Wok Brush; 6.50; No soap, please.
4; Cake Flour; 3.10; Soft as a pillow.
4; Rolled Oats; 4.20; For breakfast and for crumble.
5; Sesame Oil; 7.20; Toasted, then pressed.
5; Peanut Oil; 8.40; Takes the heat and says nothing.
6; Peeled Prawns; 14.50; Frozen on the boat.
7; Herb Box; 9.90; Laksa leaves, lemon basil, lime leaves: whatever looks best today.
8; Spice Tin; 32.00; Seven small tins in a large one.
`;

const steps = [
  'Warm the bottle in your hands.',
  'Pour it round the rim of the wok.',
  'Toss, and count to ten.',
];

export function brandsAndGrocers(
  frame: Frame
): Pick<Sample, 'seller' | 'product' | 'vendor' | 'banner'> {
  const seller = rows(brands).map(([name = '', description = ''], index): Seller => {
    const file = slug(name);
    return {
      id: index + 1,
      name,
      description,
      brand_portal_image: index === 1 ? 'clip.mp4' : `${file}.jpg`,
      brand_portal_logo_image: `${file}.png`,
      brand_link: index === 1 ? null : `https://example.com/${file}`,
    };
  });
  const product = rows(products).map(
    ([brand, name = '', price = '', text = ''], index): Product => {
      const isBare = price === '';
      const file = slug(name);
      return {
        id: index + 1,
        name,
        description: text,
        link: isBare ? null : `https://shop.example.com/products/${index + 1}`,
        images: isBare ? null : JSON.stringify([`${file}.jpg`, `${file}-2.jpg`]),
        seller_id: Number(brand),
        dynamic_sections:
          index % 3 === 0
            ? [
                { title: 'How to use', body: JSON.stringify(steps) },
                { title: 'Keep it', body: JSON.stringify(['Dark and cool, not in the fridge.']) },
                { title: 'Awards', body: '' },
              ]
            : [],
        price,
        currency: isBare ? '' : 'SGD',
        recipe_ids: index === 0 ? [1, 5, 10, 47, 62, 84, 97, 112] : [1, 32 + index, 60 + index],
      };
    }
  );
  return { seller, product, vendor: vendors, banner: banners(frame) };
}

const rows = (text: string) =>
  text
    .slice(1, -1)
    .split('\n')
    .map((line) => line.split('; '));

const vendors: Kinds['vendor'][] = [
  {
    id: 1,
    name: 'Grocer One',
    button_color: '#2E8B57',
    logo: 'grocer-one.png',
    button_logo: 'grocer-one-white.png',
  },
  {
    id: 2,
    name: 'Grocer Two',
    button_color: '#D9482B',
    logo: 'grocer-two.png',
    button_logo: 'grocer-two-white.png',
  },
];

function banners(frame: Frame): Kinds['banner'][] {
  const banner = {
    type: 2,
    popup: null,
    url: null,
    app_page: null,
    navigation_params: null,
  } as const;
  return [
    { ...banner, id: 1, location: 1, image: 'how-shopping-works.jpg', type: 0, popup: 'shopping' },
    { ...banner, id: 2, location: 1, image: 'fresh-today.jpg', type: 1, url: frame.web('faq') },
    {
      ...banner,
      id: 3,
      location: 1,
      image: 'soto-for-dinner.jpg',
      app_page: 'Recipe',
      navigation_params: JSON.stringify({ recipeId: 5 }),
    },
    {
      ...banner,
      id: 4,
      location: 2,
      image: 'home-bake.jpg',
      app_page: 'Challenge',
      navigation_params: JSON.stringify({ id: 1 }),
    },
    {
      ...banner,
      id: 5,
      location: 2,
      image: 'soup-season.jpg',
      app_page: 'Challenge',
      navigation_params: 'oops',
    },
    { ...banner, id: 6, location: 3, image: 'cook-together.jpg', type: 1, url: frame.web('faq') },
  ];
}

/** My List of the main account: a recipe of each grocer to shop, then two that are bought. */
const myList: Sample['my-list'] = [
  { id: 1, user_id: 1, status: 0, recipe_id: 43 },
  { id: 2, user_id: 1, status: 0, recipe_id: 47 },
  { id: 3, user_id: 1, status: 1, recipe_id: 5 },
  { id: 4, user_id: 1, status: 1, recipe_id: 35 },
];

/** User; ingredient; category ("-" for none); amount; the entry of My List that it came with. */
const items = `
1; Eggs; 5; 4; 1
1; Nori; 17; 2 sheets
1; Bamboo skewers; -; 20
1; Butter; 5; 50 g; 1
1; -; 17; 1
1; Shallots; 8; 300 g
1; Cucumber; 10; 2
1; Coconut milk; 13; 400 ml
2; Limes; 11; 6
2; Firm tofu; 9; 300 g
2; Spring onions; 7; 1 bunch
2; Eggs; 5; 10
`;

export function groceries(
  ingredients: Sample['ingredient']
): Pick<Sample, 'my-list' | 'shopping-item'> {
  const item = rows(items).map(([user, name, category, description = '', entry], index) => {
    const recipe = myList.find((one) => one.id === Number(entry));
    return {
      id: index + 1,
      user_id: Number(user),
      is_checked: index === 1,
      // One item's ingredient is gone.
      ingredient_id: ingredients.find((one) => one.name === name)?.id ?? 999,
      category_id: category === '-' ? null : Number(category),
      description,
      recipe_id: recipe?.recipe_id ?? null,
      my_list_id: recipe?.id ?? null,
    };
  });
  return { 'my-list': myList, 'shopping-item': item };
}
