/**
 * Button whose face is the first picture of the emoji set.
 */
export default (
    <button w={88} h={88} justify="center" align="center">
        <image src="ui://聊天/emoji01" w={60} h={60} />
    </button>
);
