import type * as phone from './askForCamera';

/** A browser asks when the preview starts, which tells when there is no camera. */
export const isCameraAllowed: typeof phone.isCameraAllowed = async () => true;

export const askForCamera: typeof phone.askForCamera = async () => true;
