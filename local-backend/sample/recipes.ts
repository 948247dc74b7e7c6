/** The recipes 1 to 140, and the ingredients that they are made of. */
import type { Tag } from '../../app/models/records';
import type { Kinds, Sample, StoredRecipe, StoredUser } from '../stored';
import { tagsOf, type TagKind } from './catalogue';
import { readDishes, type Dish } from './cookbook';
import type { Frame } from './frame';

export function recipes(frame: Frame, users: StoredUser[]): Pick<Sample, 'recipe' | 'ingredient'> {
  const ingredients = new Map<string, Kinds['ingredient']>();
  const dishes = readDishes();
  const fixed = new Set(dishes.map((dish) => dish.id));
  const free = Array.from({ length: 140 }, (_, index) => index + 1).filter(
    (id) => id !== 30 && !fixed.has(id)
  );

  function ingredient(name: string): Kinds['ingredient'] {
    const known = ingredients.get(name);
    if (known) return known;
    const made: Kinds['ingredient'] = {
      id: ingredients.size + 101,
      name,
      category_id: 17,
      weight: null,
      price: null,
      image: null,
      nutrition_image: null,
      product_link: null,
      seller: null,
      recipe_ids: [],
    };
    ingredients.set(name, made);
    return made;
  }

  function recipe(dish: Dish): StoredRecipe {
    const id = dish.id ?? free.shift() ?? 0;
    const cook = users[dish.id === null ? 15 + (id % 45) : 0];
    const picture = frame.file(`recipe/${dish.picture}.jpg`);
    return {
      id,
      recipename: dish.name,
      description: dish.description,
      url_slug: dish.name.toLowerCase().replace(/[^a-z]+/g, '-'),
      created_at: frame.at(id / 3 - 50),
      is_uploaded: 1,
      image_name: picture,
      images: JSON.stringify([picture]),
      video: null,
      video_thumbnail: null,
      recipe_video_link: null,
      publisher: cook
        ? {
            id: cook.id,
            name: cook.name,
            user_id: cook.id,
            user: { avatar: cook.avatar },
            image: null,
            is_featured: null,
            seller_id: null,
            softlink: null,
          }
        : null,
      servings: dish.servings,
      preptime: dish.preptime,
      cookingtime: dish.cookingtime,
      total_time: dish.preptime + dish.cookingtime,
      level_of_difficulty: dish.level,
      difficulty_level: null,
      price: dish.price,
      ingredients: dish.ingredients.map(({ name, ...pivot }) => {
        const { id, category_id } = ingredient(name);
        return { id, name, category_id, pivot, products: [] };
      }),
      instructions: JSON.stringify(dish.steps),
      instructions_headers: dish.headers.join(','),
      meals: tagged('meal', dish.meals),
      cuisines: tagged('cuisine', dish.cuisines),
      equipment: tagged('equipment', [dish.appliance]),
      occasions: [],
      feelings: tagged('feeling', [dish.feeling]),
      common_ingredients: tagged('common-ingredient', [dish.main]),
      seller_ids: [],
      challenge_id: null,
      grocery_url: null,
      vendor_id: null,
      dietaries: dish.vegetarian ? [1, 3] : [1],
      allergies: [],
      curated: !dish.isVariation,
    };
  }

  return { recipe: dishes.map(recipe), ingredient: [...ingredients.values()] };
}

function tagged(kind: TagKind, names: string[]): Tag[] {
  return names.map((name) => {
    const tag = tagsOf[kind].find((each) => each.name === name);
    if (!tag) throw new Error(`no ${kind} is called ${name}`);
    return tag;
  });
}
