import { withoutSecrets } from './withoutSecrets';

test('reports hold no tokens, passwords and codes', () => {
  const report = {
    message: 'Request failed with status code 500',
    request: {
      url: 'https://api.example/live/5/remove-users?token=abc123&page=2',
      headers: { Authorization: 'Bearer abc123', channel: 'app' },
      data: '{"email":"ana@mail.example","password":"hunter2","otp":"1234"}',
    },
    extra: [{ login_token: 'abc123', status: 401 }, 'Authorization: Bearer abc123'],
  };
  expect(withoutSecrets(report)).toEqual({
    message: 'Request failed with status code 500',
    request: {
      url: 'https://api.example/live/5/remove-users?token=***&page=2',
      headers: { Authorization: '***', channel: 'app' },
      data: '{"email":"ana@mail.example","password":"***","otp":"***"}',
    },
    extra: [{ login_token: '***', status: 401 }, 'Authorization: Bearer ***'],
  });
});
