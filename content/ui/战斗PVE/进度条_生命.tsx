/** What is left of somebody's soldiers. */
export default (
    <bar w={126} h={14} bg="track" value={70}>
        <image name="bar" src="ui://公用皮肤/fill-green" left={2} right={2} top={2} bottom={2} />
    </bar>
);
