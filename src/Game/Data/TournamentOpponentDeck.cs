using QvApiModels.League.TopHonor;

namespace Game.Data;

/// <summary>What is known of the opponent in the tournament.</summary>
public sealed class TournamentOpponentDeck(
    TournamentParticipant? defender, List<TournamentDeck>? defenseDecks, List<int>? fateIds, List<TournamentAttackDeck>? attackDecks)
{
    public TournamentParticipant? Defender { get; set; } = defender;

    public List<TournamentDeck>? DefenseDecks { get; set; } = defenseDecks;

    public List<int>? FateIds { get; set; } = fateIds;

    public List<TournamentAttackDeck>? AttackDecks { get; set; } = attackDecks;

    public long UserId => Defender?.UserId ?? 0;

    public string Name => Defender?.Nickname ?? "";

    public int ThumbnailMetaId => Defender?.ThumbnailMetaId ?? 0;

    public int FrameId => Defender?.FrameId ?? 0;
}
