/** The sign is small, the finger is not. */
export default (
    <button w={88} h={88}>
        <box bg="btn-round" at={[22, 18]} w={48} h={48} justify="center" align="center">
            <image src="icon:cancel" w={26} h={26} tint="red" />
        </box>
    </button>
);
