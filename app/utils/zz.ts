/*
 * Uses the form rules and the event bus with typed arguments, so that the compiler checks which
 * rules fit which field and which payload fits which event.
 */
import { useForm } from 'react-hook-form';
import {
  emailRules,
  validateIngredients,
  validateConfirmPassword,
  recipeTimeValidation,
  validateInstructions,
  validateFillArray,
} from './formRules';
import {
  eventBus,
  FEED_EVENTS,
  REJECT_JOIN_GROUP_EVENTS,
  LIVESTREAM_EVENTS,
  HIDE_REACTIONS,
} from '@/services/eventBus';
/**
 * It calls the hook `useForm`, so it can only run while a component renders.
 */
export function x(id: number) {
  const { register } = useForm<{
    email: string;
    list: { section?: string; name: string }[];
    time: number;
    steps: string[];
  }>();
  register('email', emailRules);
  register('email', validateConfirmPassword('x'));
  register('list', validateIngredients);
  register('list', validateFillArray);
  register('time', recipeTimeValidation);
  register('steps', validateInstructions);
  // The id is part of the event's name, so only listeners for the same id are reached.
  eventBus.emit(`${FEED_EVENTS.PLAY_RECIPE_VIDEO}${id}`, true);
  eventBus.emit(HIDE_REACTIONS);
  eventBus.addListener(`${LIVESTREAM_EVENTS.LIVESTREAM_UPDATE}${id}`, (l) => l.title);
  // This event takes two texts, where the one above takes `true` and `HIDE_REACTIONS` nothing.
  eventBus.emit(REJECT_JOIN_GROUP_EVENTS.SHOW_REJECT_JOIN_GROUP_REQUEST_FORM, '1', 'n');
  // @ts-expect-error payload
  eventBus.emit(`${FEED_EVENTS.PLAY_RECIPE_VIDEO}${id}`, 'x');
  // @ts-expect-error payload
  eventBus.emit(HIDE_REACTIONS, 2);
  // @ts-expect-error name
  eventBus.emit('FOO');
}
