namespace QvApiModels.Advent.Admin;

/// <summary>Travels in <see cref="AdventOperationResponse"/>.</summary>
public sealed class AdventOperation
{
    public int AdventId { get; set; }
    public List<int>? Candidates { get; set; }
}
