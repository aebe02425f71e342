/** Phones need no frame. Browsers use `phoneFrame.web.ts`. */
export const showPhoneFrame = () => false;
