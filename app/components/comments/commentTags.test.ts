/*
 * Checks how a stored comment is cut into tags and plain text, and how the tag a user is typing is
 * found and replaced. Each table row pairs an input string with the expected result.
 */
import { cutAtTags, findTypedTag, insertTag } from './commentTags';

test.each([
  ['hi @Home Baker#12 there', 'hi |user 12: Home Baker| there'],
  ['+Mac & Cheese#4 ok', 'recipe 4: Mac & Cheese| ok'],
  ['@Baker#1@Cook#2x#Soup', 'user 1: Baker|user 2: Cook|x#Soup'],
  ['+Café#3, @Bob Jr.#12', 'recipe 3: Café|, |user 12: Bob Jr.'],
  ["+Mum's Pie#25", "+Mum's Pie#25"],
  ['love #yummy food#no &#39; #b!', 'love |challenge: #yummy| food#no &#39; |challenge: #b|!'],
  ['§ 5', ' 5'],
  ['', ''],
])('"%s" is shown as "%s"', (comment, shown) => {
  // Flattens the pieces into one string, so a wrong cut shows up as a misplaced "|". A challenge
  // has no id: "#b" becomes "challenge: #b", while "+Café#3" becomes "recipe 3: Café".
  const pieces = cutAtTags(comment).map((piece) => {
    if (piece.kind === 'text') return piece.text;
    return `${piece.kind}${'id' in piece ? ` ${piece.id}` : ''}: ${piece.text}`;
  });
  expect(pieces.join('|')).toBe(shown);
});

test.each([
  ['+chicken ri', 'recipe', 'chicken ri', 'TAG'],
  ['thanks @bak', 'user', 'bak', 'thanks TAG'],
  ['try +soup, then +soup', 'recipe', 'soup', 'try +soup, then TAG'],
  ['good +Soup#5 an', 'recipe', 'Soup', 'good TAG an'],
  ['for #sum', 'challenge', 'sum', 'for TAG'],
])('"%s" looks for a %s named "%s"', (text, kind, query, withTag) => {
  const tag = findTypedTag(text);
  expect(tag).toMatchObject({ kind, query });
  // Cutting by position leaves an equal, earlier "+soup" untouched.
  expect(tag && insertTag(text, tag, 'TAG')).toBe(withTag);
});

test.each(['+chicken rice so', '#7up', '+', 'no tag'])('"%s" looks for nothing', (text) => {
  expect(findTypedTag(text)).toBeNull();
});
