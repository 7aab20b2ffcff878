/** Beside the name of a building that can get a star. */
export default (
    <com w={0} h={0} pages={{ 可升星: ['否', '是'] }}>
        <use of="ui://新建筑弹窗/组件_可升星" name="starCom" at={[40, 0]} when="可升星=是" keep />
    </com>
);
