using System.Text.RegularExpressions;
using ContentBuilder.Sounds.Script;

namespace ContentBuilder.Tests.GameTables;

public class TableSoundsTest(BuiltTables tables) : IClassFixture<BuiltTables>
{
    /// <summary>A wrong name would only be silence, which nobody notices in a test run.</summary>
    [Fact]
    public void All_music_and_voices_that_tables_name_are_written()
    {
        var book = new SoundBook(new ContentFolder(Path.Combine(Repository.FindRoot(), "content")).Files("Sounds", "*.txt"));
        var written = book.All("music").SelectMany(static music => music.LinesOf("as")).Concat(book.All("sound").Select(static sound => sound.Head)).SelectMany(static line => line.Words);
        string[] named = [.. tables.Names.SelectMany(table => Regex.Matches(tables.TextOf(table), @"\b(BGM|Voice)_\w+")).Select(static match => match.Value)];
        Assert.NotEmpty(named);
        Assert.Empty(named.Except(written));
    }
}
