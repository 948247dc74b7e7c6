/*
 * Passes on the lookup of banners by location from the models.
 */
import { Eloquent } from '@/models/eloquent';

export const { getByLocation } = Eloquent.Banner;
