/** Cooking-story cards, video covers and like notices. */
const en = {
  COOKING_STORY_MY_VERSION: 'My Version',
  COOKING_STORY_ORIGINAL_RECIPE: 'Original Recipe',
  VIDEO_ADD_COVER: 'Add Cover',
  VIDEO_EDIT_COVER: 'Edit Cover',
  VIDEO_CHANGE_COVER: 'Change Cover',
  TEMPLATE_WELCOME: 'Welcome!',
  SUCCESS_LIKE: 'Successfully liked cooking story!',
  FAILED_LIKE: 'Failed to like cooking story!',
  SAVE_STORY: 'Save story',
};

/**
 * Needs every key of `en`. VIDEO_EDIT_COVER and VIDEO_CHANGE_COVER have the same text here but
 * differ in English, so keep both keys and never tell the two cases apart by the text shown.
 */
const id: Record<keyof typeof en, string> = {
  COOKING_STORY_MY_VERSION: 'Versi Saya',
  COOKING_STORY_ORIGINAL_RECIPE: 'Resep Asli',
  VIDEO_ADD_COVER: 'Tambahkan Cover',
  VIDEO_EDIT_COVER: 'Ubah Cover',
  VIDEO_CHANGE_COVER: 'Ubah Cover',
  TEMPLATE_WELCOME: 'Selamat bergabung!',
  SUCCESS_LIKE: 'Berhasil menyukai cerita memasak!',
  FAILED_LIKE: 'Gagal menyukai cerita memasak',
  SAVE_STORY: 'Simpan cerita memasak',
};

/**
 * The names `en` and `id` are the language codes by which `textsIn` picks a half.
 */
export const cookingStory = { en, id };
