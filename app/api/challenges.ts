/*
 * Gives the calls for challenges, their submissions, winners and users the names under which the
 * app imports them.
 */
import { Eloquent } from '@/models/eloquent';

export const {
  getOne: getOneChallenge,
  getOneByHashtag,
  viewed: viewChallenge,
  getDynamicFilter: getChallengeTabs,
  getByStatusOrCategory,
  getSubmissionsPaginated: getChallengePaginatedSubmission,
  getRankSubmissions: getChallengeWinners,
  getUsers: getChallengeUsers,
  getRecipeInspirations: getRecipeInspiration,
} = Eloquent.Challenge;
