using System.Numerics;
using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Repositories.Client;

namespace QvMetaTable.Tests.Repositories.Client;

public class ClientRepositoriesTest
{
    [Theory]
    [InlineData("plain", "plain")]
    [InlineData("nobody", "nobody")] // no such row
    [InlineData("lines", "one\ntwo")]
    [InlineData("colour", "<color=#ff00AA>a</color> b</color>")]
    [InlineData("end only", "a[-] [12345]")]
    [InlineData("empty", "")]
    public async Task System_texts_are_ready_to_be_shown(string id, string text)
    {
        SystemStringRepository texts = await Load(
            new SystemStringRepository(), "Id,Eng,Kor\nplain,plain,한\nlines,one\\ntwo\ncolour,[ff00AA]a[-] b[-]\nend only,a[-] [12345]\nempty,,한");

        Assert.Equal(text, texts.GetString(id, LocalizeType.ENG));
        Assert.Equal("한", texts.GetString("plain"));
    }

    [Theory]
    [InlineData("<b>a</b> <color=#fff>b</color> [ff0000]c[-]", true)]
    [InlineData("</b>a<b>", true)] // only the totals are compared
    [InlineData("<b>a", false)]
    [InlineData("[ff0000]a", false)]
    public async Task Unbalanced_markup_is_reported(string text, bool isRight)
    {
        SystemStringRepository texts = await Load(new SystemStringRepository(), $"Id,Kor,Jpn\na,{text},{text}");

        (bool success, string report) = texts.Verify(new MetaTableService(new MemoryFileProvider()));

        string findings = isRight ? "" : $"ID : a\nSystemStringData format not valid : {text}\n\n";
        Assert.Equal((isRight, "system_string_data\n" + findings), (success, report));
    }

    [Fact]
    public async Task Figures_stand_where_the_screen_wants_them()
    {
        UnitSpineViewRepository units = await Load(
            new UnitSpineViewRepository(),
            "Id,UnitScale,LeagueInverseHorizontal,LeagueBluePosX,LeagueBluePosY,LeagueScale,ResultScale,DeckSetupScale\n1,2,true,3,4,5,6,7");
        FateSpinePositionRepository fates = await Load(
            new FateSpinePositionRepository(), "Id,FateHorizontal,FateScale\n1,true,0.8\n2,true,-0.8\n3,false,0.8");

        Assert.True(units.InverseHorizontal(1, UnitSpineViewType.League));
        Assert.False(units.InverseHorizontal(1, UnitSpineViewType.DeckSetup));
        Assert.Equal(new Vector2(3, 4), units.GetPosition(1, UnitSpineViewType.League));
        Assert.Equal(Vector2.Zero, units.GetPosition(1, UnitSpineViewType.Default));
        Assert.Equal((new Vector2(6), 2f), (units.GetScale(1, UnitSpineViewType.Result), units.GetScaleFloat(1, UnitSpineViewType.Result)));
        Assert.Equal(7, units.GetScaleFloat(1, UnitSpineViewType.DeckSetup));
        Assert.Equal(1, units.GetScaleFloat(99, UnitSpineViewType.League));
        Assert.Equal(
            [new(-0.8f, 0.8f), new(-0.8f, -0.8f), new(0.8f), Vector2.One], new[] { 1, 2, 3, 4 }.Select(fates.GetScale));
    }

    [Fact]
    public async Task Loading_screens_are_found_by_scene_or_page()
    {
        LoadingSceneRepository scenes = await Load(
            new LoadingSceneRepository(), "Id,SceneToScene,OpenPage\n1,IntroToLobby,\n2,,guildPage\n3,IntroToLobby,");

        Assert.Equal([1, 3], scenes.GetSceneToSceneValues(SceneToSceneType.IntroToLobby)!.Select(row => row.Id));
        Assert.Null(scenes.GetSceneToSceneValues(SceneToSceneType.LobbyToIntro));
        Assert.Equal(2, scenes.GetPageValues("GuildPage")!.Single().Id);
        Assert.False(scenes.HasOpenPageKey(""));
    }

    [Theory]
    [InlineData("2025-01-01T23:59:59", "")]
    [InlineData("2025-01-02T00:00:00", "xmas")]
    [InlineData("2025-01-03T00:00:00", "xmas")]
    [InlineData("2025-01-03T00:00:01", "")]
    [InlineData("2026-01-03T00:00:00", "xmas")]         // the next year's
    public async Task A_special_day_has_its_first_and_last_moment(string now, string name)
    {
        SpecialDayRepository days = await Load(
            new SpecialDayRepository(), "Id,StartDate,EndDate,ChangeResourceName\n1,2025-01-02,2025-01-03,xmas\n11,2026-01-03,2026-01-04,xmas");

        Assert.Equal(name, days.GetChangeResourceName(1, DateTime.Parse(now, System.Globalization.CultureInfo.InvariantCulture)));
        Assert.Equal("", days.GetChangeResourceName(2, default));
    }

    [Fact]
    public async Task A_hero_never_says_the_same_line_twice_in_a_row()
    {
        UnitScriptGroupRepository scripts = await Load(
            new UnitScriptGroupRepository(), "Id,UnitInfoPage1,UnitInfoPage2,UnitInfoPage4\nmany,a,b,c\none,,a,\nnone,,,");
        var random = new Random(1);
        int index = 1;
        string last = "b";
        var said = new HashSet<string>();
        for (int i = 0; i < 50; i++)
        {
            string script = scripts.GetRandomUnitInfoPageScript("many", ref index, random);
            Assert.NotEqual(last, script);
            said.Add(last = script);
        }

        Assert.Equal(3, said.Count);
        Assert.Equal("a", scripts.GetRandomUnitInfoPageScript("one", ref index, random));
        Assert.Equal("a", scripts.GetRandomUnitInfoPageScript("one", ref index, random));
        Assert.Equal(("", 0), (scripts.GetRandomUnitInfoPageScript("none", ref index, random), index));
    }

    [Fact]
    public async Task Fields_reactions_and_part_missions_are_found()
    {
        FieldUnitStatRateRepository fields = await Load(
            new FieldUnitStatRateRepository(), "Id,DuelList\nLeagueWarGold,true\nGuildWar,true\nTopHonorLeague,false");
        GuildNPCReactionRepository reactions = await Load(new GuildNPCReactionRepository(), "Id,GuildNpc\n1,Mia\n2,Leo\n3,Mia");
        EventPartMissionSubRepository parts = await Load(
            new EventPartMissionSubRepository(), "Id,GroupNum,DialoguePosition,ResourceName\n1,5,Left,cat\n2,5,Left,\n3,5,Right,");

        Assert.Equal([StatRateType.GuildWar, StatRateType.LeagueWarGold], fields.GetAvailableIDs());
        Assert.Equal([1, 3], reactions.Get("Mia").Select(row => row.Id));
        Assert.Throws<KeyNotFoundException>(() => reactions.Get("mia"));
        Assert.Equal(
            ("cat", "", ""),
            (parts.GetResourceName(5, DialoguePosition.Left), parts.GetResourceName(5, DialoguePosition.Right), parts.GetResourceName(6, DialoguePosition.Left)));
        Assert.Throws<KeyNotFoundException>(() => parts.GetOrThrow(4));
    }

    private static async Task<T> Load<T>(T repository, string csv) where T : IRepository
    {
        await repository.LoadAsync(new MemoryFileProvider { OtherFiles = csv }, 1, CancellationToken.None);
        return repository;
    }
}
