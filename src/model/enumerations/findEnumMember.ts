/** The member of a numbered enumeration that has this very name, if there is one. */
export function findEnumMember<Member extends number>(
  enumeration: Readonly<Record<string, Member | string>>,
  name: string | null | undefined,
): Member | undefined {
  const member = enumeration[name ?? ''];
  return typeof member === 'number' ? member : undefined;
}
