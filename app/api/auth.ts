import { Eloquent } from '@/models/eloquent';

const { Auth, LiveStreaming } = Eloquent;

export const checkEmail = Auth.checkEmail;
/** The account's livestreams that still run; any of them stops a sign-in on another device. */
export const checkLivestreamLogin = LiveStreaming.getOngoingLiveStreams;
export const login = Auth.login;
export const loginWithApple = Auth.loginWithApple;
export const socialLogin = (token: string, provider: 'google' | 'facebook') =>
  Auth.socialLogin(provider, token);
export const sendOTP = Auth.sendOTP;
export const verifyOTP = Auth.verifyOTP;
export const sendResetPasswordCode = (email: string, link?: string) =>
  Auth.sendResetPasswordCode({ email, link });
export const resetPassword = Auth.resetPassword;
export const logout = Auth.logout;
