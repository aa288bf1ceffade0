namespace QvApiModels.Hero;

/// <summary>The answer to GET /hero/fate/get-list.</summary>
public sealed class FateResponse
{
    public List<FateInfo>? FateData { get; set; }
}
