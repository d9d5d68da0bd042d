// A page has no say in it.

export const getBrightness = async () => 1;

export async function setBrightness(_level: number) {}

export async function restoreBrightness(_level: number) {}
