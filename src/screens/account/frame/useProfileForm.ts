import { useCheckedForm } from '@/components';

/** Holds only what was entered: everything else follows the profile, also when that is renewed meanwhile. */
export function useProfileForm<Profile extends object>(
  stored: Profile,
  findErrors: Parameters<typeof useCheckedForm<Profile>>[1],
) {
  const { form: entered, ...fields } = useCheckedForm(
    (): Partial<Profile> => ({}),
    newest => findErrors({ ...stored, ...newest }),
  );
  return { ...fields, entered, form: { ...stored, ...entered } };
}
