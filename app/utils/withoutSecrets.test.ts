/*
 * Compares the copy that `withoutSecrets` makes of one nested report with the copy expected,
 * member by member.
 */
import { withoutSecrets } from './withoutSecrets';

test('reports hold no tokens, passwords and codes', () => {
  // `login_token` counts as secret because "token" may stand anywhere in a member's name, whereas
  // "code" and "otp" must be the whole name. The number 500 follows "code" without a colon or
  // equals sign, so it is no secret.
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
  };
  // The e-mail address stays, as its name is not among the secret ones.
  expect(withoutSecrets(report)).toEqual({
    message: 'Request failed with status code 500',
    request: {
      url: 'https://api.example/live/5/remove-users?token=***&page=2',
      headers: { Authorization: '***', channel: 'app' },
      data: '{"email":"ana@mail.example","password":***,"otp":***}',
    },
    extra: [{ login_token: '***', status: 401 }, 'Authorization: ***'],
    body: JSON.stringify('{"password":***,"page":2}'),
    text: 'sent as Bearer ***, code: ***, refused',
    cut: '{"password":***',
  });
});
