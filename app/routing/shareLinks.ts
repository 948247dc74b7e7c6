import {
  brandPortalCoverUrl,
  challengeUrl,
  chefsUrl,
  eventsBannerImageUrl,
  logoUrl,
  webAppUrl,
} from '@/config/addresses';
import { EnvConfig } from '@/config/env';
import type {
  Challenge,
  Event,
  FeaturedCook,
  Livestream,
  Occasion,
  Person,
  PublicRoom,
  Recipe,
  Seller,
  ShareLink,
} from '@/models/records';
import { createShortLink } from '@/platform/shareLinks';
import { kindOf } from '@/utils/postKind';

import { postPages } from './openPost';
import type { RouteName, RouteParams } from './routes';

/** What a share link opens, and how previews show it. */
export interface ShareLinkParams {
  title: string;
  description?: string | undefined;
  image?: string | undefined; // the logo when it is empty
  data?: ShareLink['data'];
  linkProperties?: ShareLink['linkProperties'];
  controlParams?: ShareLink['controlParams'];
}

/** A short link to share, or nothing when none can be made. */
export async function generateBranchUrl(params: ShareLinkParams): Promise<string | undefined> {
  const linkProperties = params.linkProperties ?? {};
  try {
    const url = await createShortLink({
      title: params.title,
      description: params.description ?? '',
      image: params.image || `${logoUrl}Vemora_logo2.png`,
      data: params.data ?? {},
      linkProperties,
      controlParams: params.controlParams ?? {},
    });
    if (url === null) return `${EnvConfig.SHARE_LINK_URL}${linkProperties.alias}`;
    return url;
  } catch {
    return undefined;
  }
}

/** What the link opens in the app. */
const pathTo = (route: RouteName, ...parameters: (number | string | undefined)[]) => ({
  $deeplink_path: [route, ...parameters].join('/'),
});

const linkTo = (route: RouteName, id: number, page: string) => ({
  ...pathTo(route, id),
  $ios_url: page,
  $android_url: page,
  $desktop_url: page,
});

export function getDeeplinkParamsRecipe(
  recipe: Pick<Recipe, 'id' | 'recipename' | 'description' | 'url_slug'>,
  image: string
): ShareLinkParams {
  return {
    title: recipe.recipename,
    description: recipe.description,
    image,
    controlParams: linkTo('Recipe', recipe.id, webAppUrl.recipe + recipe.url_slug),
    linkProperties: { campaign: `Mobile App Recipe - ${recipe.recipename}` },
  };
}

/** For cooking stories, questions and recommendations. */
export function getDeeplinkParamsCookingStory(story: {
  recipeName?: string | null | undefined;
  description: string;
  image: string;
  reviewId: number;
  type: number | string | null;
}): ShareLinkParams {
  const route = postPages[kindOf(story)];
  return {
    title: story.recipeName ? `${story.recipeName} - ${route}` : route,
    description: story.description,
    image: story.image,
    data: { reviewId: JSON.stringify(story.reviewId) },
    controlParams: linkTo(route, story.reviewId, `${webAppUrl.review}${story.reviewId}`),
    linkProperties: { campaign: `Mobile App ${route}` },
  };
}

export const getDeeplinkParamsChallenge = (challenge: Challenge): ShareLinkParams => ({
  title: challenge.name,
  description: challenge.short_description,
  image: challengeUrl + challenge.image,
  controlParams: linkTo(
    'Challenge',
    challenge.id,
    webAppUrl.challenge + (challenge.hashtag ?? '').replace('#', '')
  ),
  linkProperties: { campaign: 'Mobile App Challenge' },
});

export const getDeeplinkParamsEvent = ({ id, name, banner_image }: Event): ShareLinkParams => ({
  title: name,
  image: banner_image ? eventsBannerImageUrl + banner_image : undefined,
  controlParams: linkTo('Event', id, webAppUrl.event + id),
});

/** A replay has a page of its own. */
export const getDeeplinkParamsLivestream = (
  { id, title, thumbnail }: Livestream,
  page: 'Livestream Audience' | 'Livestream Replay'
): ShareLinkParams => ({
  title,
  image: thumbnail,
  controlParams: linkTo(page, id, webAppUrl.livestream + id),
});

export const getDeeplinkParamsProfile = ({ id, name, avatar }: Person): ShareLinkParams => ({
  title: name,
  image: avatar ?? undefined,
  controlParams: pathTo('PublicProfile', id),
});

/** Leads to the group's public page, and members on to their room. */
export const getDeeplinkParamsGroup = (
  room: Pick<PublicRoom, 'id' | 'title' | 'picture' | 'description'>
): ShareLinkParams => ({
  title: room.title,
  description: room.description.join('\n'),
  image: room.picture,
  controlParams: pathTo('Group Chat Detail', room.id),
});

export const getDeeplinkParamsOccasion = ({ id, name, image }: Occasion): ShareLinkParams => ({
  title: name,
  image: image ?? undefined,
  controlParams: linkTo('Occasion', id, webAppUrl.topCollection + id),
});

export function getDeeplinkParamsSeeMore(page: RouteParams['RecipeSeeMore']): ShareLinkParams {
  const { filterKey, filterValue, title = '', pageName = '', pageSection = '' } = page;
  const { pageImage = '' } = page;
  return {
    title,
    image: pageImage,
    data: { title, pageName, pageSection, pageImage },
    controlParams: pathTo('RecipeSeeMore', filterKey, filterValue),
    linkProperties: { campaign: `Mobile App ${title}` },
  };
}

export const getDeeplinkParamsBrand = (brand: Seller): ShareLinkParams => ({
  title: brand.name,
  description: brand.description,
  image: brandPortalCoverUrl + brand.brand_portal_image,
  controlParams: pathTo('BrandPortal', brand.id),
  linkProperties: { campaign: `Mobile App BrandPortal - ${brand.name}` },
});

export const getDeeplinkParamsBrandRecipes = (brand: Seller): ShareLinkParams => ({
  title: brand.name,
  image: brandPortalCoverUrl + brand.brand_portal_image,
  data: { id: String(brand.id), sellerLogo: brand.brand_portal_logo_image },
  controlParams: pathTo('Brand Recipes', brand.id),
  linkProperties: { campaign: `Mobile App Brand Recipes - ${brand.id}` },
});

export const featuredCooksLink: ShareLinkParams = {
  title: 'Featured Cooks',
  controlParams: pathTo('Featured Cooks'),
  linkProperties: { campaign: 'Mobile App Featured Cooks' },
};

export const cookName = ({ recipe_publisher: publisher }: FeaturedCook) =>
  publisher?.real_name || publisher?.name || '';

export function getDeeplinkParamsFeaturedCook(cook: FeaturedCook): ShareLinkParams {
  const title = cookName(cook);
  return {
    title,
    description: cook.description,
    image: cook.image ? chefsUrl + cook.image : undefined,
    controlParams: pathTo('Featured Cook', cook.id),
    linkProperties: { campaign: `Mobile App Featured Cook - ${title}` },
  };
}
