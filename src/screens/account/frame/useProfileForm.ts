import { useValidatedForm, type ValidatedForm } from '@/components';

interface ProfileForm<Profile extends object> extends ValidatedForm<Profile> {
  entered: Partial<Profile>;
}

/**
 * `entered` contains only the fields that the member has changed. In `form`, the others follow the profile, even if it is refreshed
 * while the form is open.
 */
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
