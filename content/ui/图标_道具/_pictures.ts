export { default } from '#content/art/sets/goods';
