import { type ValidatedForm, useValidatedForm } from '@/components';

interface ProfileForm<Profile extends object> extends ValidatedForm<Profile> {
  entered: Partial<Profile>;
}

/** Holds only what was entered: everything else follows the profile, also when that is renewed meanwhile. */
export function useProfileForm<Profile extends object>(
  stored: Profile,
  findErrors: Parameters<typeof useValidatedForm<Profile>>[1],
): ProfileForm<Profile> {
  const { form: entered, ...fields } = useValidatedForm(
    (): Partial<Profile> => ({}),
    newest => findErrors({ ...stored, ...newest }, stored),
  );
  return { ...fields, entered, form: { ...stored, ...entered } };
}
