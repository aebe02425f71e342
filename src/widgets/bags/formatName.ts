/** Formats a name for lists: "Fay R." */
export function formatName(firstName = '', lastName = ''): string {
  return firstName && lastName ? `${firstName} ${lastName.charAt(0)}.` : firstName || lastName;
}
