using QvApiModels.Endpoints;
using QvMetaTable.Defines;

namespace LocalServer.Hosting;

/// <summary>An endpoint with the rule that answers it.</summary>
internal abstract class Route(Endpoint endpoint)
{
    public Endpoint Endpoint => endpoint;

    public string Name { get; } = endpoint.ToString();

    public bool NeedsSession { get; private set; } = true;

    /// <summary>The part of the game that a player must have opened, or null.</summary>
    public ContentsType? Contents { get; private set; }

    /// <summary>Refuses every player who has not come far enough for this part of the game.</summary>
    public void Needs(ContentsType contents) => Contents = contents;

    /// <summary>For signing in.</summary>
    public void WithoutSession() => NeedsSession = false;

    public abstract object? ReadBody(ReadOnlySpan<byte> json);

    /// <summary>Runs the rule and writes its envelope.</summary>
    public abstract byte[] Answer(Call call, object? body);
}
