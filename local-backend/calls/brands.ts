/** Brands with their products, and the banners. */
import type { Product } from '../../app/models/records';
import { flag, number, type Ask, type Calls, type World } from '../call';
import type { Kinds } from '../stored';
import { search } from './input';
import { page } from '../call';
import { showPage } from './views';

