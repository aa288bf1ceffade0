using QvEngine.Drawing;
using QvValues;

namespace QvEngine.Tests.Drawing;

public class TextTests : PictureTest
{
    [Theory]
    [InlineData("Raise Fern to level 38?", 145, "Raise Fern |to level 38?")]
    [InlineData("one\ntwo\\nthree<br>four", 500, "one|two|three|four")]
    [InlineData("a well-known 12-34 word", 85, "a well-|known |12-34 |word")]
    [InlineData("Unbreakable", 60, "Unbr|eaka|ble")]                         // a word wider than the line
    [InlineData("勇者よ、「魔法」だ。", 72, "勇者|よ、|「魔|法」|だ。")]           // nothing that closes begins a line, nothing that opens ends one
    [InlineData("等级提升！好", 100, "等级提|升！好")]
    [InlineData("레벨이 올랐습니다", 130, "레벨이 |올랐습니다")]                   // Korean words stay whole
    [InlineData("어서 와요, 주노 님!", 145, "어서 와요, |주노 님!")]
    [InlineData("12,000 → 13,000 gold", 200, "12,000 → 13,000 |gold")]
    [InlineData("Puzzle → Raid → War → Duel → Shop", 200, "Puzzle → |Raid → War → |Duel → Shop")]
    public void Lines_end_where_the_language_allows(string value, float width, string lines)
    {
        var text = Write(value, width, 400);
        Assert.Equal(lines, string.Join('|', Lines(text)));
    }

    [Theory]
    [InlineData("特大のうさぎスリッパ。シーッじいさんじゃな。", 20, "特大のうさぎスリッパ。|シーッじいさんじゃな。")]
    [InlineData("お知らせをお届けしました", 8, "お知らせを|お届けしました")]
    [InlineData("売り上げを受け取れます", 8, "売り上げを|受け取れます")]                  // both are words of two verbs
    [InlineData("屋台は寝ている間もかせぐ", 9, "屋台は|寝ている間もかせぐ")]
    [InlineData("体が曲がるので右に曲がれ", 9, "体が曲がるので|右に曲がれ")]
    [InlineData("はい。\n明かりがともった町の、夜", 9, "はい。|明かりがともった|町の、夜")]
    public void Japanese_lines_end_between_phrases_and_stay_so_in_the_room_that_they_take(string value, int letters, string lines)
    {
        var text = Write(value, letters * 24, 400);
        int full = Lines(text).Count;
        text.Language = TextLanguage.Japanese;
        Assert.Equal(lines, string.Join('|', Lines(text)));
        Assert.Equal(full, Lines(text).Count);

        text.Transform.Width = text.Measure(letters * 24).X;
        Assert.Equal(lines, string.Join('|', Lines(text)));
    }

    [Theory]
    [InlineData(TextLanguage.SimplifiedChinese, "原来我家树篱是这么没的。瞧，全都睡熟了！", 18, "原来我家树篱是这么没的。|瞧，全都睡熟了！")]
    [InlineData(TextLanguage.SimplifiedChinese, "这一次对方得 48 分，你得了三十分", 8, "这一次对方得 |48 分，|你得了三十分")]
    [InlineData(TextLanguage.Japanese, "先にモンスターの色を見ておきましょう。ズルじゃないです、確認しました。", 18, "先にモンスターの色を|見ておきましょう。|ズルじゃないです、確認しました。")]
    [InlineData(TextLanguage.TraditionalChinese, "整晚都在下蛋，蛋都淹到膝蓋了啦！", 9, "整晚都在下蛋，|蛋都淹到膝蓋了啦！")]
    [InlineData(TextLanguage.Korean, "드디어 날씨가 맞아요.", 7, "드디어 |날씨가 맞아요.")]
    [InlineData(TextLanguage.English, "We have been out in the rain since yesterday.", 19, "We have been out in the |rain since yesterday.")]
    [InlineData(TextLanguage.English, "The street is quiet. The parade is packing its lanterns.", 20, "The street is quiet. |The parade is packing its lanterns.")]
    public void No_line_is_left_to_a_single_character_and_a_phrase_takes_one_more_if_there_is_room(TextLanguage language, string value, int letters, string lines)
    {
        var text = Write(value, letters * 24, 400);
        text.Language = language;
        Assert.Equal(lines, string.Join('|', Lines(text)));

        text.Transform.Size = text.Measure(letters * 24);
        Assert.Equal(lines, string.Join('|', Lines(text)));
    }

    [Theory]
    [InlineData(TextLanguage.English, "We have been out in the rain since yesterday.", 19, "We have been out in the rain since |yesterday.")]
    [InlineData(TextLanguage.English, "We have been out in the rain since May.", 17, "We have been out in the rain |since May.")]
    [InlineData(TextLanguage.Korean, "드디어 날씨가 맞아요.", 7, "드디어 날씨가 |맞아요.")]
    [InlineData(TextLanguage.TraditionalChinese, "整晚都在下蛋，蛋都淹到膝蓋了啦！", 9, "整晚都在下蛋，|蛋都淹到膝蓋了啦！")] // a single character stands alone nowhere
    public void Beside_a_straight_edge_lines_are_full_and_leave_no_short_word_to_the_last_one(TextLanguage language, string value, int letters, string lines)
    {
        var text = Write(value, letters * 24, 400);
        (text.Language, text.Align) = (language, TextAlign.Left);
        Assert.Equal(lines, string.Join('|', Lines(text)));

        text.Transform.Size = text.Measure(letters * 24);
        Assert.Equal(lines, string.Join('|', Lines(text)));
    }

