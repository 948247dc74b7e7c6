/** How each file of tests finds the app and its back end. */
import { apiInterceptor } from '@/models/http';
import { levers } from '@/testing/backEnd';

apiInterceptor(); // a refusal is a failure, as in the app

beforeAll(() => levers.post('reset'));
