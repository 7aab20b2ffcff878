export { dead as default } from '#content/art/sets/heads';
