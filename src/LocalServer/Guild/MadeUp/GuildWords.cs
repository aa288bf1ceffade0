/*
 * Supplies the wording of the made-up guilds, one fixed set per language. MadeUpGuilds.Furnish
 * picks the set by the guild's language, takes the name and the introduction at the same index,
 * and lets seeded dice choose the notice. The index runs from 0 for the weakest guilds of a
 * language to 15 for its strongest. The texts are copied into the Lodge, so an edit here doesn't
 * reach a guild that is already stored.
 */
namespace LocalServer.Guild.MadeUp;

/// <summary>
/// What made-up guilds call themselves and write on their doors, from the humblest to the proudest: a name and an introduction for each.
/// Like players, each writes in its own language only.
/// </summary>
internal sealed record GuildWords(string[] Names, string[] Intros, string[] Notices)
{
    /// <summary>
    /// Names and Intros must each hold this many entries: MadeUpGuilds multiplies it by the number
    /// of languages to count its guilds, and indexes both arrays with the result. With 5 languages
    /// there would be 80 guilds, where id 1 gets (80 - 1 - 0) / 5 = 15 and id 80 gets 0. A shorter
    /// array would throw.
    /// </summary>
    public const int NamesPerLanguage = 16;

    /// <summary>
    /// The three arguments have the same type, so the compiler wouldn't notice if names,
    /// introductions and notices were swapped.
    /// </summary>
    public static readonly GuildWords Korean = new(
        [
            "도시락원정대", "새싹점등사", "느긋한밤산책", "글림한입", "국자주점단골", "반딧불우체국", "오늘도출석", "클로버소풍",
            "야식동맹", "별사탕공방", "잠못드는밤", "구리솥광부들", "달빛도둑단", "심지수호대", "새벽을여는자", "꺼지지않는불",
        ],
        [
            "초보 환영! 천천히 같이 커요.", "다들 아직 배우는 중이에요. 같이 헤매요!", "하루 한 번 출석이면 충분해요~", "접속만 하는 날이 있어도 괜찮아요.",
            "매너 필수, 수다는 선택이에요.", "학생도 부모님도 야근하는 분도 환영해요.", "직장인 길드예요. 밤에 북적여요.",
            "뭐든 물어보세요. 누군가는 꼭 깨어 있어요!", "레이드 좋아하시는 분 모여라!", "친구끼리 시작했어요. 새 친구도 좋아요!",
            "레이드 입장권 남기지 않기! 그거 하나예요.", "소등탑에서 막히면 같이 고민해 드려요.", "매일 오시는 분 찾아요. 같이 꾸준히 가요.",
            "주력 팀 다 키우신 분, 같이 달려요!", "길드전 꼭 참여하실 분만 오세요!", "목표는 10위 안! 진심인 분만 모셔요.",
        ],
        ["출석 퍼즐 잊지 마세요! 레이드 입장권은 매일 채워져요.", "길드전은 비슷한 전투력의 상대부터! 방어 팀도 확인해 주세요.", "새로 오신 분들 환영해요. 궁금한 건 채팅으로!"]);

    /// <summary>
    /// An entry's index also decides how its guild lets people in: index % 4 == 3 gives GRANT, the
    /// rest AUTO. Here that makes GlimNibblers, CloverPicnic, CopperpotCrew and Everbright wait for
    /// approval.
    /// </summary>
    public static readonly GuildWords English = new(
        [
            "LunchFirst", "WeeWicks", "SlowStrollers", "GlimNibblers", "LadleRegulars", "FireflyPost", "TeaAndCombos", "CloverPicnic",
            "MidnightSnack", "MothPatrol", "WideAwake", "CopperpotCrew", "MoonThieves", "WickWardens", "DawnBringers", "Everbright",
        ],
        [
            "New Lamplighters welcome! We grow at our own pace.", "None of us knows what we are doing. It's lovely.", "One puzzle a day is all we ask.",
            "Say hello, go back to bed. That counts, too.", "Be kind. Chatting is optional, biscuits are not.", "Students, parents, night watchmen: come in!",
            "Busy by day, bright by night.", "Ask us anything. Somebody is always up.", "We raid, we snack, we raid again.",
            "Old friends, new lamps, one very loud tuba.", "Do use your raid passes. The boss gets lonely.", "Stuck on the Stair? We have all been there.",
            "Daily players wanted. We keep the lamp on.", "Is your troop all grown up? So is ours.", "We play every war, and we play to win!",
            "The top ten, or no supper.",
        ],
        [
            "Don't forget the daily puzzle! Raid passes come back every day.", "In the war, pick a foe of your own size. And check your defence team!",
            "Welcome, newcomers! No question is too small for the chat.",
        ]);

