export { default } from '#content/art/sets/headlines';
