namespace QvApiModels.League.TopHonor;

/// <summary>The answer to DELETE /league/top-honor/tournament/deck/defence/{0}.</summary>
public sealed class DeleteDefenceDeckResponse
{
    public long UserId { get; set; }
    public int Slot { get; set; }
}
