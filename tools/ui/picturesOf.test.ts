/*
 * Checks which drawings picturesOf refuses, and that the message has both the place with the name
 * and the faulty value.
 */
import { expect, test } from 'vitest';
import { mix } from '#content/art/color';
import { picturesOf } from './picturesOf';

const drawn = (body: string) => () => ({ width: 8, height: 8, body });

// The mixing waits inside a function, so that an error in it also gets the name.
test.each([
    ['a letter that is no digit', drawn('<rect fill="#e0a2zz"/>'), '"#e0a2zz"'],
    ['a digit too few', drawn('<stop offset="0" stop-color="#e0a2a"/>'), '"#e0a2a"'],
    ['the same, mixed', () => drawn(`<rect fill="${mix('#e0a2zz', '#000000', 0.5)}"/>`)(), '"#e0a2zz"'],
    ['no number', drawn('<rect x="NaN" fill="#fff"/>'), 'x="NaN'],
])('a drawing with %s is refused by its name', (_, lamp, fault) => {
    expect(() => picturesOf({ lamp }, 'here ')).toThrow(`here "lamp": `);
    expect(() => picturesOf({ lamp }, 'here ')).toThrow(fault);
});

// Only fill, stroke and color values that begin with # are checked, so url(#glow) and the href
// pass.
test('colours, and names that begin like one, pass', () => {
    const body = '<rect fill="url(#glow)" stroke="#fff"/><use href="#glow"/><g stroke="#a0b1c2d3"/>';
    expect(picturesOf({ lamp: drawn(body) }, '')).toHaveProperty('lamp');
});
