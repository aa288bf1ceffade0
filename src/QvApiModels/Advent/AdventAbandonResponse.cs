namespace QvApiModels.Advent;

/// <summary>The answer to DELETE /advent/operation/abandon/{0}.</summary>
public sealed class AdventAbandonResponse
{
    public AdventLobby? AdventLobby { get; set; }
}
