namespace QvApiModels.Mission.MiniGame;

/// <summary>The answer to POST /mission/minigame/findway/prepare.</summary>
public sealed class FindWayPrepareResponse
{
    public string? PublicKey { get; set; }
}
