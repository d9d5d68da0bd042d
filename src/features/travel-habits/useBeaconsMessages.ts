import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { ShareTravelHabitsTexts } from './ShareTravelHabitsTexts';

/** Why the app asks for each permission. */
export function useBeaconsMessages() {
  const { t } = useTranslation();
  const { bluethooth, locationWhenInUse, locationAlways, motion } = ShareTravelHabitsTexts.permissions;
  const explain = ({ title, message }: { title: TranslatedText; message: TranslatedText }) => ({
    title: t(title),
    message: t(message),
    buttonPositive: t(dictionary.messageActions.positiveButton),
  });
  return {
    rationaleMessages: {
      bluetooth: explain(bluethooth),
      locationWhenInUse: explain(locationWhenInUse),
      locationAlways: explain(locationAlways),
      motion: explain(motion),
    },
  };
}
