import { createContext, use } from 'react';

/** Notes, in a story, that an action of the component was called. Nothing else comes of it. */
export const ActionLogContext = createContext<(action: string) => void>(() => undefined);

export const useLogAction = () => use(ActionLogContext);
