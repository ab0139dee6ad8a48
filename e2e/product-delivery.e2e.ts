/*
 * Opens a product from a member's favourites and changes the address for which its delivery
 * options are shown.
 */
import { EXAMPLE } from '../sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '../sandbox/data/demo.ts';
import { expect, test } from './support/fixtures.ts';

test("a member sees a product's delivery options for another of her addresses", async ({
  app,
  see,
}) => {
  await app.open({ customer: demoSignIns.member.email, link: '/en/wishlist' });
  await see.id(`productCardFavourites_${EXAMPLE.sized}`).getByText('Satin Long Pyjama Set').click();
  await see.text('Delivery Information').click();

  const addressRow = see.id('deliveryAddressRow').first();
  // The street, its number and the country are fixed, while the parts between may be anything that
  // is not empty.
  await expect(addressRow).toContainText(/Gulf Road, 12 - .+ - .+ - Kuwait/);
  await addressRow.click();
  // Nothing new has been chosen yet, so there is nothing to confirm.
  await expect(see.button('Select')).toBeDisabled();

  await see.id('address2').first().click();
  await see.button('Select').click();
  await expect(addressRow).toContainText(/Pearl Street, 19 - .+ - .+ - Kuwait/);
});
