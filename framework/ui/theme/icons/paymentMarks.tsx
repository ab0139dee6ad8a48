/*
 * Draws payment methods as small cards in a box of 48 by 32. The card helper paints the background
 * and border, then calls a draw function for the mark; named covers the marks that are just a
 * word. None of them uses the caller's colour.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';

import { drawing, type Brush } from './drawing';
import { Lettering, type Outline } from './Lettering';
import { amex, fawry, knet, mada, pay, postpay, qpay, tabby, tamara, visa } from './outlines';
import { APPLE } from './socialMarks';

const WHITE = '#FFFFFF';
const BLACK = '#1A1A1A';

/**
 * The half-unit inset keeps the one-unit border inside the box. A white card gets the theme's
 * divider colour so its edge shows on a white page; other cards are edged in their own fill. The
 * test compares strings, so a white card must pass WHITE itself.
 */
const card = (fill: string, draw: (brush: Brush) => ReactNode) =>
  drawing([48, 32], (brush) => (
    <>
      <Rect
        x={0.5}
        y={0.5}
        width={47}
        height={31}
        rx={4}
        fill={fill}
        stroke={fill === WHITE ? brush.colors.elements.divider.option2 : fill}
      />
      {draw(brush)}
    </>
  ));

/**
 * Centres the word on the card. The usual width of 35 leaves 6.5 on each side, and Postpay's 40
 * leaves 4.
 */
const named = (outline: Outline, ink: string, fill: string, width = 35) =>
  card(fill, () => <Lettering outline={outline} x={24} y={16} width={width} fill={ink} />);

/**
 * Mastercard's third path covers the lens where the circles overlap, about y 8.9 to 23.1, so it
 * must move with them.
 */
export const paymentMarks = {
  Visa: named(visa, '#1A1F71', WHITE),
  Mastercard: card(WHITE, () => (
    <>
      <Circle cx={18.5} cy={16} r={9} fill="#EB001B" />
      <Circle cx={29.5} cy={16} r={9} fill="#F79E1B" />
      <Path d="M24 8.9a9 9 0 0 1 0 14.2 9 9 0 0 1 0-14.2Z" fill="#FF5F00" />
    </>
  )),
  'American Express': named(amex, WHITE, '#1F72CD'),
  Mada: card(WHITE, () => (
    <>
      <Rect x={4} y={10.5} width={11} height={5} fill="#259BD6" />
      <Rect x={4} y={16.5} width={11} height={5} fill="#84B740" />
      <Lettering outline={mada} x={31} y={16} width={27} fill={BLACK} />
    </>
  )),
  Knet: named(knet, '#FFDD00', '#0A6BB5'),
  Qpay: named(qpay, WHITE, '#8A1538'),
  Fawry: named(fawry, '#00679B', '#FFD400'),
  Tabby: named(tabby, BLACK, '#3EEDBF'),
  Tamara: named(tamara, BLACK, '#FFD9B8', 39),
  Postpay: named(postpay, BLACK, '#BFE9F7', 40),
  'Apple Pay': card(WHITE, () => (
    <>
      <Path d={APPLE} transform="translate(4.5 7.5) scale(.64)" fill={BLACK} />
      <Lettering outline={pay} x={31} y={17} width={21} fill={BLACK} />
    </>
  )),
  'Credit or Debit': card(WHITE, ({ colors }) => (
    <G stroke={colors.icons.default}>
      <Path d="M1 10h46" strokeWidth={4.5} />
      <Path d="M7 23h12m4 0h5" strokeWidth={1.5} strokeLinecap="round" />
    </G>
  )),
  'Cash on Delivery': card(WHITE, ({ colors }) => (
    <G stroke={colors.icons.default} strokeWidth={1.2}>
      <Path d="M13 7.5h22a5 5 0 0 0 5 5v7a5 5 0 0 0-5 5H13a5 5 0 0 0-5-5v-7a5 5 0 0 0 5-5Z" />
      <Circle cx={24} cy={16} r={4} />
    </G>
  )),
};
