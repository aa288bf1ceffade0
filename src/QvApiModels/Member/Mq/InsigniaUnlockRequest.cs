/*
 * Pairs an insignia type, given as text, with a meta id.
 */
namespace QvApiModels.Member.Mq;

/// <summary>Travels in <see cref="InsigniaUnlockRequestMessage"/>.</summary>
public sealed class InsigniaUnlockRequest
{
    public string? Type { get; set; }
    public int MetaId { get; set; }
}
