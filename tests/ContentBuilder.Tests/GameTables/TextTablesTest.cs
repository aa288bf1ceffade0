using System.Reflection;
using System.Text.RegularExpressions;
using QvApiModels.ErrorCodes;
using QvMetaTable;
using QvMetaTable.Base;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Repositories;
using QvMetaTable.Repositories.Client;
using QvMetaTable.Utils;

namespace ContentBuilder.Tests.GameTables;

/// <summary>What must hold for every text, whoever wrote it.</summary>
public sealed class TextTablesTest(BuiltTables files) : IClassFixture<BuiltTables>
{
    private const string Hangul = @"\p{IsHangulSyllables}\p{IsHangulCompatibilityJamo}";
    private const string Kana = "ぁ-んァ-ン";
    private const string Han = @"\p{IsCJKUnifiedIdeographs}";

    // Common characters that only one of the two Chinese scripts has. Japanese uses none of the simplified ones here.
    private const string OnlySimplified = "这们个为么时说请还过开关战级奖获击队买卖选择险币钻块敌伤复务动发经现间对长门见无从龙让给领";
    private const string OnlyTraditional = "這們個為麼時說請還過開關戰級獎獲擊隊買賣選擇險幣鑽燈塊敵傷復務動發經現間對長門見無從龍讓給領";

    [Fact]
    public async Task All_tags_are_closed_and_no_key_stands_twice()
    {
        IVerify[] tables = [await Load<StringRepository>(), await Load<ScriptRepository>(), await Load<SystemStringRepository>()];

        AssertNone(tables.Select(table => table.Verify(new MetaTableService(files))).Where(result => !result.Success).Select(result => result.Report));
    }

    [Theory]
    [InlineData(nameof(ILocalizedText.Kor), Kana + Han)]
    [InlineData(nameof(ILocalizedText.Eng), Hangul + Kana + Han)]
    [InlineData(nameof(ILocalizedText.ChTd), Hangul + Kana + OnlySimplified)]
    [InlineData(nameof(ILocalizedText.Jpn), Hangul + OnlySimplified)]
    [InlineData(nameof(ILocalizedText.Chn), Hangul + Kana + OnlyTraditional)]
    public async Task No_language_has_the_letters_of_another(string language, string foreignLetters)
    {
        var column = typeof(ILocalizedText).GetProperty(language)!;
        var foreign = new Regex($"[{foreignLetters}]");

        // The names of the languages are the same in all: whoever is lost in a foreign one finds their own.
        var texts = (await AllTexts()).Where(static text => !text.Id.StartsWith("Language_", StringComparison.Ordinal));
        AssertNone(texts.Where(text => foreign.IsMatch((string?)column.GetValue(text.Row) ?? "")).Select(text => text.Id));
    }

    [Fact]
    public async Task Every_result_code_has_its_text()
    {
        var texts = await Load<StringRepository>();
        string[] codes = [.. typeof(QvErrorCode).GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.IsLiteral).Select(field => field.Name)];

        Assert.NotEmpty(codes);
        AssertNone(codes.Where(code => texts.Get(code) == null));
    }

    /// <summary>The game's own texts are a large sample of harmless talk in every language.</summary>
    [Fact]
    public async Task Banned_words_hit_coarse_talk_and_nothing_that_the_game_says()
    {
        var banned = new BanWordCustomRepository(await Load<BanWordRepository>());

        Assert.Equal("oh ****", banned.FindAllAndReplaceBanWord("oh shit", '*'));
        AssertNone((await AllTexts()).Where(text => Cells(text.Row).Any(banned.IsBanWord)).Select(text => text.Id));
    }

    private static string[] Cells(ILocalizedText row) => [.. Enum.GetValues<LocalizeType>().Select(language => row.GetCell(language) ?? "")];

    // Assert.Empty would name only the first few.
    private static void AssertNone(IEnumerable<string> faults)
    {
        string all = string.Join('\n', faults);
        Assert.True(all == "", all);
    }

    private async Task<List<(string Id, ILocalizedText Row)>> AllTexts() =>
    [
        .. (await Load<StringRepository>()).GetValues().Select(row => (row.Id, (ILocalizedText)row)),
        .. (await Load<ScriptRepository>()).GetValues().Select(row => (row.Id, (ILocalizedText)row)),
        .. (await Load<SystemStringRepository>()).GetValues().Select(row => (row.Id, (ILocalizedText)row)),
    ];

    private async Task<T> Load<T>() where T : IRepository, new()
    {
        var table = new T();
        await table.LoadAsync(files, 0, CancellationToken.None);
        return table;
    }
}
