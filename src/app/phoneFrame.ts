/** Only needed in the browser. */
export const showPhoneFrame = () => false;
