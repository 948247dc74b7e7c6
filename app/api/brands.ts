import { Eloquent } from '@/models/eloquent';

export const { getAllPaginated: getAllSeller } = Eloquent.Seller;
