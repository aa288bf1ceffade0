using System.Globalization;
using System.Numerics;
using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using QvApiModels.Chat.Private;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvValues;

namespace Game.Tests.Ui;

/// <summary>How numbers, times and names are written, with the game's own texts.</summary>
public sealed class FormatTests : FramedTest
{
    [Theory]
    [InlineData(999_999, "999,999")]
    [InlineData(1_000_000, "1.00M")]
    [InlineData(12_345_678, "12.34M")] // never rounded up
    [InlineData(99_999_999, "99.99M")]
    [InlineData(100_000_000, "100.0M")]
    [InlineData(123_456_789, "123.4M")]
    [InlineData(1_239_999_999, "1.23B")]
    public void Amounts_become_short(long amount, string text) => Assert.Equal(text, UIUtils.ToMonetary(amount));

    [Fact]
    public void Times_are_written_in_the_players_language()
    {
        OpenStage(LocalizeType.ENG);
        (TimeSpan Left, string[] Texts)[] cases =
        [
            (new TimeSpan(1, 0, 0, 5), ["1d", "1d 0h", "1d", "24h", "24h 0m"]),
            (new TimeSpan(1, 1, 2, 3), ["1d 1h", "1d 1h", "1d", "25h", "25h 2m"]),
            (new TimeSpan(3, 2, 1), ["3h 2m 1s", "3h 2m", "3h", "3h", "3h 2m"]),
            (new TimeSpan(0, 2, 1), ["2m 1s", "2m 1s", "2m", "2m", "2m 1s"]),
            (new TimeSpan(0, 0, 9), ["9s", "9s", "0m", "0m", "0m 9s"]),
        ];
        foreach (var (left, texts) in cases)
            Assert.Equal(
                string.Join(", ", texts),
                $"{UIUtils.GetRemainingDateString(left)}, {UIUtils.GetRemainingDateString2(left)}, {UIUtils.GetRemainingDateString3(left)}, "
                + $"{UIUtils.GetRemainingDateStringTotalHours(left)}, {UIUtils.GetRemainingTimeHourMinuteOrMinuteSecond(left)}");

        Assert.Equal(("45m", "2h", "2h 5m", "2h"), (UIUtils.GetTimeString(45), UIUtils.GetTimeString(120), UIUtils.GetTimeString(125), UIUtils.GetItemTimeString(125)));
        Assert.Equal("1d 1h left", UIUtils.GetRemainingDateString(new TimeSpan(25, 0, 0), true));
        Assert.Equal("26:00:00 left", UIUtils.GetRestTimeAtString(Util.GetCurrentTimeStampMilliseconds() + (26 * 3_600_000) + 999));
        Assert.Equal("Until 2026-03-09 08:05", UIUtils.GetDateTimeString(new DateTime(2026, 3, 9, 8, 5, 0, DateTimeKind.Local)));

        GameService.Instance.SetLocalizeType(LocalizeType.JPN, true);
        Assert.Equal("1日1時間", UIUtils.GetRemainingDateString(new TimeSpan(25, 0, 0)));
        Assert.Equal("2026年3月9日 08:05まで", UIUtils.GetDateTimeString(new DateTime(2026, 3, 9, 8, 5, 0, DateTimeKind.Local)));
    }

    [Theory]
    [InlineData(LocalizeType.ENG, "Bran Gus Pip")]
    [InlineData(LocalizeType.CHS, "阿苔 葛斯 露娜 玛拉 薇欧拉 小光")]     // a, ge, lu, ma, wei, xiao
    [InlineData(LocalizeType.CHT, "小光 皮普 阿苔 葛斯 露娜")]            // 3, 5, 8, 13 and 21 strokes
    public void Names_stand_where_a_reader_looks_for_them(LocalizeType language, string names)
    {
        OpenStage(language);
        Assert.Equal(names, string.Join(' ', names.Split(' ').Reverse().OrderBy(UIUtils.GetNameKey, StringComparer.Ordinal)));
    }

    [Fact]
    public void The_guilds_chat_says_what_happened()
    {
        OpenStage(LocalizeType.ENG);
        (SystemMessageSchema.MessageType Type, object?[]? Parameters, string Text)[] cases =
        [
            (SystemMessageSchema.MessageType.JoinChannel, [7], "Mia has joined the guild."),
            (SystemMessageSchema.MessageType.ExitChannel, [7, "Mia", "BAN"], "Mia was removed from the guild."),
            (SystemMessageSchema.MessageType.ExitChannel, [7, "Mia", "MYSELF"], "Mia has left the guild."),
            (SystemMessageSchema.MessageType.ExitChannel, null, "Mia has left the guild."),
            (SystemMessageSchema.MessageType.ExitChannel, [7, "Mia", "SOLD"], ""),
            (SystemMessageSchema.MessageType.GUILD_ATTENDANCE_BLOCK_DESTROY, [7, "Mia", 30], "Mia burst 30 glims in the daily puzzle!"),
            ((SystemMessageSchema.MessageType)9, null, ""),
        ];
        foreach (var (type, parameters, text) in cases)
            Assert.Equal(text, UIUtils.ParseSystemChatMsg("Mia", new SystemMessageSchema { Type = type, Parameters = parameters }));
    }

