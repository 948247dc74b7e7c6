/*
 * Declares catalogue stories for the widgets of the shop and for the image card. Each story pairs
 * a set of inputs with a render function: withInputs keeps the current values, hands them to the
 * function, and lists the calls made through log.
 */
import { ImageCard } from '@/components/tiles/ImageCard';
import { rootS3Bucket } from '@/config/addresses';
import { CategoryItem, CategoryTitle } from '@/screens/shop/CategoryItem';
import { windowWidth } from '@/utils/windowSize';

import { CenterView } from '../CenterView';
import { boolean, number, select, text } from '../inputs';
import { withInputs } from '../withInputs';
import { banner, dish, person } from './samples';

/**
 * Shared by two stories as a description only; a changed ID stays within its story, since
 * withInputs holds the values in state.
 */
const id = number('ID', 1);

const aisle = (name: string) => `${rootS3Bucket}web-assets/aisle-${name}.png`;
/**
 * Key and picture name can differ: chilled gives the address that ends in
 * web-assets/aisle-tofu-tempeh.png.
 */
const icons = {
  bakery: aisle('baking'),
  Broccoli: aisle('vegetables'),
  chilled: aisle('tofu-tempeh'),
  dairy: aisle('eggs-dairy'),
  drinks: aisle('coconut-oil'),
  frozen: aisle('fresh-herbs'),
  fruits: aisle('fruit'),
  grains: aisle('rice-grains'),
  nuts: aisle('nuts-beans'),
  'Online-Shopping': aisle('others'),
  pasta: aisle('noodles-pasta'),
  poultry: aisle('meat-poultry'),
  sauce: aisle('sauces-pastes'),
  seafood: aisle('fish-seafood'),
  wine: aisle('tins-stock'),
};

/**
 * The flat inputs are rebuilt into the nested item that CategoryItem takes, so each field can be
 * edited alone.
 */
export const shop = {
  Ingredient: withInputs(
    {
      id,
      recipeName: text('Recipe Name', dish),
      name: text('Name', 'Chicken'),
      description: text('Description', 'thighs'),
      isChecked: boolean('Checked', true),
    },
    ({ values, log }) => (
      <CategoryItem
        item={{
          id: values.id,
          is_checked: values.isChecked,
          ingredient: { name: values.name },
          description: values.description,
          recipe: { recipename: values.recipeName },
        }}
        onDelete={log('Pressed Delete')}
        onToggle={log('Pressed Check')}
      />
    )
  ),
  'Ingredient Section Title': withInputs(
    { icon: select('Icon', icons, icons.bakery), title: text('Title', 'Baking') },
    ({ values }) => <CategoryTitle {...values} />
  ),
};

/**
 * The inputs bear the names of ImageCard's props, because values is spread into it.
 */
export const imageCard = {
  ImageCard: withInputs(
    {
      id,
      image: text('Image URL', banner),
      width: number('Width', windowWidth * 0.4),
      name: text('Name', person),
    },
    ({ values, log }) => (
      <CenterView>
        <ImageCard {...values} onPress={log('Pressed')} />
      </CenterView>
    )
  ),
};
