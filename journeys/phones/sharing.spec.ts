/*
 * Shares a page and compares what the device was handed: two items on an iPhone, one text with a
 * line break on Android.
 */
import { expect, test } from './fixtures';

test.use({ user: 1 });

test('a shared text and its link are separate', async ({ phone }) => {
  await phone.openPage('Featured Cooks');
  await phone.press('Share');
  const text = 'I just found this nice Featured Creators section on Vemora!';
  const link = 'http://vemora.example/l/1';
  await expect
    .poll(() => phone.device.did)
    .toEqual(phone.os === 'ios' ? [text, link] : [`${text}\n${link}`]);
});
