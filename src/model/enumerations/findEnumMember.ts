/** The member of a numbered enumeration with exactly this name. Undefined if there is none. */
export function findEnumMember<Member extends number>(
  enumeration: Readonly<Record<string, Member | string>>,
  name: string | null | undefined,
): Member | undefined {
  const member = enumeration[name ?? ''];
  return typeof member === 'number' ? member : undefined;
}
