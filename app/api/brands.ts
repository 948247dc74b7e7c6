/*
 * Gives the rest of the app its calls for sellers and for products.
 */
import { Eloquent } from '@/models/eloquent';

const { Product, Seller } = Eloquent;

export const getAllSeller = Seller.getAllPaginated;
export const getOneSeller = Seller.getOne;
export const getAllProducts = Product.getAllByPagination;
export const getOneProduct = Product.getOne;
