namespace QvApiModels.Mission;

/// <summary>The answer to GET /mission/season-pass/compact.</summary>
public class GetCompactSeasonPassResponse
{
    public bool AvailSeasonPass { get; set; }

    /// <summary>The player holds the paid pass.</summary>
    public bool UsingPass { get; set; }

    public int MetaId { get; set; }
}
