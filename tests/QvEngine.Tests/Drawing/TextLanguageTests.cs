using System.Numerics;
using QvEngine.Drawing;

namespace QvEngine.Tests.Drawing;

public sealed class TextLanguageTests : EngineTest
{
    private readonly Text _text = new GameObject("text").Add<Text>();

    public override void Dispose()
    {
        Font.Language = TextLanguage.English;
        base.Dispose();
    }

    [Theory]
    [InlineData("Anna", TextLanguage.Japanese, "JP")]
    [InlineData("さくら", TextLanguage.Korean, "JP")]
    [InlineData("黒沢", TextLanguage.SimplifiedChinese, "JP")]             // only Japan writes these forms
    [InlineData("안녕 漢字", TextLanguage.Japanese, "KR")]
    [InlineData("王晓伟", TextLanguage.Japanese, "SC")]
    [InlineData("你們好嗎", TextLanguage.SimplifiedChinese, "TC")]
    [InlineData("田中", TextLanguage.Japanese, "JP")]                      // all write it so: the reader's forms
    [InlineData("田中", TextLanguage.TraditionalChinese, "TC")]
    public void What_people_write_has_the_letters_of_its_own_language(string value, TextLanguage reader, string face)
    {
        Font.Language = reader;
        _text.HasTags = false;
        _text.Value = value;
        Assert.Equal($"Noto Sans CJK {face}", Face());
    }

    [Fact]
    public void The_games_texts_follow_the_player_unless_they_name_a_language()
    {
        _text.Value = "直";
        Assert.Equal("Noto Sans CJK KR", Face());
        Font.Language = TextLanguage.SimplifiedChinese;
        Assert.Equal("Noto Sans CJK SC", Face());
        _text.Language = TextLanguage.Japanese;
        Assert.Equal("Noto Sans CJK JP", Face());
    }

    [Fact]
    public void A_line_never_ends_within_a_word_in_katakana()
    {
        const string Words = "今日3勝すればダイヤリーグに昇格！";
        _text.Value = Words;
        for (int letters = 7; letters < Words.Length; letters++)
        {
            _text.Transform.Size = new Vector2(letters * _text.Size, 400);
            Assert.DoesNotContain(_text.Layout.Lines.ToArray(), static line => line.Start is > 7 and < 13);
        }
    }

    private string Face() => _text.Layout.Glyphs[0].Font!.Typeface.FamilyName;
}
