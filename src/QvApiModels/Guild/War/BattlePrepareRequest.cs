namespace QvApiModels.Guild.War;

/// <summary>The body of POST /guild/war/battle/prepare.</summary>
public sealed class BattlePrepareRequest
{
    public long DefenceUserId { get; set; }
    public Deck? AttackDeck { get; set; }
}
