namespace QvApiModels.Advent.Admin;

/// <summary>The advent service's answer to an administration tool.</summary>
public sealed class AdventOperationResponse
{
    public List<AdventOperation>? Operations { get; set; }
}
