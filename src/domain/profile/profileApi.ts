import { type AxiosRequestConfig, isAxiosError } from 'axios';
import { client } from '@/core/api/client';
import { get, getList, post } from '@/core/api/requests';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';

const PROFILE_PATH = '/profile/v1';

export type ProfileDetails = {
  /** "_" stands for an empty name. */
  firstName: string;
  /** "_" stands for an empty name. */
  surname: string;
  email: string;
};

/** Somebody whom the traveller has bought a ticket for, and saved. */
export type OnBehalfOfAccount = {
  sentToAccountId: string;
  sentToAlias: string;
  sentToPhoneNumber: string;
};

export const getProfile = () => get<ProfileDetails>(PROFILE_PATH, { authWithIdToken: true });

/** Fails with `status` 602 when the e-mail address belongs to somebody else. */
export async function updateProfile(changes: Partial<ProfileDetails>): Promise<ProfileDetails> {
  const { data } = await client.patch<ProfileDetails>(PROFILE_PATH, changes, { authWithIdToken: true });
  return data;
}

/** Whether the account is gone. */
export async function deleteProfile(options?: AxiosRequestConfig): Promise<boolean> {
  try {
    await client.delete(PROFILE_PATH, {
      ...options,
      data: { expirationDate: new Date().toISOString() },
      authWithIdToken: true,
    });
    return true;
  } catch (failure) {
    notifyBugsnag(failure);
    return false;
  }
}

const hasStatus = (failure: unknown, ...statuses: number[]) =>
  isAxiosError(failure) && statuses.includes(failure.response?.status ?? 0);

/** Nothing when no customer has that number. */
export async function getCustomerAccountId(phoneNumber: string): Promise<string | undefined> {
  const isUnknownNumber = (failure: unknown) => hasStatus(failure, 400, 404);
  try {
    const { customerAccountId } = await post<{ customerAccountId: string }>(
      `${PROFILE_PATH}/search`,
      { phoneNumber },
      { authWithIdToken: true, skipErrorLogging: isUnknownNumber },
    );
    return customerAccountId;
  } catch (failure) {
    if (isUnknownNumber(failure)) return undefined;
    throw failure;
  }
}

export async function getPhoneNumberFromId(customerAccountId: string): Promise<string> {
  const { phone } = await post<{ phone: string }>(
    `${PROFILE_PATH}/lookup`,
    { customerAccountId },
    { authWithIdToken: true, skipErrorLogging: (failure) => hasStatus(failure, 400) },
  );
  return phone;
}

export const fetchOnBehalfOfAccounts = () =>
  getList<OnBehalfOfAccount>(`${PROFILE_PATH}/on-behalf-of/accounts`, { authWithIdToken: true });

/** A saved recipient without an alias and a phone number is no longer saved. */
export async function deleteOnBehalfOfAccount(accountId: string): Promise<void> {
  await client.patch(`${PROFILE_PATH}/on-behalf-of/${accountId}`, {}, { authWithIdToken: true });
}
