import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { hasSeenLandingPage } from '@/config/storageKeys';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { setAsyncStorage } from '@/utils/storage';

/** The logic of both landing pages: they show only once, and their buttons open the sign-in. */
export function useLanding(page: 'en' | 'indo') {
  const navigation = useNavigation();
  useEffect(() => {
    setAsyncStorage(hasSeenLandingPage, 'true').catch(() => {}); // then it is shown once more
    logAnalytics(`vm_${page}_visit_lp`);
    mixpanel.track('landing_page');
  }, [page]);
  return (button: 'signup' | 'login') => {
    logAnalytics(`vm_${page}_${button}_lp`);
    navigation.dispatch(StackActions.replace('Login'));
  };
}
