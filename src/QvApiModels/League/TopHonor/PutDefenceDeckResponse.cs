namespace QvApiModels.League.TopHonor;

/// <summary>The answer to PUT /league/top-honor/tournament/deck/defence.</summary>
public sealed class PutDefenceDeckResponse
{
    public long UserId { get; set; }
    public int Slot { get; set; }
}
