import type { Page } from 'playwright-core';

/** The operator sends the same code to everybody. */
export const CODE = '123456';

export async function askForCode(page: Page, phoneNumber: string) {
  await page.getByTestId('chooseLoginPhoneButton').click();
  await page.getByRole('textbox').fill(phoneNumber);
  await page.getByTestId('sendCodeButton').click();
}

export async function enterCode(page: Page, code: string) {
  await page.getByTestId('loginConfirmCodeInput').fill(code);
  await page.getByTestId('submitButton').click();
}

/** Begins and ends in the profile, though the app opens anew for its new user. */
export async function logIn(page: Page, phoneNumber: string) {
  await page.getByTestId('loginButton').click();
  await askForCode(page, phoneNumber);
  await enterCode(page, CODE);
  await page.getByTestId('profileTab').click();
  await page.getByTestId('logoutButton').waitFor();
}

export async function logOut(page: Page) {
  const logOutButton = page.getByTestId('logoutButton');
  // Twice, as nervous thumbs do: only the question comes up.
  await logOutButton.dblclick();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Logg ut' }).click();
  await logOutButton.waitFor({ state: 'detached' });
  await page.getByTestId('profileTab').click();
  await page.getByTestId('loginButton').waitFor();
}
