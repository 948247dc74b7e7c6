/** Brands and their products, grocers, banners, grocery lists and My List. */
import type { Kinds, Sample, StoredRecipe } from '../stored';
import { slug } from './cookbook';
import type { Frame } from './frame';

/**
 * Turns small hand-written text tables into the shop's records. Both exported functions read their
 * tables through rows, which yields plain strings, and then convert numbers, look up references
 * and replace left-out values. brandsAndGrocers needs the recipes beforehand, because a product
 * lists the ids of those that its pattern matches; groceries needs the ingredients, to turn names
 * into ids. Brand numbers tie products to sellers, and entry numbers tie shopping items to My
 * List.
 */
type Seller = Kinds['seller'];
type Product = Kinds['product'];

/** Id and name; what it says about itself. */
const brands = `
1 Sinar Pandan; Sauces and spice pastes from a family kitchen in Bogor, cooked in small pots since 1987. Recipes and visits: https://example.com/sinar-pandan
4 Morning Mill; Flour, oats and everything that rises. Milled on Tuesdays, at your door by Friday.
6 Tambak Biru; Prawns, squid and mackerel from boats that we know by name.
7 Green Gecko Farm; Vegetables with soil on them. Herbs with flowers on them.
8 Rempah Nusa; Seventeen thousand islands, sixty-four spices, one small shop.
5 Copper Ladle; Oils pressed cold and slowly.
2 Kuali Merah; Woks that get better every year, and the people who love them.
3 Toko Sunyi; 
`;

/** Brand; name; price; what it is; how it is used, step by step; the recipes that it is for. */
const products = `
1; Kecap Manis; 5.90; Thick, dark and only as sweet as it has to be. Brewed from black soybeans and real palm sugar.; Warm the bottle in your hands./Pour it round the rim of the wok./Toss, and count to ten.; kecap manis
1; Light Soy Sauce; 4.50; Salty, clear, first pressing.; A spoon at the end, when the flame is off.; light soy
1; Rendang Paste; 6.80; Everything but the beef, the coconut milk and the afternoon.; Fry it until the oil parts./Add a kilo of beef and two tins of coconut milk./Leave the house smelling like a feast.; beef shin|beef chuck
1; Satay Sauce; 5.40; Peanuts, roasted dark, with a little tamarind.; Loosen it with warm water./Dip, don't drizzle.; peanut
1; Laksa Paste; 6.80; Dried shrimps, candlenuts, chillies, courage.; Fry two spoons for each bowl./Pour on coconut milk, slowly.; candlenut
1; Sambal Tumis; 4.90; Cooked for two hours, gone in two days.; On rice, on eggs, on toast. Nobody is looking.; chill
1; Pandan Extract; 3.20; Leaves and water. That is all.; Half a spoon colours a whole cake.; pandan
1; Coconut Cream; 2.90; Thick enough to stand a spoon in.; Shake it, then stir it in last./Never let it boil.; coconut milk
1; Palm Sugar Syrup; 5.10; Smoky, for pancakes, cendol and bad days.; Over ice, over pancakes, over everything.; palm sugar
1; Turmeric Powder; 2.40; Colours the rice, the spoon and the worktop.; A pinch in the rice water./Wash the spoon at once.; turmeric
1; Tamarind Paste; 2.80; No seeds, no strings.; Stir a spoon into a cup of warm water./Sour first, sugar later.; tamarind
2; Carbon Steel Wok; 48.00; Thirty-two centimetres, one handle, a lifetime.; Burn it blue before the first use./Oil it like a bicycle./Never lend it to anybody.; @Wok
2; Bamboo Steamer; 19.00; Two floors and a lid.; Soak it for ten minutes./Line it with cabbage or banana leaf.; @Steamer
2; Wok Brush; 6.50; Stiff bamboo, and no soap, please.; Hot water, ten strokes, back on the flame to dry.; @Wok
4; Cake Flour; 3.10; Soft as a pillow.; Sift it twice./Fold, don't stir.; ^flour
4; Rolled Oats; 4.20; For breakfast and for crumble.; Toast them dry for two minutes first.; oats|butter
5; Sesame Oil; 7.20; Toasted, then pressed.; Three drops, after cooking.; sesame
5; Peanut Oil; 8.40; Takes the heat and says nothing.; Wait for the first wisp of smoke.; oil for frying
6; Peeled Prawns; 14.50; Frozen on the boat.; Thaw them in salted water./Two minutes a side, and out.; prawn
7; Herb Box; 9.90; Laksa leaves, lemon basil, lime leaves: whatever looks best today.; Stand the stems in water, like flowers./Tear, never chop.; leaves|lemongrass
7; Chilli Basket; 4.60; Red, green and bird's eye, picked this morning.; Freeze what you don't need today./Wash your hands before you touch your eyes.; red chillies
8; Spice Tin; 32.00; Seven small tins in a large one.; Toast them whole./Grind only what you need today.; cinnamon|cardamom|star anise
1; Fried Shallots; ; Crisp to the last spoon. Close the lid quickly.; ; shallot
`;

/** The second has neither picture nor price nor link. */
const BARE = 2;

/**
 * The recipes must already have their ids, equipment and ingredients, as products are matched
 * against them. rows and vendors are constants defined further down, so this can't be called until
 * the module has finished loading.
 */
