import type { AxiosRequestConfig } from 'axios';
import { z } from 'zod';
import { client } from '@/core/api/client';
import { hasStatus } from '@/core/api/httpErrors';
import { listOfWhatFits, readAnswer } from '@/core/api/readAnswer';
import { get, post } from '@/core/api/requests';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';

const PROFILE_PATH = '/profile/v1';
const withIdToken = { authWithIdToken: true };

const ProfileDetails = z.object({
  /** "_" stands for an empty name. */
  firstName: z.string().default(''),
  /** "_" stands for an empty name. */
  surname: z.string().default(''),
  email: z.string().optional(),
});
export type ProfileDetails = z.infer<typeof ProfileDetails>;

/** Somebody whom the traveller has bought a ticket for, and saved. */
const OnBehalfOfAccount = z.object({
  sentToAccountId: z.string(),
  sentToAlias: z.string(),
  sentToPhoneNumber: z.string(),
});
export type OnBehalfOfAccount = z.infer<typeof OnBehalfOfAccount>;

export const getProfile = async () => readAnswer(ProfileDetails, await get(PROFILE_PATH, withIdToken));

/** Fails with `status` 602 when the e-mail address belongs to somebody else. */
export async function updateProfile(changes: Partial<ProfileDetails>): Promise<void> {
  await client.patch(PROFILE_PATH, changes, withIdToken);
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

/** Nothing when no customer has that number. */
export async function getCustomerAccountId(phoneNumber: string): Promise<string | undefined> {
  const isUnknownNumber = (failure: unknown) => hasStatus(failure, 400, 404);
  try {
    const answer = await post(
      `${PROFILE_PATH}/search`,
      { phoneNumber },
      { ...withIdToken, skipErrorLogging: isUnknownNumber },
    );
    return readAnswer(z.object({ customerAccountId: z.string().optional() }), answer).customerAccountId;
  } catch (failure) {
    if (isUnknownNumber(failure)) return undefined;
    throw failure;
  }
}

export async function getPhoneNumberFromId(customerAccountId: string): Promise<string> {
  const answer = await post(
    `${PROFILE_PATH}/lookup`,
    { customerAccountId },
    { ...withIdToken, skipErrorLogging: (failure) => hasStatus(failure, 400) },
  );
  return readAnswer(z.object({ phone: z.string() }), answer).phone;
}

export const fetchOnBehalfOfAccounts = async () =>
  readAnswer(
    listOfWhatFits(OnBehalfOfAccount),
    (await get(`${PROFILE_PATH}/on-behalf-of/accounts`, withIdToken)) ?? [],
  );

/** A saved recipient without an alias and a phone number is no longer saved. */
export async function deleteOnBehalfOfAccount(accountId: string): Promise<void> {
  await client.patch(`${PROFILE_PATH}/on-behalf-of/${accountId}`, {}, withIdToken);
}
