export default (
    <button w={72} h={72} bg="btn-round" align="center" justify="center">
        <image src="icon:binoculars" w={44} h={44} tint="amber" />
    </button>
);
