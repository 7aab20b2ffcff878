/** Asks others to help with the research. */
export default (
    <button w={76} h={76} bg="btn-round" align="center" justify="center">
        <image src="icon:shaking-hands" w={46} h={46} tint="green" />
    </button>
);
