/** For browsers without a camera: a phone always has one. */
export const choosePhoto = async (): Promise<string | undefined> => undefined;
