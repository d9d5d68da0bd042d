/** Whether a route is a tab, not a screen. While the screens of a tab are loading, it is the innermost open route. */
export const isTabStack = (routeName: string) => routeName.startsWith('TabNav_');
