/*
 * Lists heroes by long ids, whereas the request around it carries their int meta ids separately in
 * HeroMetaIds.
 */
namespace QvApiModels.InGameVerifier.Private;

/// <summary>Travels in <see cref="ChallengeTowerInGameVerifyRequest"/>.</summary>
public sealed class Deck
{
    public string? Name { get; set; }
    public List<long>? HeroIds { get; set; }
    public int HelperId { get; set; }
}
