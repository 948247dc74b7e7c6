/** Runs before each test file: it starts with an initialised HTTP client and fresh sample data. */
import { apiInterceptor } from '@/models/http';
import { levers } from '@/testing/backEnd';

apiInterceptor(); // replies with an error status reject, as in the app

beforeAll(() => levers.post('reset'));
