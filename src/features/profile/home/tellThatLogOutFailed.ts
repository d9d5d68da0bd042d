import { LoginTexts } from '@/core/translations/LoginTexts';
import { tGlobal } from '@/core/translations/tGlobal';
import { showAlert } from '@/platform/alert';
import { ProfileTexts } from '../ProfileTexts';

export const tellThatLogOutFailed = () =>
  showAlert(
    tGlobal(ProfileTexts.sections.account.linkSectionItems.logout.label),
    tGlobal(LoginTexts.confirmCode.errors.unknown_error),
  );
