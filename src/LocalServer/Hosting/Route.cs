using QvApiModels.Endpoints;

namespace LocalServer.Hosting;

/// <summary>An endpoint with the rule that answers it.</summary>
internal abstract class Route(Endpoint endpoint)
{
    public Endpoint Endpoint => endpoint;

    public string Name { get; } = endpoint.ToString();

    public bool NeedsSession { get; private set; } = true;

    public bool KeepsAnswers { get; private set; } = true;

    /// <summary>For signing in.</summary>
    public void WithoutSession() => NeedsSession = false;

    /// <summary>For a request whose transaction id stands for more than itself, such as all reports of one battle. It must be harmless to repeat.</summary>
    public void WithoutKeptAnswer() => KeepsAnswers = false;

    public abstract object? ReadBody(ReadOnlySpan<byte> json);

    /// <summary>Runs the rule and writes its envelope.</summary>
    public abstract byte[] Answer(Call call, object? body);
}
