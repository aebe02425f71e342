import { render, screen } from '@testing-library/react';
import { Dimensions } from 'react-native';

import { LimitedText } from './LimitedText';

test.each([
  ['less than the limit', 1.2, '24px', '36px'],
  ['more than the limit', 2, '30px', '45px'],
])(
  'if the phone enlarges text by %s, letters and lines grow alike',
  (_size, fontScale, fontSize, lineHeight) => {
    const window = { ...Dimensions.get('window'), fontScale };
    jest.spyOn(Dimensions, 'get').mockReturnValue(window);
    render(
      <LimitedText largestScale={1.5} style={{ fontSize: 20, lineHeight: 30 }}>
        YYZ
      </LimitedText>,
    );
    const style = getComputedStyle(screen.getByText('YYZ'));
    expect([style.fontSize, style.lineHeight]).toEqual([fontSize, lineHeight]);
  },
);
