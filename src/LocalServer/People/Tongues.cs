using LocalServer.Guild.MadeUp;
using QvApiModels.Chat.Enums;

namespace LocalServer.People;

/// <summary>
/// What the server has for each language. A new one begins as <c>English with { ... }</c> and what is its own: its names go to new people,
/// who talk in its channels, and everybody else keeps theirs.
/// </summary>
internal static class Tongues
{
    private static readonly Tongue English = new(
        "EN",
        [
            ("Sunny Misty Jolly Tiny Lucky Sleepy Brave Cosy Fuzzy Dizzy Swift Minty Rusty Peppy Maple Honey Pixel Velvet Frosty Mellow",
                "Otter Fox Moth Bean Plum Wick Finch Toast Newt Acorn Panda Comet Waffle Badger Pickle Sprout Mochi Robin Noodle Yak"),
            ("Captain Sir Lady Doc Chef Aunt Mr Miss Prof Baron Major Little Old King Queen Count Agent Papa Nana Mayor",
                "Glim Combo Crumb Ember Clover Spark Dewy Dusk Ladle Socks Fudge Puff Jam Tea Kite Nap Bonk Peach Scone Zap"),
        ],
        GuildWords.English);

    private static readonly Tongue TraditionalChinese = new(
        "TW",
        [
            ("奶茶 月光 晚安 芝麻 元宵 快快 小小 甜甜 星星 南瓜 花生 微光 山楂 白日 清晨 桂花 抹茶 芒果 海苔 泡泡",
                "狐狸 兔子 勇者 包子 白熊 浣熊 松鼠 布丁 旅人 海豹 熊仔 河童 柴犬 地瓜 仙子 丸子 羊羊 船夫 青蛙 年糕"),
        ],
        GuildWords.TraditionalChinese);

    public static IReadOnlyList<Tongue> All { get; } = [.. Enum.GetValues<LocalChannelCode>().Select(Describe)];

    public static Tongue Of(LocalChannelCode language) => All[(int)language];

    private static Tongue Describe(LocalChannelCode language) => language switch
    {
        LocalChannelCode.KR => new(
            "KR",
            [
                ("졸린 배고픈 반짝 용감한 수줍은 달콤 말랑 느긋한 새벽 별빛 구름 동글 날쌘 포근 꼬마 행복한 엉뚱 초록 노을 바삭",
                    "수달 여우 감자 고양이 만두 토끼 호떡 참새 곰돌이 등불 도토리 펭귄 당근 복숭아 햄찌 오리 붕어빵 나방 고래 인절미"),
            ],
            GuildWords.Korean),
        LocalChannelCode.EN => English,
        LocalChannelCode.JP => new(
            "JP",
            [
                ("ねむい ふわふわ きらり はらぺこ のんびり 月夜の ちび まんまる あさやけ こもれび しろ くろ もち 星くず おひるね ゆず さくら あまから 旅する となりの",
                    "ねこ うさぎ たぬき だんご ラッコ きつね ぷりん ほたる ペンギン ひよこ くま おにぎり いるか みかん ふくろう パンダ ランプ りす たいやき かえる"),
            ],
            GuildWords.Japanese),
        LocalChannelCode.TW => TraditionalChinese,

        // The names are written alike in both scripts.
        LocalChannelCode.CN => TraditionalChinese with { Talk = "CN", Guilds = GuildWords.SimplifiedChinese },
    };
}
