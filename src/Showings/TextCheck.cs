using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvMetaTable.Defines;

namespace Showings;

/// <summary>Opens one thing after the other and lists the texts that a player cannot read well: cut off, over each other, or at an edge.</summary>
public static class TextCheck
{
    /// <summary>Until what arrives has come to rest.</summary>
    private const int Frames = 60;

    /// <param name="where">One thing, or a folder; null for all screens. What is filled with data comes in all languages.</param>
    public static IEnumerable<string> Run(string? where)
    {
        ContentPackage.Open();
        return Showing.Names().Where(name => where == null ? IsScreen(name) : name == where || name.StartsWith($"{where}/", StringComparison.Ordinal)).ToArray()
            .SelectMany(static name => name.Contains(':', StringComparison.Ordinal) ? Enum.GetNames<LocalizeType>().Select(language => $"{name}:{language}") : [name])
            // Silence would say that all is well with what does not exist.
            .DefaultIfEmpty(where!)
            .SelectMany(Look);
    }

    /// <summary>Pieces of screens have texts only where they are used, and battles never come to rest.</summary>
    private static bool IsScreen(string name) =>
        name.StartsWith("Design", StringComparison.Ordinal) || name.StartsWith("Gallery", StringComparison.Ordinal) || name.Split(':')[0] is "popup" or "page" or "part";

    private static IEnumerable<string> Look(string name)
    {
        FrameLoop.Reset();
        if (!Showing.TryOpen(name, out string problem)) return [problem];
        for (int i = 0; i < Frames; i++) FrameLoop.Step();
        return TextFit.FindFaults().Select(fault => $"{name}: {fault}");
    }
}
