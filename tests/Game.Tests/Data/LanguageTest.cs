/*
 * Checks that the languages in LocalizeType are completely set up and that a label can be tied to
 * one of them. The first test compares Languages with the string table and the host configuration;
 * the second switches a label between the general language and its own.
 */
using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvMetaTable.Defines;

namespace Game.Tests.Data;

public sealed class LanguageTest : DataTest
{
    /// <summary>
    /// Taken from the enum itself, so a new language is tested as soon as it is added.
    /// </summary>
    public static TheoryData<LocalizeType> All => [.. Enum.GetValues<LocalizeType>()];

    [Theory]
    [MemberData(nameof(All))]
    public void A_language_has_a_name_is_open_and_shares_nothing_with_another(LocalizeType type)
    {
        var language = Languages.Of(type);

        Assert.True(Tables.StringRepository.Get(language.NameKey) != null, $"string_data has no {language.NameKey}");
        string regions = File.ReadAllText(Path.Combine(Checkout.Root, "content", "Host", "appconfig", "appconfig.json"));
        // The entry is searched as plain text, so its spacing in the JSON must match exactly.
        Assert.True(regions.Contains($"{{ \"Region\": \"{language.Country}\" }}", StringComparison.Ordinal), $"The RegionInfoList of appconfig.json has no {language.Country}, so that nobody can choose {type}");
        foreach (var other in Enum.GetValues<LocalizeType>().Where(other => other != type).Select(Languages.Of))
            Assert.True(other.Device != language.Device && other.Server != language.Server && other.Guild != language.Guild && other.Channel != language.Channel, $"{type} is taken for {other.NameKey}");
    }

    [Fact]
    public void A_label_can_speak_one_language_to_all_players()
    {
        GameService.Instance.SetLocalizeType(LocalizeType.ENG, true);
        var label = new GameObject("Label").Add<Text>().GameObject.Add<UILocalizeText>();
        label.SetTableId("Common_Btn_Close");
        Assert.Equal("Close", label.Get<Text>()!.Value);
        (label.ForceLocalize, label.ForceLocalizeType) = (true, LocalizeType.KOR);
        // Both fields are set before the refresh, which then shows Korean although the game stays
        // in English.
        label.Refresh();
        Assert.Equal("닫기", label.Get<Text>()!.Value);
    }
}
