const LONGEST_WAIT_MS = 60_000;

/** The id of whoever Firebase is about to sign in. */
let underWay: Promise<string | undefined> | undefined;

/** Once Firebase has been asked, nobody can call a sign-in back. */
export function noteSignIn(answer: Promise<{ user: { uid: string } }>) {
  const noted: Promise<string | undefined> = answer
    .then(
      ({ user }) => user.uid,
      () => undefined,
    )
    .finally(() => {
      if (underWay === noted) underWay = undefined;
    });
  underWay = noted;
}

/** Waits for a sign-in that is under way, a minute at most. Resolves to the id of the new user, if there is one. */
export async function waitForSignIn() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const giveUp = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), LONGEST_WAIT_MS);
  });
  return Promise.race([underWay, giveUp]).finally(() => clearTimeout(timer));
}
