import { account } from './account';
import { appTerms } from './appTerms';
import { booking } from './booking';
import { checkIn } from './checkIn';
import { extras } from './extras';
import { fees } from './fees';
import { home } from './home';
import { links } from './links';
import { payment } from './payment';
import { shell } from './shell';

export const french = {
  ...fees,
  ...shell,
  ...appTerms,
  ...home,
  ...booking,
  ...checkIn,
  ...extras,
  ...payment,
  ...account,
  ...links,
};
