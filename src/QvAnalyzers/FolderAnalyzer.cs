using System;
using System.Collections.Generic;
using System.Collections.Immutable;
using System.IO;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace QvAnalyzers;

/// <summary>
/// Refuses what the game's table of folders rules out. Namespaces are folders, so that it only has to look at names of namespaces; where a
/// folder's doors are open, it also looks at the types that the file uses.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class FolderAnalyzer : DiagnosticAnalyzer
{
    private const string Root = "Game";
    private const string TableFile = "README.md";

    private static readonly DiagnosticDescriptor Rule = new("QV0010", "A folder uses what it must not know",
        "{0} knows nothing of {1}. Let {1} call it, go through the root service or an id, or add an exception with its reason to src/Game/README.md.",
        "Design", DiagnosticSeverity.Warning, true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(Rule);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterCompilationStartAction(Begin);
    }

    private static void Begin(CompilationStartAnalysisContext context)
    {
        if (context.Compilation.AssemblyName != Root) return;
        var text = context.Options.AdditionalFiles.FirstOrDefault(file => Path.GetFileName(file.Path) == TableFile)?.GetText(context.CancellationToken);
        if (text == null) return;
        var table = new FolderTable(text);
        if (table.IsEmpty) return;
        var folders = new HashSet<string>(NamesIn(context.Compilation.Assembly.GlobalNamespace), StringComparer.Ordinal);
        context.RegisterSemanticModelAction(file => Check(file, table, folders));
    }

    private static IEnumerable<string> NamesIn(INamespaceSymbol space) => space.GetNamespaceMembers().SelectMany(inner => NamesIn(inner).Append(inner.Name));

    private static void Check(SemanticModelAnalysisContext context, FolderTable table, HashSet<string> folders)
    {
        var file = context.SemanticModel.SyntaxTree.GetRoot(context.CancellationToken);
        var space = file.DescendantNodes(node => node is CompilationUnitSyntax).OfType<BaseNamespaceDeclarationSyntax>().FirstOrDefault();
        if (space == null || FolderOf(space.Name.ToString()) is not { } folder) return;
        string type = space.Members.OfType<BaseTypeDeclarationSyntax>().FirstOrDefault()?.Identifier.Text ?? "";

        bool looksAtTypes = false;
        foreach (var name in file.DescendantNodes().OfType<IdentifierNameSyntax>())
        {
            // A dotted name is looked at where it begins.
            if (!folders.Contains(name.Identifier.Text) || (name.Parent is QualifiedNameSyntax or MemberAccessExpressionSyntax && name.Parent.SpanStart != name.SpanStart)) continue;
            if (name.FirstAncestorOrSelf<BaseNamespaceDeclarationSyntax>()?.Name.Span.Contains(name.Span) == true) continue;
            if (FolderOf(Longest(context.SemanticModel, name)) is not { } used) continue;
            if (table.Forbids(folder, used)) Report(name, used);
            looksAtTypes |= table.ShowsOnlyDoors(folder, used);
        }

        if (!looksAtTypes) return;
        foreach (var name in file.DescendantNodes().OfType<SimpleNameSyntax>())
            if (context.SemanticModel.GetSymbolInfo(name, context.CancellationToken).Symbol is INamedTypeSymbol named && !IsDoor(named)
                && FolderOf(named.ContainingNamespace.ToDisplayString()) is { } used && table.ShowsOnlyDoors(folder, used)) Report(name, used + "/" + named.Name);

        void Report(SyntaxNode place, string used)
        {
            if (!table.IsExcepted(folder, type, used)) context.ReportDiagnostic(Diagnostic.Create(Rule, place.GetLocation(), folder, used));
        }
    }

    /// <summary>The innermost namespace of a dotted name, "" when the name is none.</summary>
    private static string Longest(SemanticModel model, SyntaxNode name)
    {
        string found = "";
        for (SyntaxNode? node = name; node is NameSyntax or MemberAccessExpressionSyntax; node = node.Parent)
        {
            if (model.GetSymbolInfo(node).Symbol is not INamespaceSymbol space) break;
            found = space.ToDisplayString();
        }

        return found;
    }

    private static string? FolderOf(string space) =>
        space.StartsWith(Root + ".", StringComparison.Ordinal) ? space.Substring(Root.Length + 1).Replace('.', '/') : null;

    /// <summary>A feature is entered by its contents and managers, with what these take and give.</summary>
    private static bool IsDoor(INamedTypeSymbol type) =>
        type.TypeKind is TypeKind.Enum or TypeKind.Interface or TypeKind.Delegate || type.IsRecord
        || type.Name.EndsWith("Manager", StringComparison.Ordinal) || type.AllInterfaces.Any(each => each.Name == "IContent");
}
