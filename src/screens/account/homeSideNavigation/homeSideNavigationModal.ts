export enum HomeSideNavigationModal {
  BookAFlight,
  SignOut,
  SignOutLoading,
  SignOutIncomplete,
}
