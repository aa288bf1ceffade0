using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace QvAnalyzers.Tests;

public sealed class FileAnalyzerTests
{
    [Theory]
    [InlineData("Hive.cs", "class Hive { class Bee; }")]
    [InlineData("Hive.Bees.cs", "partial class Hive;")]
    [InlineData("Hive{T}.cs", "class Hive<T>;")]
    [InlineData("Program.cs", "System.Console.WriteLine();")]
    [InlineData("Hive.cs", "class Hive; enum Bee;", "Bee")]
    [InlineData("Bee.cs", "namespace Garden { record Hive; }", "Hive")]
    public async Task A_file_holds_the_type_of_its_name(string file, string text, params string[] strangers)
    {
        var compilation = CSharpCompilation.Create("Game", [CSharpSyntaxTree.ParseText(text, path: "/src/" + file)]);
        var found = await compilation.WithAnalyzers([new FileAnalyzer()]).GetAnalyzerDiagnosticsAsync();
        Assert.Equal(strangers, found.Select(static one => one.GetMessage().Split(' ')[1]));
    }
}
