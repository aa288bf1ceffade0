namespace QvApiModels.League.Private;

/// <summary>Travels in <see cref="LeaguePointResponse"/>.</summary>
public sealed class UserLeaguePoint
{
    public long UserId { get; set; }
    public long Point { get; set; }
}
