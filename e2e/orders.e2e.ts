/*
 * Takes a signed-in customer through her orders: status and invoice, a return from the ticked
 * items to its confirmation, the return label, and the layout with large texts. The tests enter by
 * a link straight to one order of the same customer, and those about returns go on through ticking
 * items, giving reasons and submitting. Replies are held or failed through `world` to catch the
 * app between two states, and the requests it recorded show what was really sent.
 */
import { demoSignIns } from '../sandbox/data/demo.ts';
import { expect, test } from './support/fixtures.ts';
import { enlargeTexts } from './support/pageScripts.ts';

const customer = demoSignIns.frequent.email;
/**
 * Takes the last three digits of the order number: '718' gives /en/user/6/order/HVKW00000718.
 */
const linkTo = (id: string) => `/en/user/6/order/HVKW00000${id}`;

test('she follows an order and downloads its invoice', async ({ app, see, page }) => {
  await app.open({ customer, link: linkTo('999') });
  await expect(see.tab('All Orders')).toBeVisible();
  await expect(see.text('Awaiting confirmation')).toBeVisible();
  await expect(see.text('+1').first()).toBeVisible();

  await see.tab('Active').click();
  await see.text('Dispatched').click();
  await expect(see.id(/StepSubnote3$/)).toHaveText(
    'Delivering by Swiftline, tracking ID: 447172209',
  );
  // Left without `await` on purpose: the wait has to be running before the press that starts the
  // download. The file is named after order 722, which was opened from the Active tab, and not
  // after 999 from the link.
  const download = page.waitForEvent('download');
  await see.text('Download Invoice').click();
  expect((await download).suggestedFilename()).toBe('HVKW00000722.pdf');
});

test('she returns items, cannot go back to send them twice, and cancels', async ({
  app,
  see,
  page,
  world,
}) => {
  await app.open({ customer, link: linkTo('718') });
  await see.text('Return items online').click();
  await page.getByRole('checkbox').nth(0).click();
  await page.getByRole('checkbox').nth(1).click();
  await see.button('Continue').click();

  await see.text('Return quantity').click();
  await see.text('2').click();
  await see.text('Select a response').first().click();
  await see.text('Too small').click();
  // The sheet must be gone before Back is used, or Back could close the sheet instead of leaving
  // the step.
  await expect(see.text('Select reason')).toBeHidden();
  await page.goBack();
  await see.button('Continue').click();
  // The answers given before going back are still there. Continue stays disabled because the other
  // item has no reason yet.
  await expect(see.text('Too small')).toBeVisible();
  await expect(see.button('Continue')).toBeDisabled();

  // The next item moves up under the second press.
  await see.id('deleteReturnItem').first().dblclick();
  await see.text('Undo').click();
  // Without `first()` the press needs exactly one match, so this also shows that the item brought
  // back by Undo has kept its reason.
  await see.text('Select a response').click();
  await see.text('Changed my mind').click();
  await see.button('Continue').click();
  await see.button('Submit Return Request').click();

  await expect(see.text('Return ID: R0007181')).toBeVisible();
  // An array must match in length too, so exactly one request went out. Two ticked boxes make
  // three entries here: the first with quantity 2 and reason 1, and two that share the single
  // answer "Changed my mind", reason 6.
  expect(world.requests('POST /customer/order/returns/create')).toMatchObject([
    {
      body: {
        items: [
          { qty_requested: 2, reason: 1 },
          { qty_requested: 1, reason: 6 },
          { qty_requested: 1, reason: 6 },
        ],
      },
    },
  ]);

  // Back from the confirmation lands on the order, where the return can be cancelled, and not on
  // the form that was sent.
  await page.goBack();
  await see.text('Cancel online return request').click();
  await see.button('Yes').click();
  await expect(see.text('Return items online')).toBeVisible();
});

