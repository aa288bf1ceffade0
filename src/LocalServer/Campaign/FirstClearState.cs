namespace LocalServer.Campaign;

/// <summary>The real players who won a stage before anybody else, made-up players included.</summary>
internal sealed class FirstClearState
{
    public Dictionary<int, long> UserByStage { get; set; } = [];
}
