using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace QvAnalyzers.Tests;

public sealed class SceneNullAnalyzerTests
{
    private const string Engine = """
        namespace QvEngine { public class Component { public Component Parent => null; public Component Owner { get; internal set; } public T Get<T>() where T : class => null; } public class Image : Component { public bool IsOn; } }
        """;

    [Theory]
    [InlineData("_image == null", false)]
    [InlineData("_image is null", true)]
    [InlineData("_image?.IsOn == true", true)]
    [InlineData("(_image ?? other) == null", true)]
    [InlineData("(any ?? any) == null", true)]                                  // a generic component
    [InlineData("any?.ToString() == null", true)]
    [InlineData("_image is { } found", true)]
    [InlineData("_image is not { IsOn: true }", true)]
    [InlineData("_image is Image found", true)]
    [InlineData("_image is Component", true)]
    [InlineData("_image switch { null => true, _ => false }", true)]
    [InlineData("Has(() => { switch (_image) { case null: return true; default: return false; } })", true)]
    [InlineData("other is Image", false)]                                       // asks for the kind
    [InlineData("other switch { Image => true, _ => false }", false)]
    [InlineData("_image.Get<Image>() is { } found", false)]                     // what was just found is there
    [InlineData("_image.Parent is { } above", false)]
    [InlineData("_image.Owner is { } owner", false)]                            // an editor sees the engine's own setters, too
    [InlineData("_image.ToString() is { } text", false)]
    public async Task Only_equality_sees_that_a_scene_object_is_gone(string test, bool isRefused)
    {
        string file = $$"""
            using QvEngine;
            class Page
            {
                Image _image;
                bool Has(System.Func<bool> test) => test();
                bool Test<T>(Component other, T any) where T : Component => {{test}};
            }
            """;
        var compilation = CSharpCompilation.Create("Game", [CSharpSyntaxTree.ParseText(file), CSharpSyntaxTree.ParseText(Engine)],
            [MetadataReference.CreateFromFile(typeof(object).Assembly.Location)], new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary));
        Assert.DoesNotContain(compilation.GetDiagnostics(), static one => one.Severity == DiagnosticSeverity.Error);
        var found = await compilation.WithAnalyzers([new SceneNullAnalyzer()]).GetAnalyzerDiagnosticsAsync();
        Assert.Equal(isRefused, found.Any(static one => one.Id == "QV0001"));
    }
}
