/*
 * Describes shareable records as links and turns such a description into a short address. Each
 * builder is a plain function or constant that fills `ShareLinkParams`; `generateBranchUrl` then
 * adds the defaults and asks the link service. The path written under `$deeplink_path` is what
 * `linkPath` in outsideTarget.ts later splits at its slashes, so page names and the order of the
 * parts must agree on both sides.
 */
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
import { routeKeys } from './routeKeys';
import type { RouteParams } from './routes';

/** What a share link opens, and how previews show it. */
export interface ShareLinkParams {
  title: string;
  /**
   * Null and a missing description both become empty text before the service is called.
   */
  description?: string | null;
  image?: string | undefined; // the logo when it is empty
  /**
   * Extra values that travel beside the path; on opening, the screen's reader finds them among the
   * link's fields.
   */
  data?: ShareLink['data'];
  /**
   * An alias given here is also the ending of the address that is returned when the alias is
   * already taken.
   */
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
    // Null means that the alias exists already, so its address can be put together without the
    // service: alias `publicshoppinglist/7` gives the share address followed by just that.
    // Undefined is a different answer and is passed on as no link.
    if (url === null) return `${EnvConfig.SHARE_LINK_URL}${linkProperties.alias}`;
    return url;
  } catch {
    // A failed call is not thrown on, so callers have to handle undefined and needn't catch.
    return undefined;
  }
}

/**
 * Recipe 42 becomes the path "Recipe/42" for the app, while all three web entries get the same
 * page. The route has to be a name that the readers in outsideTarget.ts know, or the app opens
 * nothing.
 */
const linkTo = (route: string, id: number, page: string) => ({
  $deeplink_path: `${route}/${id}`,
  $ios_url: page,
  $android_url: page,
  $desktop_url: page,
});

export function getDeeplinkParamsRecipe(
  recipe: Pick<Recipe, 'id' | 'recipename' | 'description' | 'url_slug'>,
  image: string
): ShareLinkParams {
  const route = routeKeys.MAIN.RECIPE;
  return {
    title: recipe.recipename,
    description: recipe.description,
    image,
    controlParams: linkTo(route, recipe.id, webAppUrl.recipe + recipe.url_slug),
    linkProperties: { campaign: `Mobile App ${route} - ${recipe.recipename}` },
  };
}

