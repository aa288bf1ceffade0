namespace QvApiModels.Mission.MiniGame;

/// <summary>The answer to POST /mission/minigame/findway/prepare.</summary>
public sealed class FindWayPrepareResponse
{
    /// <summary>"RSAKeyValue" XML, for the score of this one play.</summary>
    public string? PublicKey { get; set; }
}