    /// <summary>
    /// The notices aren't tied to NamesPerLanguage, because they are drawn by dice and not by
    /// index.
    /// </summary>
    public static readonly GuildWords Japanese = new(
        [
            "おべんとう部", "ひよっこ点灯士", "のんびり夜さんぽ", "つまみぐい同盟", "おたまの常連", "ほたる郵便局", "まいにち出席", "よつばの遠足",
            "夜食クラブ", "こんぺいとう工房", "ねむれない夜に", "あかがね鉱夫団", "月夜の怪盗団", "灯芯守護隊", "あかつき旅団", "不滅のともしび",
        ],
        [
            "初心者さん歓迎！ のんびりいきましょう", "みんなまだ手さぐりです いっしょに迷いましょう", "1日1回の出席だけでOKです",
            "ログインだけの日があっても大丈夫", "あいさつ自由 マナー重視です", "学生さんもパパさんママさんも大歓迎", "社会人多め 夜がにぎやかです",
            "質問なんでもどうぞ！ だれかは起きてます", "レイド好きさん集まれ！", "友だちどうしで始めました 新しい仲間も募集中",
            "レイド入場券の使い忘れにだけ ご注意を", "消灯の塔の攻略 みんなで相談してます", "毎日ログインできる方 お待ちしてます",
            "チームが育った方 いっしょに上をめざしましょう", "ギルド戦に毎回出られる方 募集中！", "めざせ10位以内！ 本気の方だけどうぞ",
        ],
        ["出席パズルをお忘れなく！ レイド入場券は毎日回復します", "ギルド戦は戦闘力の近い相手から！ 防衛チームの確認もお願いします", "新人さんようこそ！ 質問はチャットでどうぞ"]);

    public static readonly GuildWords TraditionalChinese = new(
        [
            "便當遠征隊", "菜鳥點燈人", "慢慢走夜路", "偷吃一口糖", "湯勺老主顧", "螢火蟲郵局", "天天來簽到", "幸運草野餐團",
            "宵夜同好會", "星星糖工坊", "今晚不想睡", "銅鍋礦工團", "月光怪盜團", "燈芯守護隊", "破曉旅團", "長明不滅",
        ],
        [
            "歡迎新手！一起慢慢變強", "大家都還在摸索 一起迷路吧", "每天簽到就好 佛系不強求", "偶爾消失沒關係 記得回來就好", "有禮貌就好 潛水也歡迎",
            "學生、爸媽、夜貓子通通歡迎", "上班族公會 晚上最熱鬧", "有問題儘管問 總有人醒著", "愛打王的快進來！", "一群老朋友開的 也想認識新朋友",
            "只求一件事：討伐入場券別放著不用", "熄燈之塔卡關？大家幫你想辦法", "徵每天上線的夥伴 一起穩穩前進", "主力練好了嗎？一起往上衝",
            "公會戰每場都要到 有事先說一聲", "公會戰必打 目標前十！",
        ],
        ["記得玩簽到遊戲！討伐入場券每天都會補滿", "公會戰先挑戰力相近的 防守隊伍也要檢查喔", "歡迎新夥伴！有問題就在聊天室問"]);

    /// <summary>
    /// Records compare arrays by reference, so DistinctBy in MadeUpGuilds merges tongues into one
    /// guild language only when they share the same instance, not when their texts are equal.
    /// </summary>
    public static readonly GuildWords SimplifiedChinese = new(
        [
            "干饭小分队", "萌新点灯社", "夜里遛个弯", "再吃一颗糖", "酒馆老熟客", "萤火快递站", "打卡不缺席", "四叶草茶话会",
            "夜宵研究所", "星糖小作坊", "熬夜冠军", "铜锅挖矿队", "月下神偷", "灯芯护卫队", "黎明先锋", "万家灯火",
        ],
        [
            "欢迎萌新！咱们一起慢慢玩", "大家都还在摸索 一起迷路呗", "每天打个卡就行 养老公会", "偶尔失踪没关系 记得回来就行", "和气第一 潜水随意",
            "学生党、宝爸宝妈、夜猫子都欢迎", "上班族公会 晚上人多", "有问题随便问 总有人醒着", "喜欢打首领的速来！", "一帮老朋友建的 也想交新朋友",
            "就一个要求：讨伐入场券别攒着不用", "熄灯之塔卡关了？大家帮你支招", "招每天上线的小伙伴 一起稳步前进", "主力练好了的 一起往上冲",
            "公会战每场都得到 有事提前说", "公会战必须参加 冲榜中！",
        ],
        ["别忘了签到游戏！讨伐入场券每天都会补满", "公会战先打战力相近的 记得检查防守队伍", "欢迎新人！有问题直接在聊天里问"]);
}
