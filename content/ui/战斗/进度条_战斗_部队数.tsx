/** How the armies of both sides stand to each other: the left one pushes the right one back. */
export default (
    <bar w={300} h={16} bg="fill-red" value={50} pages={{ 比分: ['有', '无'] }} on={[['比分=无', { bg: 'track' }]]}>
        <image name="bar" src="ui://公用皮肤/fill-gold" left={0} right={0} top={0} bottom={0} />
    </bar>
);
