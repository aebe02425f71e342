import { localize } from '@/localization';
import { BundleType } from '@/model/enumerations';

export function getBundleName(type: BundleType | undefined): string {
  switch (type) {
    case BundleType.StarterBindle:
      return localize('bundle.starterBindle');
    case BundleType.PlusBindle:
      return localize('bundle.plusBindle');
    default:
      return '';
  }
}
