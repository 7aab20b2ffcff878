// Takes taps and shows nothing.
export default <button w={100} h={100} />;
