/** A phone shows the app as it is. */
export const showPhoneFrame = () => false;
