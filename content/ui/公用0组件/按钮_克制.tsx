// The ground of a hero's job; a tap explains which job beats which.
export default <button w={136} h={48} bg="pill" />;
