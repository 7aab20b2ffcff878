// Takes the taps of whoever waits, without a click.
export default <button w={750} h={1334} sound="none" />;