    [Theory]
    [InlineData("\none\ntwo \n\nthree<br>four", "one two three four")]
    [InlineData("勇者よ、\n夜だ。", "勇者よ、夜だ。")]
    public void Where_there_is_no_room_for_new_lines_the_text_goes_on(string value, string shown)
    {
        var text = Write(value, 500, 400);
        text.JoinsLines = true;
        Assert.Equal(shown, text.PlainValue);
    }

    [Theory]
    [InlineData("<b>a</b><color=#ff0000>b<size=30>c</color>d</size>", "abcd")]
    [InlineData("1 < 2 > 0 <none> </b> <color=strange>", "1 < 2 > 0 <none>  <color=strange>")]
    [InlineData("&lt;b&gt; &amp;lt; \\n", "<b> &lt; \n")]
    public void Tags_are_read_and_the_rest_stays(string value, string shown)
    {
        var text = Write(value, 700, 100);
        Assert.Equal(shown.Length, text.CharacterCount);
        Assert.Equal(shown.Replace("\n", "|"), string.Join('|', Lines(text)));

        text.HasTags = false;
        Assert.Equal(value.Length, text.CharacterCount);
    }

    [Fact]
    public void The_needed_size_is_known_at_once()
    {
        var text = Write("Level", 200, 100);
        float width = text.PreferredWidth;
        Assert.Equal(30, text.PreferredHeight);
        text.Value = "Level Level\nLevel";
        Assert.Equal(60, text.PreferredHeight);
        Assert.InRange(text.PreferredWidth, width * 2, width * 2.3f);
        text.Transform.Width = width + 5;
        Assert.Equal(90, text.PreferredHeight);
        text.Value = "";
        Assert.Equal(0, text.PreferredWidth);
    }

    [Fact]
    public void A_long_text_becomes_smaller_or_ends_with_dots()
    {
        var text = Write("A text that is much too long", 150, 30);
        text.Overflow = TextOverflow.Ellipsis;
        Assert.Equal("A text that", Assert.Single(Lines(text)).Trim());

        text.Wraps = false;
        text.MinSize = 5;
        Assert.True(text.TryGetCharacter(27, out var last));
        Assert.InRange(last.MaxX, 60, 75.5f);

        // What is cut off uses all its room.
        (text.Wraps, text.MinSize, text.Language) = (true, 0, TextLanguage.Japanese);
        text.Value = "今夜、町をぬけだす";
        Assert.Equal("今夜、町を", Assert.Single(Lines(text)));

        // So does a name on one line, without being told.
        (text.Overflow, text.HasTags, text.Wraps) = (TextOverflow.Show, false, false);
        text.Value = "DRAGONMASTERWOLF";
        Assert.StartsWith("DRAGON", Assert.Single(Lines(text)), StringComparison.Ordinal);
        Assert.InRange(text.Layout.Width, 100, 150);

        // In a field the player sees all that they write.
        text.IsBeingWritten = true;
        text.Value = "DRAGONMASTERWOLVES";
        Assert.Equal("DRAGONMASTERWOLVES", Assert.Single(Lines(text)));
    }

    [Fact]
    public void Letters_appear_one_by_one_and_keep_their_place()
    {
        var text = Write("<color=#ff0000>HH</color>", 200, 100);
        (text.Size, text.Weight) = (100, FontWeight.Black);
        Assert.True(text.TryGetCharacter(15, out var first));
        Assert.True(text.TryGetCharacter(16, out var second));
        Assert.False(text.TryGetCharacter(3, out _));
        var left = (first.X + 20, 0f);
        var right = (second.X + 20, 0f);
        Assert.Equal("FF0000 FF0000", Look(left, right));
        text.VisibleCharacters = 1;
        Assert.Equal("FF0000 4A2A5E", Look(left, right));
        text.VisibleCharacters = 0;
        Assert.Equal("4A2A5E 4A2A5E", Look(left, right));
        Assert.Empty(Errors);
    }

    [Fact]
    public void An_emoji_has_its_own_colours_and_counts_as_one_however_many_characters_it_takes()
    {
        var text = Write("👍🏽👨‍👩‍👧🇰🇷", 400, 100);
        Assert.Equal(3, text.Layout.Glyphs.Length);
        text.Value = "😶";
        text.Size = 100;
        Assert.True(text.TryGetCharacter(0, out var place));
        string color = Look((place.Center.X, place.Center.Y));
        Assert.True(color[0] >= 'C' && color[4] < '8', color);
    }

    [Fact]
    public void Letters_without_a_size_leave_the_others_to_be_seen()
    {
        var text = Write("<size=0>H</size><color=#ff0000>H</color>", 200, 100);
        (text.Size, text.Weight) = (100, FontWeight.Black);
        Assert.True(text.TryGetCharacter(31, out var seen));
        Assert.Equal("FF0000", Look((seen.X + 20, 0)));
        Assert.Empty(Errors);
    }

    private static Text Write(string value, float width, float height)
    {
        var text = new GameObject("text").Add<Text>();
        text.Transform.Size = new(width, height);
        text.Value = value;
        text.Color = Color.White;
        return text;
    }

    /// <summary>What stands in each line.</summary>
    private static List<string> Lines(Text text)
    {
        var lines = new List<string>();
        foreach (var line in text.Layout.Lines)
        {
            string letters = "";
            foreach (var glyph in text.Layout.Glyphs[line.Start..line.End]) letters += char.ConvertFromUtf32(glyph.Codepoint);
            lines.Add(letters);
        }

        return lines;
    }
}
