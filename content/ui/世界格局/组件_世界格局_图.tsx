/** Code draws the forces' land here, and puts the sign to the next city. */
export default (
    <com w={702} h={438} pages={{ 目标: ['无', '有'] }}>
        <use of="ui://世界格局/组件_世界格局_目标" name="goal" at={[0, 0]} order={10} keep when="目标=有" />
    </com>
);
