/*
 * Feeds a language picker. The chosen code lives in local state and starts from the stored
 * language; it is compared with the code held at opening to tell whether anything changed.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { selectLanguageOrDefault } from '@framework/core/user/selectors';
import { direction } from '@framework/platform/direction';
import { useLocale } from '@framework/services/hooks';

import { selectLanguagesMappedForList } from '../model/selectors';
import type { SelectionRow } from '../model/types';

export function useLanguageSelect() {
  const { isLocaleRTL } = useLocale();
  const rows = useSelector(selectLanguagesMappedForList);
  const storedCode = useSelector(selectLanguageOrDefault);
  // Saving changes the stored language at once, but the screen stays until the restart.
  const [codeAtOpening] = useState(storedCode);
  const [selectedLanguageCode, setSelectedLanguageCode] = useState(storedCode);

  const isRTLLanguage = isLocaleRTL(selectedLanguageCode);

  // shouldApplyTransform compares the chosen language with the layout now running: picking Arabic
  // in a left-to-right app gives true !== false, so true, and picking it in a right-to-left app
  // gives false.
  return {
    languages: rows.map((row) => ({ ...row, selected: row.id === selectedLanguageCode })),
    selectedLanguageCode,
    onSelectLanguage: ({ id }: SelectionRow) => setSelectedLanguageCode(id),
    isLanguageChanged: selectedLanguageCode !== codeAtOpening,
    isRTLLanguage,
    shouldApplyTransform: isRTLLanguage !== direction.isRTL(),
  };
}
