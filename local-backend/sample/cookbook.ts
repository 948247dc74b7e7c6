/**
 * Reads dishes from the way they are written down:
 *
 *   5 Soto Ayam                     (the id only where it is fixed)
 *   cuisines; meals; appliance; main ingredient; feeling; 25+45 min; serves 4; level 2; price 1
 *   description
 *                                   (a blank line parts the four paragraphs)
 *   600 g chicken legs, on the bone
 *   Spice paste:                    (a line that ends in ":" begins a section, ":" alone ends it)
 *
 *   steps, one a line, with sections too
 *
 *   ~ Soto Ayam Lamongan; serves 6  (another cook's way: its description, "+" more ingredients and
 *   With koya, …                    ">" more steps; quantities follow the servings)
 */
import type { RecipeIngredient } from '../../app/models/records';
import { home } from './dishes/home';
import { indonesian } from './dishes/indonesian';
import { malayPeninsula } from './dishes/malay-peninsula';

type Pivot = RecipeIngredient['pivot'];

export interface Dish {
  id: number | null;
  name: string;
  /** The name of its picture. A variation shows the same dish on another table. */
  picture: string;
  description: string;
  cuisines: string[];
  meals: string[];
  appliance: string;
  main: string;
  feeling: string;
  preptime: number;
  cookingtime: number;
  servings: number;
  level: 1 | 2 | 3;
  price: 1 | 2 | 3;
  vegetarian: boolean;
  ingredients: (Pivot & { name: string })[];
  steps: string[];
  headers: number[];
  isVariation: boolean;
}

export function readDishes(): Dish[] {
  return [indonesian, malayPeninsula, home].flatMap((book) => {
    const paragraphs = book.trim().split('\n\n');
    const dishes: Dish[] = [];
    while (paragraphs.length > 0) {
      const dish = readDish(paragraphs.splice(0, 3).map((paragraph) => paragraph.split('\n')));
      dishes.push(dish);
      if (paragraphs[0]?.startsWith('~')) {
        const variations = (paragraphs.shift() ?? '').slice(2).split('\n~ ');
        dishes.push(...variations.map((text, index) => vary(dish, index + 2, text.split('\n'))));
      }
    }
    return dishes;
  });
}

/** "Mum's Pie" in an address: "mums-pie". */
export const slug = (name: string) =>
  name
    .toLowerCase()
    .replaceAll("'", '')
    .replace(/[^a-z]+/g, '-')
    .replace(/^-|-$/g, '');

function readDish([head = [], ingredients = [], steps = []]: string[][]): Dish {
  const [title = '', facts = '', description = ''] = head;
  const [, id, name = ''] = /^(?:(\d+) )?(.+)$/.exec(title) ?? [];
  const [cuisines = '', meals = '', appliance = '', main = '', feeling = '', ...rest] =
    facts.split('; ');
  const numbers = /^(\d+)\+(\d+) min; serves (\d+); level ([123]); price ([123])/.exec(
    rest.join('; ')
  );
  if (!numbers) throw new Error(`${name}: can't read "${facts}"`);
  const [preptime = 0, cookingtime = 0, servings = 0, level, price] = numbers.slice(1).map(Number);
  return {
    id: id ? Number(id) : null,
    name,
    picture: slug(name),
    description,
    cuisines: cuisines.split(', '),
    meals: meals.split(', '),
    appliance,
    main,
    feeling,
    preptime,
    cookingtime,
    servings,
    level: level as Dish['level'],
    price: price as Dish['price'],
    vegetarian: rest.includes('vegetarian'),
    ingredients: readIngredients(ingredients),
    steps: steps.map((step) => step.replace(/:$/, '')),
    headers: steps.flatMap((step, index) => (step.endsWith(':') ? [index] : [])),
    isVariation: false,
  };
}

const amount =
  /^(One(?= )|\d[\d/., ]*(?= ))?(?: ?(kg|g|ml|l|cm|tsp|tbsp|cup|handful|pinch|stalks?|slices?|sheets?|tins?|pieces|secukupnya)(?= ))? ?(.+)$/;

function readIngredients(lines: string[]): Dish['ingredients'] {
  let section: string | null = null;
  return lines.flatMap((line) => {
    if (line.endsWith(':')) {
      section = line.slice(0, -1) || null;
      return [];
    }
    const [what = '', ...comment] = line.split(', ');
    const [, quantity = '', serving = '', text = ''] = amount.exec(what) ?? [];
    const name = text.slice(0, 1).toUpperCase() + text.slice(1);
    return [{ section, quantity, serving, name, comment: comment.join(', ') || null }];
  });
}

function vary(dish: Dish, way: number, [title = '', description = '', ...more]: string[]): Dish {
  const [name = '', serves = ''] = title.split('; serves ');
  const servings = Number(serves);
  const lines = (mark: string) =>
    more.filter((line) => line.startsWith(mark)).map((line) => line.slice(2));
  return {
    ...dish,
    id: null,
    name,
    picture: `${dish.picture}-${way}`,
    description,
    servings,
    ingredients: [
      ...dish.ingredients.map((ingredient) => {
        return {
          ...ingredient,
          quantity: scale(ingredient.quantity ?? '', servings / dish.servings),
        };
      }),
      ...readIngredients(lines('+')),
    ],
    steps: [...dish.steps, ...lines('>')],
    isVariation: true,
  };
}

/** A quantity for more or fewer people, rounded as a cook would: "1/2", "1 1/2", "250". */
function scale(quantity: string, factor: number): string {
  if (factor === 1 || quantity === '') return quantity;
  const amount =
    factor *
    quantity.split(' ').reduce((sum, part) => {
      const [above = 0, below = 1] = part.split('/').map(Number);
      return sum + above / below;
    }, 0);
  if (amount >= 20) return String(Math.round(amount / 10) * 10);
  const halves = Math.max(1, Math.round(amount * 2));
  const half = halves % 2 === 1 ? '1/2' : '';
  return [Math.floor(halves / 2) || '', half].filter(Boolean).join(' ');
}
