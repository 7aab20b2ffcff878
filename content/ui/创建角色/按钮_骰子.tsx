export default (
    <button w={80} h={80} bg="btn-blue" justify="center" align="center" pad={[0, 0, 6, 0]}>
        <image src="icon:rolling-dices" w={58} h={58} />
    </button>
);
