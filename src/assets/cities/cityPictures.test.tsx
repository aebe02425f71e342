import { render } from '@testing-library/react';

import { AirportCode } from '@/model/enumerations';

import { Picture } from '../Picture';
import { getCityPicture } from './cityPictures';

// The match is exact: lower case, unknown and empty codes get the general picture.
test.each([
  ['YYZ', 'trip_card_image_yyz'],
  ['yyz', 'trip_card_image_general_other'],
  ['LHR', 'trip_card_image_general_other'],
  ['', 'trip_card_image_general_other'],
])('a trip to "%s" shows %s', (code, picture) => {
  expect(getCityPicture('trip_card_image', code)).toBe(picture);
});

// Paths are built from computed numbers, and a missing one would end up as text in the markup. The
// code 'elsewhere' adds the default city.
test('the drawing of every city contains only valid numbers', () => {
  for (const code of [...Object.values(AirportCode), 'elsewhere']) {
    const { container } = render(<Picture name={getCityPicture('destination_image', code)} />);
    expect(container.innerHTML).not.toMatch(/NaN|undefined/);
  }
});
