let labels: Promise<typeof import('./testIdLabels')> | undefined;

/** Writes its test id on each element that has one. What it takes arrives when somebody first asks for it. */
export async function showTestIds(isOn: boolean) {
  if (!isOn && !labels) return;
  labels ??= import('./testIdLabels');
  (await labels).setTestIdLabels(isOn);
}