/** For cooking stories, questions and recommendations. */
export function getDeeplinkParamsCookingStory(story: {
  recipeName?: string | null | undefined;
  description: string;
  image: string;
  reviewId: number;
  /**
   * Number, text or null: 1 is shared as a recommendation, '2' as a question and null as a cooking
   * story.
   */
  type: number | string | null;
}): ShareLinkParams {
  // The page name serves as path, campaign and title, so the shared text changes along with the
  // route's name.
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

/**
 * The hashtag loses its "#" for the web address, because a browser would take what follows it for
 * a fragment and not send it: "#soto" ends the address as "soto".
 */
export const getDeeplinkParamsChallenge = (challenge: Challenge): ShareLinkParams => ({
  title: challenge.name,
  description: challenge.short_description,
  image: challengeUrl + challenge.image,
  controlParams: linkTo(
    routeKeys.MAIN.CHALLENGE,
    challenge.id,
    webAppUrl.challenge + challenge.hashtag.replace('#', '')
  ),
  linkProperties: { campaign: `Mobile App ${routeKeys.MAIN.CHALLENGE}` },
});

/**
 * Without a banner the image must stay undefined. The bare folder address would count as a picture
 * and keep the logo from being used.
 */
export const getDeeplinkParamsEvent = ({ id, name, banner_image }: Event): ShareLinkParams => ({
  title: name,
  image: banner_image ? eventsBannerImageUrl + banner_image : undefined,
  controlParams: linkTo(routeKeys.MAIN.EVENT, id, webAppUrl.event + id),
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

/**
 * Has no web pages of its own, only the path for the app. A null avatar turns into undefined,
 * which leads to the logo.
 */
export const getDeeplinkParamsProfile = ({ id, name, avatar }: Person): ShareLinkParams => ({
  title: name,
  image: avatar ?? undefined,
  controlParams: { $deeplink_path: `${routeKeys.MAIN.PUBLIC_PROFILE}/${id}` },
});

/** Leads to the group's public page, and members on to their room. */
export const getDeeplinkParamsGroup = (
  room: Pick<PublicRoom, 'id' | 'title' | 'picture' | 'description'>
): ShareLinkParams => ({
  title: room.title,
  description: room.description.join('\n'),
  image: room.picture,
  controlParams: { $deeplink_path: `${routeKeys.MAIN.GROUP_CHAT_DETAIL}/${room.id}` },
});

export const getDeeplinkParamsOccasion = ({ id, name, image }: Occasion): ShareLinkParams => ({
  title: name,
  image: image ?? undefined,
  controlParams: linkTo(routeKeys.MAIN.OCCASION, id, webAppUrl.topCollection + id),
});

/**
 * The path has three parts here: on opening, the second is read as `filterKey` and the third as
 * `filterValue`. The texts travel as data, and those that are empty are dropped again by
 * `seeMoreTexts`.
 */
export function getDeeplinkParamsSeeMore(page: RouteParams['RecipeSeeMore']): ShareLinkParams {
  const { filterKey, filterValue, title = '', pageName = '', pageSection = '' } = page;
  const { pageImage = '' } = page;
  return {
    title,
    image: pageImage,
    data: { title, pageName, pageSection, pageImage },
    controlParams: {
      $deeplink_path: `${routeKeys.CURRENT_COOK.RECIPE_SEE_MORE}/${filterKey}/${filterValue}`,
    },
    linkProperties: { campaign: `Mobile App ${title}` },
  };
}

/**
 * Has to stand above `featuredCooksLink`, which reads these names as soon as the module loads.
 */
const { BRAND_PORTAL, BRAND_RECIPES, FEATURED_COOK, FEATURED_COOKS } = routeKeys.MAIN;

export const getDeeplinkParamsBrand = (brand: Seller): ShareLinkParams => ({
  title: brand.name,
  description: brand.description,
  image: brandPortalCoverUrl + brand.brand_portal_image,
  controlParams: { $deeplink_path: `${BRAND_PORTAL}/${brand.id}` },
  linkProperties: { campaign: `Mobile App ${BRAND_PORTAL} - ${brand.name}` },
});

/**
 * The id is sent as data too, because `linkTarget` doesn't take the path's id for 'Brand Recipes'.
 * Without it in the data that screen would not open.
 */
export const getDeeplinkParamsBrandRecipes = (brand: Seller): ShareLinkParams => ({
  title: brand.name,
  image: brandPortalCoverUrl + brand.brand_portal_image,
  data: { id: String(brand.id), sellerLogo: brand.brand_portal_logo_image },
  controlParams: { $deeplink_path: `${BRAND_RECIPES}/${brand.id}` },
  linkProperties: { campaign: `Mobile App ${BRAND_RECIPES} - ${brand.id}` },
});

/**
 * The path is the page name alone, since this list needs no id.
 */
export const featuredCooksLink: ShareLinkParams = {
  title: FEATURED_COOKS,
  controlParams: { $deeplink_path: FEATURED_COOKS },
  linkProperties: { campaign: `Mobile App ${FEATURED_COOKS}` },
};

/**
 * An empty real name counts as missing, so the publisher's other name is tried next; a cook
 * without a publisher gives empty text.
 */
export const cookName = ({ recipe_publisher: publisher }: FeaturedCook) =>
  publisher?.real_name || publisher?.name || '';

export function getDeeplinkParamsFeaturedCook(cook: FeaturedCook): ShareLinkParams {
  const title = cookName(cook);
  return {
    title,
    description: cook.description,
    image: cook.image ? chefsUrl + cook.image : undefined,
    controlParams: { $deeplink_path: `${FEATURED_COOK}/${cook.id}` },
    linkProperties: { campaign: `Mobile App ${FEATURED_COOK} - ${title}` },
  };
}
