namespace ContentBuilder.Illustrations.People;

/// <summary>A head of hair as data, in head units. Each lock is a row of places with half its width there, from root to tip.</summary>
/// <param name="Color">Its colour.</param>
/// <param name="Cap">What covers the skull, as a path.</param>
/// <param name="Front">Locks before the face.</param>
/// <param name="Back">Locks behind the head.</param>
internal sealed record Hair(string Color, string Cap, float[][] Front, float[][] Back)
{
    /// <summary>The colour into which the tips run, if it is another.</summary>
    public string? Tips { get; init; }

    /// <summary>The same cut with longer locks behind the head.</summary>
    public Hair Longer(float share) => this with { Back = [.. Back.Select(strand => strand.Select((value, i) => i < 3 ? value : value * share).ToArray())] };

    /// <summary>The skull's hair from ear to ear, for most heads.</summary>
    public const string PlainCap = "M-50,14 C-60,-38 -36,-69 2,-69 C40,-69 58,-38 49,10 C47,-6 42,-20 34,-28 C12,-38 -20,-36 -36,-20 C-44,-12 -48,0 -50,14Z";
}
