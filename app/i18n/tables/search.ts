/** Search, its filters and result tabs. */
const en = {
  SEARCH_VEMORA: 'Search Vemora',
  SEARCH_RECENT: 'Recent Search',
  SEARCH_POPULAR: 'Popular Search',
  SEARCH_CLEAR: 'Clear',
  SEARCH_COOKING_TIME: 'Cooking Time',
  SEARCH_PLACEHOLDER: 'Ingredients, cuisines, challenges & recipes',
  SEARCH_SORT_FILTER: 'Sorting and Filter',
  SEARCH_FILTER_APPLY: 'Apply',
  SEARCH_RECIPE: 'Recipes',
  SEARCH_CHALLENGES: 'Challenges',
  SEARCH_CREATORS: 'Creators',
  SEARCH_EVENTS: 'Events',
  SEARCH_LIVE: 'Live',
  SEARCH_MINUTES: 'mins',
  SEARCH_EMPTY: 'We cannot find matches for your search term. Try another?',
};

/**
 * SEARCH_MINUTES is only the unit, without a placeholder, so the number goes in front: 30 gives
 * "30 mins" or "30 menit". Texts may differ in length and detail between the languages, as
 * SEARCH_PLACEHOLDER does, but the set of keys may not: the type refuses a missing or an extra
 * one.
 */
const id: Record<keyof typeof en, string> = {
  SEARCH_VEMORA: 'Cari di Vemora',
  SEARCH_RECENT: 'Pencarian Terbaru',
  SEARCH_POPULAR: 'Pencarian Populer',
  SEARCH_CLEAR: 'Bersihkan',
  SEARCH_COOKING_TIME: 'Waktu Memasak',
  SEARCH_PLACEHOLDER: 'Cari bahan, masakan, resep disini',
  SEARCH_SORT_FILTER: 'Sortir dan Filter',
  SEARCH_FILTER_APPLY: 'Terapkan',
  SEARCH_RECIPE: 'Resep',
  SEARCH_CHALLENGES: 'Tantangan Seru',
  SEARCH_CREATORS: 'Kreator',
  SEARCH_EVENTS: 'Acara',
  SEARCH_LIVE: 'Siaran Live',
  SEARCH_MINUTES: 'menit',
  SEARCH_EMPTY: 'Hm, Tidak ada hasil yang ditemukan. Coba cari sesuatu yang lain.',
};

export const search = { en, id };
