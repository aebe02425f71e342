interface Navigator<RouteName> {
  getState(): { routes: readonly { name: RouteName }[] } | undefined;
}

/** The route that the current one was opened from. */
export function getPreviousRoute<RouteName>(
  navigator: Navigator<RouteName>,
): RouteName | undefined {
  return navigator.getState()?.routes.at(-2)?.name;
}
