// Something of the paid track: locked as long as that isn't paid for.
export default (
    <com w={92} h={92} pages={{ 激活: ['否', '是'] }} opaque={false}>
        <use of="ui://公用0组件/组件_公用_物品_小" name="com_item" at={[0, 0]} />
        <image
            src="ui://公用0组件/符号_锁"
            w={30}
            h={30}
            right={2}
            top={2}
            tint="gold"
            when="激活=否"
            touchable={false}
        />
    </com>
);
