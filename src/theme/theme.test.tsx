/*
 * Tests the brand's tables through the framework's real theme code: colours, presets, icons and
 * web fonts. Each test starts from the English brand on Android, and those that need Arabic, an
 * iPhone or bare defaults bind the theme again themselves. Only the reading of font files is
 * faked.
 */
import { render, renderHook, screen, waitFor } from '@testing-library/react-native';

import { ICON_TYPES } from '@framework/ui/theme/iconNames';
import { initTheme, reInitTheme } from '@framework/ui/theme/initTheme';
import { ThemeProvider } from '@framework/ui/theme/ThemeProvider';
import { useTheme } from '@framework/ui/theme/useTheme';
import { useBase64Fonts as useDefaultBase64Fonts } from '@framework/ui/theme/webFonts/useBase64Fonts';
import { actAs } from '@test/kits';

import * as brand from '.';
import { fontFiles } from './fontFiles';
import { useBase64Fonts } from './useBase64Fonts';

jest.mock('expo-asset', () => ({
  Asset: { fromModule: () => ({ downloadAsync: async () => ({ localUri: 'file:///font.ttf' }) }) },
}));
jest.mock('expo-file-system', () => ({
  File: class {
    /**
     * The last test waits for this same string in the generated CSS.
     */
    base64 = async () => 'Zm9udA==';
  },
}));

/**
 * The spread keeps the brand's other tables and replaces only fonts and sizes.
 */
const arabic = { ...brand, fonts: brand.arabicFonts, fontSizes: brand.arabicFontSizes };
/**
 * Renders the hook anew on each call, so it sees a theme that was bound in between.
 */
const currentTheme = async () => (await renderHook(useTheme)).result.current;

beforeEach(() => {
  // The platform is set first because the presets creator reads it while building.
  actAs('android');
  initTheme(brand);
});

test('a colour group of the brand replaces the default group whole', async () => {
  const { colors } = await currentTheme();

  expect(colors.buttons.primary.defaultFl).toBe('#F4C6CF');
  expect(colors.title.h3).toBe('#191E27');
  // The default group has an h6, as the bare provider below shows; undefined here proves that
  // groups are not merged key by key.
  expect(colors.text.title.h6).toBeUndefined();
  expect(colors.elements.tierCard).toBeUndefined();
  expect(new ThemeProvider().getColors().text.title).toMatchObject({
    h1: '#222222',
    h6: '#646E7C',
  });
});

test('presets hold only what is set, and no weight on Android', async () => {
  const { fontPresets } = await currentTheme();

  // The strict comparison would also fail on a fontWeight key holding undefined.
  expect(fontPresets.priceDiscountRS).toStrictEqual({
    fontFamily: 'BentonSans-Book',
    fontSize: 12,
    lineHeight: 16,
    textDecorationLine: 'line-through',
  });
  expect(fontPresets.buttonRL).toBeUndefined();
  expect(new ThemeProvider().getFontPresets().taglineRM).toStrictEqual({
    fontFamily: '',
    fontSize: 10,
    lineHeight: 12,
    fontWeight: 'normal',
    textTransform: 'uppercase',
  });
});

test.each([
  ['English', brand, '500', '300'],
  ['Arabic', arabic, '700', '400'],
])('on an iPhone %s texts have their own weights', async (_, tables, strong, light) => {
  actAs('ios');
  reInitTheme(tables);

  // h1 stands for the strong weight and label for the light one.
  const { h1, label } = (await currentTheme()).fontPresets;
  expect([h1.fontWeight, label.fontWeight]).toEqual([strong, light]);
});

test.each([
  ['English', brand],
  ['Arabic', arabic],
])('every %s preset has a size and a font that is loaded', async (_, tables) => {
  reInitTheme(tables);

  for (const preset of Object.values((await currentTheme()).fontPresets)) {
    expect(preset.fontSize).toBeGreaterThan(0);
    expect(Object.keys(fontFiles)).toContain(preset.fontFamily);
  }
});

test('the theme is stable until it is bound again, and then lies over the defaults', async () => {
  const english = await currentTheme();
  // Identity matters here, not equality: an unchanged theme must be the same object.
  expect(await currentTheme()).toBe(english);

  reInitTheme({ ...english, ...arabic });
  expect((await currentTheme()).fontPresets.h1).toMatchObject({
    fontFamily: 'Droid Arabic Kufi Bold',
    lineHeight: 44,
    letterSpacing: 1.28,
  });
  // A theme handed out earlier keeps its own line height of 40 while the new one has 44.
  expect(english.fontPresets.h1.lineHeight).toBe(40);

  // With no tables given, the framework's own values come back.
  reInitTheme({});
  expect((await currentTheme()).colors.text.primary).toBe('#222222');
});

test('every icon draws', async () => {
  const { getIconComponent } = await currentTheme();
  const names = Object.values(ICON_TYPES);

  await render(
    <>
      {names.map((name) => {
        const Glyph = getIconComponent(name);
        return Glyph && <Glyph key={name} testID={name} width={24} height={24} />;
      })}
    </>,
  );

  // Comparing a list of names makes a failure say which icons are missing, including those without
  // a component.
  expect(
    names.filter((name) => !screen.queryByTestId(name, { includeHiddenElements: true })),
  ).toEqual([]);
});

/**
 * In the Arabic theme the primary families are already this pair, which is why the brand's hook
 * yields it twice.
 */
const ARABIC_PAIR = ['Droid Arabic Kufi', 'Droid Arabic Kufi Bold'];
const OTHERS = ['Regular', 'Semi Bold', 'Bold'].map((weight) => `Vorn Sans Arabic ${weight}`);
test.each([
  ['the brand’s Arabic families in both scripts', useBase64Fonts, [...ARABIC_PAIR, ...ARABIC_PAIR]],
  [
    'the framework’s families without a brand’s',
    useDefaultBase64Fonts,
    [...ARABIC_PAIR, ...OTHERS, 'Vorn Serif Regular'],
  ],
])('web views get %s once the files are read', async (_, useFonts, families) => {
  reInitTheme(arabic);
  const { result } = await renderHook(useFonts);

  // The hook returns no CSS until the files are read.
  await waitFor(() => expect(result.current).toContain('base64,Zm9udA=='));
  expect(result.current.match(/(?<=font-family: ).*(?=;)/g)).toEqual(families);
});
