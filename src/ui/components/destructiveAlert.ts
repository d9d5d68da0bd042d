/*
 * Puts a question with two buttons through the platform's alert. Only the confirming button
 * carries an action, and it is wrapped so that nothing the alert may pass on reaches the caller's
 * function.
 */
import { showAlert } from '@/platform/alert';

interface DestructiveAlert {
  alertTitleString: string;
  alertMessageString?: string;
  cancelAlertString: string;
  confirmAlertString: string;
  destructiveArrowFunction: () => void;
}

/** Asks before something is removed. */
export const destructiveAlert = ({
  alertTitleString,
  alertMessageString,
  cancelAlertString,
  confirmAlertString,
  destructiveArrowFunction,
}: DestructiveAlert) =>
  showAlert(alertTitleString, alertMessageString, [
    { text: cancelAlertString, style: 'cancel' },
    { text: confirmAlertString, style: 'destructive', onPress: () => destructiveArrowFunction() },
  ]);
