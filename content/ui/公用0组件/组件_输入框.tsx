// Letters that the player types: "input".
export default (
    <com w={400} h={60} bg="field" pad={[0, 16, 0, 16]} justify="center">
        <input name="input" size={24} h={48} prompt="点击输入" self="stretch" />
    </com>
);
