/*
 * Picks the texts and picture addresses that the stories display, following the switches in the
 * route parameters and the current language. Since the switches are read on each render, a change
 * of parameters reaches the story without any state here.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';

import { EnvConfig } from '@/config/env';
import { useTranslation } from '@/i18n';

import type { StoryRoutes } from './storyRoutes';

/**
 * Each list holds the short text at index 0 and the long one at index 1. Both languages need the
 * same keys and the same order, because the lookup uses one index for all three lists.
 */
const texts = {
  en: {
    title: [
      'Chicken rice',
      'Grandmother’s slow-braised beef rendang with toasted coconut and kaffir lime',
    ],
    person: ['Ana', 'Maximiliana Wijayakusuma-Hadiningrat'],
    text: [
      'Ready in twenty minutes.',
      'Toast the coconut until it smells nutty, then pound it with the chillies. Let everything simmer on a low flame, stir now and then, and add a splash of water whenever the sauce gets too thick. The longer it cooks, the deeper the colour: three hours are good, four are better, and the next day it tastes best of all.',
    ],
  },
  id: {
    title: [
      'Nasi ayam',
      'Rendang sapi nenek yang dimasak perlahan dengan kelapa sangrai dan daun jeruk',
    ],
    person: ['Ana', 'Maximiliana Wijayakusuma-Hadiningrat'],
    text: [
      'Siap dalam dua puluh menit.',
      'Sangrai kelapa sampai harum, lalu ulek bersama cabai. Masak semuanya dengan api kecil, aduk sesekali, dan tambahkan sedikit air kalau bumbunya terlalu kental. Makin lama dimasak, makin gelap warnanya: tiga jam sudah enak, empat jam lebih enak, dan keesokan harinya paling enak.',
    ],
  },
} as const;

/** Sample texts and pictures for stories: long or missing ones if their switch is on. */
export function useSamples() {
  // Takes the parameters of the surrounding route, so a caller has to be rendered inside a `Story`
  // screen. On a route without parameters this destructuring would throw.
  const { isLong, isMissing } = useRoute<RouteProp<StoryRoutes, 'Story'>>().params;
  const { language } = useTranslation();
  const { title, person, text } = texts[language];
  // An absent switch counts as off: undefined gives 0, the short text.
  const length = isLong ? 1 : 0;
  return {
    title: title[length],
    person: person[length],
    text: text[length],
    // `picture('laksa')` ends in `/recipe/laksa.jpg`; with the missing switch on, every name ends
    // in `/recipe/missing.jpg`. The avatar becomes null instead, which covers having no address at
    // all.
    picture: (name: string) => `${EnvConfig.S3_BUCKET}/recipe/${isMissing ? 'missing' : name}.jpg`,
    avatar: isMissing ? null : `${EnvConfig.S3_BUCKET}/uploads/avatar-ana.png`,
  };
}
