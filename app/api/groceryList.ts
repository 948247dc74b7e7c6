/*
 * Joins two models behind one set of calls: recipes saved to the user's list, and the single items
 * to shop for.
 */
import { Eloquent } from '@/models/eloquent';
import type { Id } from '@/models/operation';

const { MyList, ShoppingItem } = Eloquent;

export const getMyList = MyList.getByUser;
export const saveRecipeToList = MyList.createOne;
export const markAsBought = MyList.bought;
export const deleteOneRecipe = MyList.deleteOne;

/**
 * The three lists below share one call and differ only in the filter; this one passes none.
 */
export const getAllShoppingItem = () => ShoppingItem.getAll();
export const showRecent = () => ShoppingItem.getAll({ show_recent: true });
export const getOneShoppingList = (user_id: Id) => ShoppingItem.getAll({ user_id });
export const addOneShoppingItem = ShoppingItem.createOne;
/**
 * Sets the state it is given instead of toggling it, so a repeated call with the same value asks
 * for the same result.
 */
export const checkShoppingItem = (id: Id, is_checked: boolean) =>
  ShoppingItem.updateOne(id, { is_checked });
export const deleteShoppingItem = ShoppingItem.deleteOne;
