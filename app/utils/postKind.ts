import { cookingStoryType } from '@/config/constants';

export type PostKind = keyof typeof cookingStoryType;

const kinds = Object.keys(cookingStoryType) as PostKind[];

/** What a post is. Where the kinds differ, a table of `Record<PostKind, …>` says how. */
export const kindOf = ({ type }: { type?: number | string | null | undefined }): PostKind =>
  kinds.find((kind) => cookingStoryType[kind] === Number(type)) ?? 'cookingStory';
