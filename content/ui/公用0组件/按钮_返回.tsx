export default (
    <button w={64} h={64} bg="btn-dark" justify="center" align="center">
        <image src="icon:return-arrow" w={40} h={40} />
    </button>
);
