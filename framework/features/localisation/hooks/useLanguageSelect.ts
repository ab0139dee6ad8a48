import { useState } from 'react';
import { useSelector } from 'react-redux';

import { selectLanguageOrDefault } from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';

import { selectLanguagesMappedForList } from '../model/selectors';
import type { SelectionRow } from '../model/types';

export function useLanguageSelect() {
  const { isRTL, isLocaleRTL } = useLocale();
  const rows = useSelector(selectLanguagesMappedForList);
  const storedCode = useSelector(selectLanguageOrDefault);
  // Saving changes both at once, but the layout keeps its direction until the restart.
  const [atOpening] = useState({ code: storedCode, isRTL });
  const [selectedLanguageCode, setSelectedLanguageCode] = useState(storedCode);

  const isLanguageChanged = selectedLanguageCode !== atOpening.code;
  const isRTLLanguage = isLanguageChanged ? isLocaleRTL(selectedLanguageCode) : atOpening.isRTL;

  return {
    languages: rows.map((row) => ({ ...row, selected: row.id === selectedLanguageCode })),
    selectedLanguageCode,
    onSelectLanguage: ({ id }: SelectionRow) => setSelectedLanguageCode(id),
    isLanguageChanged,
    isRTLLanguage,
    shouldApplyTransform: isRTLLanguage !== atOpening.isRTL,
  };
}
