/** Cooking-story cards and video covers. */
const en = {
  VIDEO_ADD_COVER: 'Add Cover',
  VIDEO_EDIT_COVER: 'Edit Cover',
  VIDEO_CHANGE_COVER: 'Change Cover',
  TEMPLATE_WELCOME: 'Welcome!',
  SAVE_STORY: 'Save story',
};

const id: Record<keyof typeof en, string> = {
  VIDEO_ADD_COVER: 'Tambahkan Cover',
  VIDEO_EDIT_COVER: 'Ubah Cover',
  VIDEO_CHANGE_COVER: 'Ubah Cover',
  TEMPLATE_WELCOME: 'Selamat bergabung!',
  SAVE_STORY: 'Simpan cerita memasak',
};

export const cookingStory = { en, id };
