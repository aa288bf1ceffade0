using ContentBuilder.Art;
using ContentBuilder.Kit;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Posters;

/// <summary>Downloaded pictures that are mostly words: the parades' logos and banners, the names of games, and what stands above a battle's result.</summary>
internal static class Titles
{
    private static readonly Words MothParade = new("나방 퍼레이드", "The Moth Parade", "飛蛾遊行", "もふガパレード", "飞蛾巡游");
    private static readonly Words Ranking = new("퍼레이드|명예의 전당", "Stars of|the Parade", "遊行|風雲榜", "パレードの|ランキング", "巡游|风云榜");
    private static readonly Words ToTheShop = new("퍼레이드 상점|구경 가기", "Tokens to spend?|Visit the parade shop!", "代幣別放著，|逛逛遊行商店！", "トークンを持って|パレードのお店へ！", "代币别闲着，|逛逛巡游商店！");

    public static IEnumerable<Download> OfParades()
    {
        const string Family = "advent";
        yield return Logo(Family, "advent_main_title", MothParade, Palette.Purple, static c => Crest(c, "moth", "lantern", "pillow"));
        foreach (var parade in Parade.All)
        {
            yield return Logo(Family, $"advent_title_logo_{parade.Name}", MothParade, parade.Cloth, c => Crest(c, parade.Symbol, parade.Ornament, parade.Ornament));
            var scene = TableauBook.All["parade"] with { Tone = parade.Cloth, Host = parade.Leader };
            yield return Strip(scene with { Icon = "ranking" }, $"advent_ranking_banner_{parade.Name}", 160, Ranking);
            yield return Strip(scene with { Icon = "advent_token" }, $"advent_rank_reward_banner_{parade.Name}", 120, ToTheShop);
        }

        static Download Strip(Tableau scene, string name, float height, Words words)
        {
            Picture strip = scene.Strip(name, 640, height);
            return new Download(Family, strip, scene.OnStrip(words, strip));
        }
    }

    /// <summary>What stands above a legend who is called: how everybody speaks of them.</summary>
    public static IEnumerable<Download> OfLegends() =>
    [
        Logo("advent", "legend_title_leo", new("가출한 왕자", "The Runaway Prince", "離家出走的王子", "家出した王子", "离家出走的王子"), Palette.Red, static c => Crest(c, "crown", "medal", "medal")),
        Logo("advent", "legend_title_coral", new("바퀴 달린 공주", "Princess on Wheels", "輪子上的公主", "車輪の上の姫", "轮子上的公主"), Palette.Blue, static c => Crest(c, "shell", "fish", "fish")),
        Logo("advent", "legend_title_wick", new("심지의 첫 불꽃", "The Very First Flame", "燈芯的第一道火", "芯のはじめての火", "灯芯的第一道火"), Palette.Purple, static c => Crest(c, "lantern", "heart", "heart")),
    ];

    /// <summary>What the games of events are called.</summary>
    public static IEnumerable<Download> OfGames() =>
    [
        Logo("event", "event_title_mini_findway", new("어느 쪽일까요?", "Which Way?", "往哪邊走？", "どっちかな？", "往哪边走？"), Palette.Red, static c => Crest(c, "signpost", "flower", "flower")),
    ];

    /// <summary>None has stars: where a win is rated, its stars stand below.</summary>
    public static IEnumerable<Download> OfResults() =>
    [
        Result("win_narrow", new("아슬아슬 승리!", "Close Call!", "險勝！", "ぎりぎり勝利！", "险胜！"), Palette.Green, static c => Crest(c, "heart", "flower", "flower")),
        Result("win_normal", new("승리!", "Victory!", "勝利！", "勝利！", "胜利！"), Palette.Blue, static c => Crest(c, "lantern", "flower", "flower")),
        Result("win_perfect", new("완벽한 승리!", "Splendid!", "大獲全勝！", "大勝利！", "大获全胜！"), Palette.Red, static c => Crest(c, "lantern", "medal", "medal")),
        Result("win_annihilate", new("압도적 승리!", "Clean Sweep!", "橫掃全場！", "圧勝！", "横扫全场！"), Palette.Purple, static c => Crest(c, "crown", "medal", "medal")),
        Result("battle_over", new("전투 종료", "Battle Over", "戰鬥結束", "バトル終了", "战斗结束"), Palette.Blue, static c => Crest(c, "bell", "lantern", "lantern")),
        Result("lose", new("패배…", "Lights Out...", "戰敗了……", "敗北…", "战败了……"), Palette.Navy, static c => Crest(c, "sleep", "pillow", "pillow")),
    ];

    private static Download Result(string name, Words words, Tone tone, Action<SKCanvas> crest) => Logo("story", "ingame_result_" + name, words, tone, crest);

    /// <summary>Words on a ribbon, with a crest that rises behind it.</summary>
    private static Download Logo(string family, string name, Words words, Tone tone, Action<SKCanvas> crest)
    {
        var ribbon = new Picture(name, 480, 180, c =>
        {
            c.At(240, 52, 1, () => crest(c));
            Panels.Ribbon(c, new SKRect(38, 86, 442, 160), tone);
        });
        return new Download(family, ribbon with { IsCutOut = true }, new Caption(words, 240, 121, 50, 380, tone));
    }

    private static void Crest(SKCanvas c, string middle, string left, string right)
    {
        c.Thing(left, -104, 10, .66f, -16);
        c.Thing(right, 104, 10, .66f, 16);
        c.Thing(middle, 0, 0, .94f);
    }
}
