/*
 * Plays a host and then two viewers of live streams, and checks the calls that reach the video
 * engine as well as the texts on the page. Those calls pile up in the device's list, and `orders`
 * empties that list at each look, so an expectation covers just what happened since the one
 * before. Changes by others come as events of the engine or through a second user at the back end.
 */
import type { Livestream } from '../../app/models/records';
import { expect, test, type Phone } from './fixtures';

test.use({ user: 1 });

/** The calls of the video engine since the last look. */
const orders = ({ device }: Phone) =>
  device.did
    .splice(0)
    .flatMap(
      (order) =>
        /^RtcEngine_(?!setAppType|registerEvent|unregisterEvent)(\w+)$/.exec(order)?.[1] ?? []
    );

test('a host broadcasts, and the camera is off below other pages and after the end', async ({
  phone,
  backEnd,
}) => {
  const { get } = await backEnd.as(1);
  const openHost = async () =>
    phone.openPage('Livestream Host', await get<Livestream>('live-streaming/9'));
  await openHost();
  await phone.view('ls_start_btn');
  // The engine is set up while requests may still run, so the list is read after they end.
  await phone.rest();
  expect(orders(phone)).toEqual([
    'initialize',
    'enableVideo',
    'setChannelProfile',
    'setDualStreamMode',
    'startPreview',
    'startLastmileProbeTest',
  ]);

  // Opens above the host's page, which stays below it but has to give up the engine and the
  // camera.
  await phone.openPage('Recipe', { recipeId: 1 });
  await phone.sees('Smoky fried rice');
  expect(orders(phone)).toEqual(['leaveChannel', 'stopPreview', 'release']);

  // The engine was released, so this opening sets it up again. That is why the next look takes the
  // last five calls only.
  await openHost();
  await phone.press('ls_start_btn');
  await phone.press('ls_mic_btn');
  await phone.view('ls_mic_btn_disabled');
  expect(phone.device.isAwake).toBe(true);
  expect(orders(phone).slice(-5)).toEqual([
    'joinChannel',
    'enableLocalVideo',
    'updateChannelMediaOptions',
    'enableLocalAudio',
    'enableLocalAudio',
  ]);
  await phone.press('ls_close_btn');
  await phone.press('End Now');
  await phone.sees('Publish to Feed');
  expect(orders(phone)).toEqual(['leaveChannel', 'stopPreview', 'release']);
});

test('a viewer joins, writes, reports, and leaves with the page', async ({ phone, backEnd }) => {
  await phone.openPage('Livestream Audience', { id: 1 });
  await phone.sees('Nasi Goreng for the Whole Street');
  await phone.rest();
  // Unlike the host, a viewer joins without pressing anything, and no preview is started.
  expect(orders(phone)).toEqual([
    'initialize',
    'enableVideo',
    'setChannelProfile',
    'startLastmileProbeTest',
    'joinChannel',
  ]);
  await phone.sees('connection seems unstable');
  // Until the engine reports that the host has joined, the page warns of an unstable connection.
  phone.videoHost('Joined');
  await phone.misses('connection seems unstable');

  await phone.sees('Dinner is decided');
  phone.keyboard(true); // covers the comments
  await phone.misses('Dinner is decided');
  await phone.type('ls_comment_input', 'Smells good');
  await phone.press('ls_send_comment_btn');
  phone.keyboard(false);
  // The visible texts are joined with " | ", so this matches the name directly followed by the
  // comment. The text in the input field alone would not do.
  await phone.sees('Ana | Smells good'); // as a comment, not only in the field

  await phone.press('ls_options_btn');
  await phone.press('Report');
  await phone.press('Others');
  phone.keyboard(true); // for another field
  await phone.type("Let us know what's happening, and we'll look into it.", 'Too spicy');
  await phone.press('Submit');
  phone.keyboard(false);
  await phone.sees('Your report has been sent');

  await phone.press('ls_close_btn');
  await phone.rest();
  // A viewer has no preview to stop, so just these two calls end the visit.
  expect(orders(phone).slice(-2)).toEqual(['leaveChannel', 'release']);
  expect(await backEnd.requests('live-streaming/1/remove-users')).toHaveLength(1);
});

test('a viewer sees at once what others do', async ({ phone, backEnd }) => {
  const budi = await backEnd.as(2);
  const plan = { title: 'Pancakes at Noon', products: '[]' };
  const { id } = await budi.post<Livestream>('live-streaming', plan);
  await phone.openPage('Livestream Audience', { id });
  await phone.sees('The live stream hasn’t started yet.');
  // Budi's change is sent after the phone is connected, as an earlier one could pass unnoticed by
  // this page.
  await backEnd.connected('realtime');
  await budi.post(`live-streaming/${id}`, { status: 2 });
  await phone.misses('The live stream hasn’t started yet.');
  await budi.post('live-chat', { live_streaming_id: id, message: 'The batter rests' });
  await phone.sees('The batter rests');
  await budi.get('live-streaming/close-by-user');
  await phone.sees('The live stream has ended.');
});
