/*
 * Renders a small feed in which one record crashes, to check that only its own row is missing and
 * that a new object brings it back.
 */
import { render, screen } from '@testing-library/react';

import { ErrorBoundary } from './ErrorBoundary';

interface Post {
  id: number;
  title: string | null;
}

/**
 * The cast hides null from the compiler, so a missing title throws while rendering.
 */
const Title = ({ post }: { post: Post }) => (post.title as string).trim();

const feed = (posts: Post[]) => (
  <main>
    {posts.map((post) => (
      <ErrorBoundary key={post.id} record={post}>
        <Title post={post} />
      </ErrorBoundary>
    ))}
  </main>
);

test('a record that can’t be rendered is left out until it changes, and the others show', () => {
  jest.spyOn(console, 'error').mockImplementation(); // React logs each crash
  const soup = { id: 1, title: 'Soup' };
  const { rerender } = render(feed([soup, { id: 2, title: null }]));
  expect(screen.getByRole('main').textContent).toBe('Soup');
  // The same id keeps the boundary mounted; the new object resets it.
  rerender(feed([soup, { id: 2, title: 'Cake' }]));
  expect(screen.getByRole('main').textContent).toBe('SoupCake');
});
