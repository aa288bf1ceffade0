using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvMetaTable.Defines;

namespace Game.Showings;

/// <summary>Opens one thing after the other and lists the texts that a player cannot read well: cut off, over each other, or at an edge.</summary>
public static class TextCheck
{
    /// <summary>Until what arrives has come to rest.</summary>
    private const int Frames = 60;

    /// <summary>Everything that can be opened and is no battle. What is filled with data comes in all languages.</summary>
    public static IEnumerable<string> Run() => Showing.Names().Where(static name => !name.StartsWith("puzzle", StringComparison.Ordinal))
        .SelectMany(static name => name.Contains(':', StringComparison.Ordinal) ? Enum.GetNames<LocalizeType>().SelectMany(language => Run($"{name}:{language}")) : Run(name));

    /// <summary>The faults of one thing, a line for each.</summary>
    public static IEnumerable<string> Run(string name)
    {
        FrameLoop.Reset();
        ContentPackage.Open();
        if (!Showing.TryOpen(name, out string problem)) return [problem];
        for (int i = 0; i < Frames; i++) FrameLoop.Step();
        return TextFit.FindFaults().Select(fault => $"{name}: {fault}");
    }
}
