using System.Globalization;
using System.Text;
using ContentBuilder.Art;
using ContentBuilder.Figures.Moves;
using ContentBuilder.Figures.Puppets;
using QvEngine.Animation.Skeletons;

namespace ContentBuilder.Figures;

/// <summary>A skeleton that the game can ask for.</summary>
/// <param name="Path">The name by which the game finds it.</param>
/// <param name="Data">All that decides its looks, as text: a figure is painted anew when it changes.</param>
/// <param name="Build">Puts its parts together.</param>
internal sealed record Figure(string Path, string Data, Func<Puppet> Build)
{
    /// <summary>Pixels for each unit.</summary>
    public float Density { get; init; } = 2;

    /// <summary>What the gallery calls it; without one, the name of its folder.</summary>
    public string Title { get; init; } = CultureInfo.InvariantCulture.TextInfo.ToTitleCase(Path.Split('/')[^2].Replace('_', ' '));

    /// <summary>What the gallery shows it on.</summary>
    public Element Color { get; init; } = Element.Blue;

    /// <summary>A hero's at birth.</summary>
    public int Stars { get; init; }

    /// <summary>Further paths that lead to the same figure and share its page.</summary>
    public string[] OtherPaths { get; init; } = [];

    /// <summary>The same figure in other colours; each has a page of its own.</summary>
    public (string Path, Func<Puppet> Build)[] Dresses { get; init; } = [];

    /// <summary>Every name by which the game can ask for it.</summary>
    public IEnumerable<string> Names => [Path, .. OtherPaths, .. Dresses.Select(static dress => dress.Path)];

    /// <summary>The last part of the path, which tells the figures apart too.</summary>
    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    /// <summary>All lines of the skeleton file but the one that names its page.</summary>
    public static string Describe(Puppet puppet, PaintedPuppet painted, MoveBook book)
    {
        string still = painted.Lines;
        var moves = puppet.Moves.Select(entry => (Animation: entry.Key, Move: book[entry.Value])).ToArray();
        var plain = moves.Select(entry => Plain(entry.Move, entry.Animation, puppet)).ToArray();

        // Swings follow from the other movements, so these are read first.
        var data = Read(still + string.Concat(plain));
        var text = new StringBuilder(still);
        for (int i = 0; i < moves.Length; i++)
        {
            text.Append(plain[i]);

            // An expression must not still the hair that the movement below it swings.
            if (!Expressions.Has(moves[i].Animation)) Swinging.Write(text, puppet, data, moves[i].Animation, moves[i].Move.Loops);
        }

        return text.ToString();
    }

    public static SkeletonData Read(string lines) => new SkeletonReader("figure", "figure").Read("skeleton 1\n" + lines);

    private static string Plain(Move move, string animation, Puppet puppet)
    {
        var text = new StringBuilder();
        move.Write(text, animation, puppet);
        return text.ToString();
    }
}
