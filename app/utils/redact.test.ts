/*
 * Sends one nested report through `redact` and compares the whole copy, so a secret that stays and
 * a harmless value that goes both fail the test.
 */
import { redact } from './redact';

test('reports hold no tokens, passwords, codes, e-mail addresses and phone numbers', () => {
  // Secrets sit here as members, in JSON text, in JSON text that was escaped once more (`body`),
  // and in a text cut off before its closing quote (`cut`). "code 500" has no colon or equals sign
  // after the name, and "6.0.0+600" has no ending of letters, so neither may match.
  const report = {
    message: 'Request failed with status code 500',
    request: {
      url: 'https://api.example/live/5/remove-users?token=abc123&page=2',
      headers: { Authorization: 'Bearer abc123', channel: 'app' },
      data: '{"email":"ana@mail.example","password":"my \\"dog\\", 7","otp":1234}',
    },
    extra: [{ login_token: 'abc123', status: 401 }, 'Authorization: Bearer abc123'],
    body: JSON.stringify('{"password":"my dog, 7","page":2}'),
    text: "sent as Bearer abc123, code: '12 34', refused",
    cut: '{"password":"my do',
    'http.query': '?email=ana%40mail.example&phone=65-91234567&page=2',
    join: { waNumber: { ext: 65, number: 91234567 }, body: '{"waNumber":{"ext":65,"number":9}}' },
    reason: 'No mail to ana.lim+vemora@mail.example: refused',
    release: 'com.vemora.app@6.0.0+600',
  };
  // Quotes go together with the value, so `data` is no longer valid JSON.
  expect(redact(report)).toEqual({
    message: 'Request failed with status code 500',
    request: {
      url: 'https://api.example/live/5/remove-users?token=***&page=2',
      headers: { Authorization: '***', channel: 'app' },
      data: '{"email":***,"password":***,"otp":***}',
    },
    extra: [{ login_token: '***', status: 401 }, 'Authorization: ***'],
    body: JSON.stringify('{"password":***,"page":2}'),
    text: 'sent as Bearer ***, code: ***, refused',
    cut: '{"password":***',
    'http.query': '?email=***&phone=***&page=2',
    join: { waNumber: '***', body: '{"waNumber":***}' },
    reason: 'No mail to ***: refused',
    release: 'com.vemora.app@6.0.0+600',
  });
});