test('a return that she leaves while it is sent is told of, and not offered twice', async ({
  app,
  see,
  page,
  world,
}) => {
  await app.open({ customer, link: linkTo('718') });
  await see.text('Return items online').click();
  await page.getByRole('checkbox').first().click();
  await see.button('Continue').click();
  await see.text('Select a response').click();
  await see.text('Too small').click();
  await see.button('Continue').click();

  const release = world.hold('POST /customer/order/returns/create');
  await see.button('Submit Return Request').click();
  await page.goBack();
  // Proves that she has left the last step before the reply is let through. The confirmation must
  // then reach her on another screen.
  await expect(see.button('Continue')).toBeVisible();
  release();
  await expect(see.text('Return request confirmed')).toBeVisible();
  await expect(see.text('Cancel online return request')).toBeVisible();
});

test('a return label opens, or says that it could not', async ({ app, see, page, world }) => {
  await app.open({ customer, link: linkTo('710') });
  // Fails the first press alone. The download is awaited only after that, as the failed press
  // brings no file.
  world.fail('GET /return-labels/:file', { status: 500, once: true });
  await see.text('Print return label').click();
  await expect(see.text('The return label could not be opened, please try again')).toBeVisible();

  const download = page.waitForEvent('download');
  await see.text('Print return label').click();
  expect((await download).suggestedFilename()).toBe('R0007101.pdf');
});

test('a picker that is hurried leaves the page free', async ({ app, see, page }) => {
  await app.open({ customer, link: linkTo('718') });
  await see.text('Return items online').click();
  await page.getByRole('checkbox').first().click();
  await see.button('Continue').click();
  const question = see.text('Why are you returning this?');
  const lastReason = page.getByText('Changed my mind').last();

  // The focus reaches a row that is still below the window.
  await question.click();
  // Scrolling and pressing from a script skip Playwright's wait for an element to be still and
  // uncovered, so the row is pressed while the sheet may be moving.
  await lastReason.evaluate((row) => row.scrollIntoView());
  await lastReason.dispatchEvent('click');
  await expect(see.text('Select reason')).toBeHidden();

  // Closed before it has moved at all.
  await question.evaluate((opener) => {
    // The event has to bubble, as the handler may sit on an ancestor of the text.
    const press = (target: Node) =>
      target.dispatchEvent(new MouseEvent('click', { bubbles: true }));
    // The observer is in place before the opener is pressed, and its callback runs right after the
    // script that added the row, ahead of the next paint. It disconnects before pressing, so that
    // changes caused by the press do not set off another.
    new MutationObserver((_, observer) => {
      const row = document.evaluate('//*[text()="Too small"]', document).iterateNext();
      if (!row) return;
      observer.disconnect();
      press(row);
    }).observe(document, { subtree: true, childList: true });
    press(opener);
  });
  // The one match left is the answer on the page. A second would be the row of a sheet that had
  // not gone.
  await expect(see.text('Too small')).toHaveCount(1);
  await expect(see.text('Select reason')).toBeHidden();

  await see.button('Continue').click();
  await expect(see.button('Submit Return Request')).toBeVisible();
});

test('large texts on a small phone have room in their rows', async ({ app, page, see }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  // Init scripts run ahead of the page's own, so this must come before `app.open` for the first
  // drawing to have the large texts.
  await page.addInitScript(enlargeTexts);
  await app.open({ customer, link: linkTo('718') });

  const edges = async (found: ReturnType<typeof see.text>) => {
    // The box is null for an element that is not shown, which comes out as 0 for both edges. The
    // row is awaited first for that reason. A box with y 100 and height 60 gives top 100 and
    // bottom 160.
    const { y = 0, height = 0 } = (await found.boundingBox()) ?? {};
    return { top: y, bottom: y + height };
  };
  const row = page.getByRole('button').filter({ hasText: 'Return items at store' });
  await expect(row).toBeVisible();
  const { top, bottom } = await edges(row);
  // Both comparisons are strict: the upper text must start below the row's top edge and the lower
  // one must end above its bottom edge.
  expect((await edges(see.text('Return items at store'))).top).toBeGreaterThan(top);
  expect((await edges(see.text('Instant returns and refund'))).bottom).toBeLessThan(bottom);
});
