import { render } from '@testing-library/react';
import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';

import { Text } from './Text';

const Caption = styled(Text).attrs(balanced)`
  text-align: center;
`;

it('breaks a balanced text between phrases, also a styled one', () => {
  expect(render(<Caption>続きは登録後に</Caption>).getByText('続きは登録後に').style.wordBreak).toBe(
    'auto-phrase',
  );
});
