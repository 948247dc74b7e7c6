import { Eloquent } from '@/models/eloquent';

const { MyList } = Eloquent;

export const getMyList = MyList.getByUser;
export const saveRecipeToList = MyList.createOne;
export const markAsBought = MyList.bought;
export const deleteOneRecipe = MyList.deleteOne;
