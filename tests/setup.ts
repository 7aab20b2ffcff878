import { packContent } from '#tools/content/index';

/** Tests read the packed content. What is wrong with it fails the build, and here only the tests that need it. */
export default async function setup(): Promise<void> {
    await packContent().catch((error: unknown) => console.error(error));
}
