namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/field/prepare.</summary>
public sealed class AdventFieldPrepareResponse
{
    public int FiledId { get; set; }
}
