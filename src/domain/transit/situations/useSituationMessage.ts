import { useRef } from 'react';
import type { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import type { Situation } from '../callTypes';
import { getMessageTypeForSituation } from './messageTypes';
import { getSituationSummary } from './situations';
import { useSituationBottomSheet } from './useSituationBottomSheet';

/** What a message of any shape needs to show a situation and to open all of its text. */
export function useSituationMessage(situation: Situation) {
  const { t, language } = useTranslation();
  const focusRef = useRef<View>(null);
  const { openSituation } = useSituationBottomSheet({ onCloseFocusRef: focusRef });
  return {
    type: getMessageTypeForSituation(situation),
    message: getSituationSummary(situation, language),
    onPressConfig: { text: t(dictionary.readMore), action: () => openSituation(situation) },
    focusRef,
  } as const;
}
