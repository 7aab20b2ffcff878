// What an officer has written for all members.
export default (
    <com w={702} h={126} bg="field" dir="row" pad={[14, 84, 8, 16]} gap={14}>
        <image src="icon:megaphone" w={44} h={44} tint="amber" />
        <input name="text_gonggao" size={24} h={104} grow={1} />
    </com>
);
