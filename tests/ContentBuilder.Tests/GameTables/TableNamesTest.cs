using System.Text;
using ContentBuilder.News;
using ContentBuilder.Names;
using QvMetaTable.Base;
using QvMetaTable.Marks;

namespace ContentBuilder.Tests.GameTables;

/// <summary>Whatever any table names exists. The game passes over most such slips in silence, with a blank or a bare key.</summary>
public sealed class TableNamesTest(BuiltTables files) : IClassFixture<BuiltTables>
{
    private static readonly ContentFolder Content = new(Path.Combine(Repository.FindRoot(), "content"));

    [Fact]
    public async Task Everything_that_a_table_names_exists() => AssertNone(await NameCheck.Run(files, Content));

    [Fact]
    public async Task The_check_runs_to_the_end_and_says_where()
    {
        var slips = new Edited(files, new()
        {
            ["tower_data"] = "Id,BgmW1,IngameBg,MapAsset,StrDesc\n7,BGM_Hum,field_moon,maze,Nothing",
            ["guild_war_castle_data"] = "Id,LeftGuildCastle1\n3,guild_hut",
            ["unit_script_group_data"] = files.TextOf("unit_script_group_data").Split('\n')[0].Replace("FirstGet", "UnitInfoPage5", StringComparison.Ordinal) + "\nnobody,Hello",
            ["npc_spine_data"] = "Id,ResourceType,ResourceName\n9,Npc,ghost",
            ["script_data"] = "Id,Kor,Eng,ChTd,Jpn,Chn\nGreeting,{0}!,Hello {0},{0}!,,!\nFarewell,Bye,Bye,Bye,Bye,",
            ["unit_data"] = files.TextOf("unit_data").Replace("\n1001,Red,", "\n1001,Blue,", StringComparison.Ordinal),
            ["fate_data"] = "Id\n1",
            ["special_day_data"] = "Id,ChangeResourceName\n1,winter",
            ["shop_data"] = "Id,RenewCostId,BundleId01\n1,77,99",
            ["event_choice_group_data"] = "Id,ChoiceGroup,EventType,GroupNum\n5,12,Achievement,98",
        });

        List<string> findings = await NameCheck.Run(slips, Content);

        string[] expected =
        [
            "tower_data, row 7, column BgmW1: there is no MusicName 'BGM_Hum'",
            "tower_data, row 7, column IngameBg: there is no PictureName 'field_moon'",
            "tower_data, row 7, column MapAsset: there is no MapName 'maze'",
            "tower_data, row 7, column StrDesc: there is no text 'Nothing' in string_data",
            "guild_war_castle_data, row 3, column LeftGuildCastle1: there is no SpriteName 'guild_hut'",
            "unit_script_group_data, row nobody, column UnitInfoPage5: there is no text 'Hello' in script_data",
            "unit_data, row 1001, column UnitDialogScriptId: there is no row 'pip' in unit_script_group_data",
            "shop_data, row number 1, column RenewCostId: there is no row '77' in currency_data",
            "shop_data, row number 1, column BundleId01: there is no row '99' in shop_bundle_data.BundleId",
            "npc_spine_data, row 9, column ResourceName: there is no SkeletonName 'Npc/ghost/ghost_SkeletonData'",
            "event_choice_group_data, row 5, column GroupNum: there is no goal of group 98 in event_contents_data, so that this Achievement never pays",
            "script_data, row Greeting, column of JPN: there is no JPN text for 'Greeting'",
            "script_data, row Farewell, column of CHS: there is no CHS text for 'Farewell'",
            "script_data, row Greeting, column of CHS: the CHS placeholders of 'Greeting' are not those of the English text",
            "unit_data, row 1001: the hero is Blue Attacker Star5, and Red Attacker Star5 in Roster.cs",
            "unit_data, row 1002: no row of fate_data has the hero 1002",
            "special_day_data, row 1, column ChangeResourceName: there is no SpriteName 'u005_li_illust_winter'",
        ];
        AssertNone(expected.Except(findings));
    }

    [Fact]
    public void A_text_and_an_id_must_say_what_they_name() => Assert.Equal([nameof(Forgetful.Icon), nameof(Forgetful.PriceId)], new Sheet("forgetful", typeof(Forgetful), []).UnmarkedColumns);

    [Fact]
    public void Every_banner_leads_to_a_place_in_the_lobby()
    {
        var stock = new Stock(Content, []);

        var advertised = NewsBook.Read(Path.Combine(Content.Root, NewsBook.Source)).Articles.Where(article => article.Places.Length > 0);

        Assert.All(advertised, article => Assert.True(stock.Has(new ShortcutAttribute(), article.Shortcut), article.Shortcut));
    }

    // Assert.Empty would name only the first few.
    private static void AssertNone(IEnumerable<string> findings) => Assert.True(!findings.Any(), string.Join('\n', findings));

    private sealed record Forgetful(int Id, string Icon, int PriceId, int Price, [property: Plain] string Note);

    /// <summary>The game's tables, with some of them replaced.</summary>
    private sealed class Edited(IMetaFileProvider files, Dictionary<string, string> replaced) : IMetaFileProvider
    {
        public Task<byte[]> ProvideAsync(string key, int version, CancellationToken ct) =>
            replaced.TryGetValue(key, out string? text) ? Task.FromResult(Encoding.UTF8.GetBytes(text)) : files.ProvideAsync(key, version, ct);
    }
}
