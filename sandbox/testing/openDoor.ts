/** What the control door is told before the app opens: `[path, content]`. */
export type SetUp = [path: string, content: unknown][];

/** What is added to what there is. */
const SET_UP_METHODS: Record<string, string> = { 'remote-config': 'PATCH', tickets: 'POST' };

/** The control door of a sandbox, for whoever tests the app. */
export async function openDoor(sandboxUrl: string, setUp: SetUp = []) {
  const callWith = (method: string) => (path: string, content?: unknown) =>
    fetch(`${sandboxUrl}/sandbox/${path}`, { method, body: JSON.stringify(content) });
  for (const [path, content] of setUp) await callWith(SET_UP_METHODS[path] ?? 'PUT')(path, content);
  /** What it tells, such as `requests`. */
  const look = async (path: string) => (await callWith('GET')(path)).json();
  return { change: callWith('PUT'), patch: callWith('PATCH'), post: callWith('POST'), look };
}