    [Fact]
    public void Skill_speeds_and_results_have_names()
    {
        OpenStage(LocalizeType.ENG);
        var constants = GameService.Instance.MetaTableManager.ConstantRepository;
        int border = constants.GetInt(ConstantKeys.MaxManaFastMin);
        Assert.Equal(LocalText.GetString("Unit_Stat_MaxMana_VeryFast"), UIUtils.GetSkillSpeedString(border)); // a border belongs to the faster side
        Assert.Equal(LocalText.GetString("Unit_Stat_MaxMana_Fast"), UIUtils.GetSkillSpeedString(border + 1));
        Assert.Equal("", UIUtils.GetSkillSpeedString(0));
        Assert.Equal("EC_OPTIMISTIC_LOCKING_FAILED", UIUtils.GetErrorCodeString(994)); // the first of two names
        Assert.Equal((999, -1, ""), (UIUtils.GetErrorCodeInt("EC_GENERAL"), UIUtils.GetErrorCodeInt("EC_UNHEARD_OF"), UIUtils.GetErrorCodeString(123_456)));
    }

    [Theory]
    [InlineData("<color=#FF0000>A</color><b>B</b>", "AB", "A<b>B</b>")]
    [InlineData("<size=30><sprite=coin>3 < 4 > 2</size>", "3 < 4 > 2", "<size=30><sprite=coin>3 < 4 > 2</size>")]
    [InlineData("<color=red", "<color=red", "<color=red")] // never closed
    public void Tags_can_be_taken_out(string text, string plain, string uncoloured) =>
        Assert.Equal((plain, uncoloured), (UIUtils.RemoveRichText(text), UIUtils.RemoveRichTextColor(text)));

    [Fact]
    public void One_kind_of_tag_can_be_taken_out()
    {
        Assert.Equal("a <b>b</b> <size=3", UIUtils.RemoveRichTextDynamicTag("<size=30>a</size> <b>b</b> <size=3", "size"));
        Assert.Equal(("<b>a", "a"), (UIUtils.RemoveRichTextTag("<b>a</b>", "b", false), UIUtils.RemoveRichTextTag("<b>a</b>", "b", true)));
        Assert.Equal("a\nb", UIUtils.ReplaceLineFeed(@"a\nb"));
    }

    [Theory]
    [InlineData("LobbyMain", "lobby_main", "LobbyMain")]
    [InlineData("HeroUI", "hero_u_i", "HeroUI")]
    [InlineData("x", "x", "X")]
    public void Names_in_code_become_names_of_files(string name, string snake, string pascal)
    {
        Assert.Equal(snake, UIUtils.ToSnakeCase(name));
        Assert.Equal(pascal, UIUtils.ToPascalCase(snake));
    }

    [Fact]
    public void Places_have_their_pictures() => Assert.NotNull(UIUtils.GetBackgroundSprite("Background/Heroes/unit_info_blue_bg"));

    [Fact]
    public void A_price_that_cannot_be_paid_is_red()
    {
        var price = new GameObject("price").Add<Text>();
        Assert.False(UIUtils.CheckCurrencyLackW(price, 5, 5));
        Assert.Equal(Color.White, price.Color);
        Assert.True(UIUtils.CheckCurrencyLackBrown(price, 4, 5));
        Assert.Equal("FF8000", string.Create(CultureInfo.InvariantCulture, $"{Bits(UIUtils.StringToColor("ff8000")):X6}"));
        Assert.Equal(0, UIUtils.StringToColor("#FF8000").A);
        Assert.Equal(UIUtils.StringToColor("FF8000"), UIUtils.ToColor(0xFF8000));
        Assert.Equal((true, true, false), (UIUtils.CheckStringPattern("Mia7가"), UIUtils.CheckStringPattern(""), UIUtils.CheckStringPattern("Mia 7")));
        Assert.All(["Welcome, all (new or not)!", "초보 환영!", "初心者歓迎〜「灯火の会」へ、ようこそ！", "欢迎新人——一起玩吧～", "𠮷野家は一〇時から"], static text => Assert.True(Util.CheckStringOnlyWordAndSomeSpecialCharacters(text), text));
        Assert.All(["a_b", "a|b", "★"], static text => Assert.False(Util.CheckStringOnlyWordAndSomeSpecialCharacters(text), text));
        Assert.DoesNotContain('#', Enumerable.Range(0, 100).Select(static _ => UIUtils.RandomChar('#')));
        Assert.Equal((4, 0, 0), (UIUtils.GetExcludeInts(3, 6, [3, 5]), UIUtils.GetExcludeInt(0, 1, 0), UIUtils.GetExcludeInt(5, 2, 0)));

        static int Bits(Color color) => ((int)MathF.Round(color.R * 255) << 16) | ((int)MathF.Round(color.G * 255) << 8) | (int)MathF.Round(color.B * 255);
    }

    [Fact]
    public void A_widget_moves_once_in_a_language_that_needs_it()
    {
        OpenStage(LocalizeType.JPN);
        var moved = LayoutLibrary.Read("<Row also=\"UILocalizeTypeOffset UILocalizeTypePaddingChanger\" pos=\"3 5\" UILocalizeTypeOffset.jpn=\"0 4\" UILocalizeTypePaddingChanger.jpn=\"2 6\" />").Create();
        Step(2);
        var copy = moved.Copy();
        Step(2);
        Assert.Equal((new Vector2(3, 9), new Vector4(0, 2, 0, 6)), (copy.Transform.AnchoredPosition, copy.Get<Row>()!.Padding));
    }
}
