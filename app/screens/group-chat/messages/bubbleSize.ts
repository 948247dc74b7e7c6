import { windowWidth } from '@/utils/windowSize';

export const bubblePadding = 8;

export const bubbleWidth = windowWidth * 0.7; // at most

/** How wide pictures, videos and cards are in a bubble. */
export const contentWidth = bubbleWidth - 2 * bubblePadding;
