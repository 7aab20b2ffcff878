// "input" and a button that starts the search.
export default (
    <com w={480} h={60} dir="row" gap={10}>
        <box bg="field" grow={1} pad={[0, 16, 0, 16]} justify="center">
            <input name="input" size={24} h={48} prompt="输入名字" self="stretch" />
        </box>
        <use of="ui://公用0组件/按钮_搜索" name="btn_search" />
    </com>
);
