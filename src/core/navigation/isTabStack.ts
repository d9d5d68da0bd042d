/** Whether a route only holds the screens of a tab. Until they have arrived it counts as the open screen itself. */
export const isTabStack = (routeName: string) => routeName.startsWith('TabNav_');
