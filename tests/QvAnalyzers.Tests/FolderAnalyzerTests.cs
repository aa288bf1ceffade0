using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Text;

namespace QvAnalyzers.Tests;

public sealed class FolderAnalyzerTests
{
    private const string Table = """
        | Folder | What lives there | Knows nothing of |
        |---|---|---|
        | `Services` | sound | `Board` `Ui/Rows` |
        | `Board` | the puzzle | |
        | `Ui` | popups | `Features/*` |
        | `Features` | heroes | `Features/*` |

        | Exception | May use | Because |
        |---|---|---|
        | `Services/Radio` | `Board` | it plays the board's tune |
        """;

    private const string Others = """
        namespace Game.Board.Views { public static class Tile { public static int Size; } }
        namespace Game.Ui { public interface IContent; public class Toast; }
        namespace Game.Ui.Rows { public class Row; }
        namespace Game.Features.Heroes { public class HeroContent : Game.Ui.IContent; public record HeroChoice(int Id); public class HeroRow; }
        """;

    [Theory]
    [InlineData("Services", "using Game.Board.Views;", "", "Board/Views")]
    [InlineData("Services", "using static Game.Board.Views.Tile;", "", "Board/Views")]
    [InlineData("Services", "", "int _size = Board.Views.Tile.Size;", "Board/Views")] // found from the namespace Game, without a using
    [InlineData("Services", "", "int _size = global::Game.Board.Views.Tile.Size;", "Board/Views")]
    [InlineData("Services", "using Game.Ui; using Game.Ui.Rows;", "Toast _toast;", "Ui/Rows")]
    [InlineData("Services", "", "int Board; int Next() => Board + 1;", null)] // a member that is called like a folder
    [InlineData("Board.Views", "using Game.Board; using Game.Services;", "", null)]
    [InlineData("Ui", "using Game.Features.Heroes;", "HeroContent _heroes; HeroChoice _choice;", null)]
    [InlineData("Ui", "using Game.Features.Heroes;", "HeroRow _row;", "Features/Heroes/HeroRow")]
    [InlineData("Features.Shops", "using Game.Features.Heroes;", "HeroRow _row;", "Features/Heroes/HeroRow")]
    [InlineData("Features.Shops", "", "Heroes.HeroRow _row;", "Features/Heroes/HeroRow")] // found from the namespace Game.Features
    [InlineData("Features.Heroes.Rows", "using Game.Features.Heroes;", "HeroRow _row;", null)]
    public async Task A_folder_may_not_use_what_its_row_closes(string folder, string usings, string members, string? refused)
    {
        string[] found = await Check($"{usings} namespace Game.{folder}; public class Wanderer {{ {members} }}");
        Assert.Equal(refused == null ? [] : [$"{folder.Replace('.', '/')} knows nothing of {refused}."], found);
    }

    [Fact]
    public async Task An_exception_holds_for_its_class_alone()
    {
        Assert.Empty(await Check("using Game.Board.Views; namespace Game.Services; public class Radio;"));
        Assert.Single(await Check("using Game.Board.Views; namespace Game.Services; public class RadioTower;"));
    }

    private static async Task<string[]> Check(string file)
    {
        var compilation = CSharpCompilation.Create(
            "Game", [CSharpSyntaxTree.ParseText(file), CSharpSyntaxTree.ParseText(Others)], [MetadataReference.CreateFromFile(typeof(object).Assembly.Location)]);
        var options = new AnalyzerOptions([new Readme()]);
        var found = await compilation.WithAnalyzers([new FolderAnalyzer()], options).GetAnalyzerDiagnosticsAsync();
        return [.. found.Select(each => each.GetMessage(null)).Select(text => text[..(text.IndexOf('.', StringComparison.Ordinal) + 1)])];
    }

    private sealed class Readme : AdditionalText
    {
        public override string Path => "src/Game/README.md";

        public override SourceText GetText(CancellationToken cancellationToken = default) => SourceText.From(Table);
    }
}
