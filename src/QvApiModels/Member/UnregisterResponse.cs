namespace QvApiModels.Member;

/// <summary>The answer to DELETE /member/unregister and POST /member/unregister/cancel.</summary>
public sealed class UnregisterResponse
{
    public User? User { get; set; }
}
