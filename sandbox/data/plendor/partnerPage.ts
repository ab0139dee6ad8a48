/*
 * Names the partner pages and renders one as a small HTML page in either language, which reports
 * its height to the window that embeds it.
 */
import { text } from '../catalogue/text.ts';
import { COLOUR } from '../content/audience.ts';
import type { Language, Localised } from '../markets.ts';

/**
 * Partial makes a lookup by an arbitrary name possibly undefined, so callers have to handle
 * unknown pages.
 */
export const PARTNERS: Partial<Record<string, Localised>> = {
  spa: text('The Pearl Spa', 'سبا اللؤلؤة'),
  cafe: text('Cardamom Café', 'مقهى الهيل'),
  flowers: text('Jasmine Florists', 'زهور الياسمين'),
  competition: text('The silk competition', 'مسابقة الحرير'),
};

const WELCOME = text(
  'Welcome, Halvenor member. Your treat is waiting for you.',
  'أهلاً بكِ يا عضوة هالفينور. هديتكِ بانتظاركِ.',
);

/**
 * The script comes last, so the heading and text count in the height it reads.
 */
export const partnerPage = (name: Localised, language: Language) => `<!DOCTYPE html>
<html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<body style="margin: 0; padding: 96px 24px; font-family: sans-serif; text-align: center; color: ${COLOUR.ink}">
<h1>${name[language]}</h1><p>${WELCOME[language]}</p>
<script>parent.postMessage({ webView: 'message', data: 'contentHeight:' + document.body.offsetHeight }, '*')</script>`;
