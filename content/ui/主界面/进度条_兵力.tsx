/** How many soldiers a hero has with him. */
export default (
    <bar w={76} h={12} bg="track" value={60}>
        <image name="bar" src="ui://公用皮肤/fill-green" left={2} right={2} top={2} bottom={2} />
    </bar>
);