export function brandsAndGrocers(
  frame: Frame,
  recipes: StoredRecipe[]
): Pick<Sample, 'seller' | 'product' | 'vendor' | 'banner'> {
  const seller = rows(brands).map(([title = '', description = '']): Seller => {
    // The first word is the id and the rest is the name: "7 Green Gecko Farm" gives "7" and "Green
    // Gecko Farm".
    const [id = '', ...words] = title.split(' ');
    const name = words.join(' ');
    // File names derive from the name, so renaming a brand also changes which picture and logo it
    // points to.
    const file = slug(name);
    // The id is still text here, hence the comparisons with '2'. That brand has a video in place
    // of a picture, and no link.
    return {
      id: Number(id),
      name,
      description,
      brand_portal_image: id === '2' ? 'clip.mp4' : `${file}.jpg`,
      brand_portal_logo_image: `${file}.png`,
      brand_link: id === '2' ? null : frame.web(`brand/${id}`),
    };
  });
  const product = rows(products).map(
    ([brand, name = '', price = '', text = '', use = '', suits = ''], index): Product => {
      // An empty price marks the bare product, and with it go the link, the images and the
      // currency.
      const isBare = price === '';
      // Id 2 is kept free for the bare product: index 0 gets 1, index 1 gets 3, index 2 gets 4.
      // The bare row therefore stands last, where it leaves no gap; a second row without a price
      // would get the same id. Inserting a row shifts the ids of those after it.
      const id = isBare ? BARE : index === 0 ? 1 : index + 2;
      const file = slug(name);
      // A slash separates steps, so it can't be used inside one. The body is a JSON array in a
      // string; an empty use would give one blank step, which is why the section is added only if
      // use has text.
      const steps = { title: 'How to use', body: JSON.stringify(use.split('/')) };
      // Sections come in a fixed order, and each condition adds one or none. recipe_ids follows
      // the order of the recipes passed in and stops at eight, so a broad pattern shows just the
      // first matches.
      return {
        id,
        name,
        description: text,
        link: isBare ? null : frame.web(`brand/${brand}/${id}`),
        images: isBare ? null : JSON.stringify([`${file}.jpg`, `${file}-2.jpg`]),
        seller_id: Number(brand),
        dynamic_sections: [
          ...(use ? [steps] : []),
          ...(id === 1
            ? [{ title: 'Keep it', body: JSON.stringify(['Dark and cool, not in the fridge.']) }]
            : []),
          ...(isBare ? [{ title: 'Awards', body: '' as const }] : []),
        ],
        price,
        currency: isBare ? '' : 'S$',
        recipe_ids: recipes
          .filter(uses(suits))
          .map(({ id }) => id)
          .slice(0, 8),
      };
    }
  );
  return { seller, product, vendor: vendors, banner: banners(frame) };
}

/** Recipes with such an ingredient, or made in such an "@Appliance". */
function uses(what: string) {
  // The text is a regular expression that ignores case: "chill" finds chilli and chillies,
  // "^flour" only names that start with flour, and "|" separates alternatives. A leading "@"
  // switches the whole pattern to equipment, so one product can't mix both. An empty pattern would
  // match any recipe that has an ingredient.
  const pattern = new RegExp(what.replace('@', ''), 'i');
  return ({ equipment, ingredients }: StoredRecipe) =>
    (what.startsWith('@') ? equipment : ingredients).some(({ name }) => pattern.test(name));
}

/**
 * The slice drops the line breaks after the opening and before the closing backtick, which would
 * otherwise become empty rows. Fields are split at a semicolon plus space, so no text may contain
 * that pair. Two in a row give an empty string, while fields missing at the end are undefined.
 */
const rows = (text: string) =>
  text
    .slice(1, -1)
    .split('\n')
    .map((line) => line.split('; '));

const vendors: Kinds['vendor'][] = [
  {
    id: 1,
    name: 'FairPrice',
    button_color: '#25784A',
    logo: 'fairprice.png',
    button_logo: 'fairprice-white.png',
  },
  {
    id: 2,
    name: 'Redmart',
    button_color: '#C23B1F',
    logo: 'redmart.png',
    button_logo: 'redmart-white.png',
  },
];

/**
 * Each banner starts from the same defaults and overrides what it needs. The spread has to come
 * first, or its nulls would overwrite the banner's own values. Type 0 goes with a popup, 1 with a
 * url, and the default 2 with an app page and its parameters.
 */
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

/**
 * Item ids are positions in the table, counted from 1, so new rows belong at the end if existing
 * ids are to stay. Names must equal an ingredient's name exactly, including case; without a match
 * the item gets 999.
 */
export function groceries(
  ingredients: Sample['ingredient']
): Pick<Sample, 'my-list' | 'shopping-item'> {
  const item = rows(items).map(([user, name, category, description = '', entry], index) => {
    // Most rows have no entry: Number(undefined) is NaN, which equals no id, so both references
    // become null. Butter has entry 1, which leads to my_list_id 1 and recipe_id 43.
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
  // My List is the module's own array and not a copy, so a change made to it by a caller shows up
  // in later calls. The items are built anew each time.
  return { 'my-list': myList, 'shopping-item': item };
}
