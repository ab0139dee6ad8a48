/*
 * Gives the review templates a one-argument date formatter, with the translated word for today and
 * the current language already filled in.
 */
import { useSelector } from 'react-redux';

import { selectLanguageOrDefault } from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';

import { formatDateWithToday } from '../model/dates';

export function useReviewDate() {
  const { t } = useLocale();
  const language = useSelector(selectLanguageOrDefault);
  return (time: string) => formatDateWithToday(time, t('myReviews.today'), language);
}
