/**
 * Screen readers skip an inert view and, in the browser, the keyboard cannot reach it. A collapsable view would exist on phones only
 * while it is inert, so its content would get another parent at each change. If the content is a screen, Android can then crash:
 * https://github.com/software-mansion/react-native-screens/issues/4677
 */
export const inertProps = (isInert: boolean) => ({
  'aria-hidden': isInert,
  inert: isInert,
  collapsable: false,
});
