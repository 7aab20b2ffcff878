// One of those whom he sends.
export default (
    <com w={54} h={54}>
        <use of="ui://公用0组件/组件_公用_英雄头像框_小" name="hero" at={[0, 0]} scale={0.56} />
    </com>
);
