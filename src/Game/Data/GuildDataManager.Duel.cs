using QvApiModels.Guild;
using QvApiModels.Guild.Duel;
using QvMetaTable.Defines;

namespace Game.Data;

/// <content>Duels between members.</content>
public sealed partial class GuildDataManager
{
    private readonly Rivals _duelRivals = new();

    public GuildDuelResponse? GuildDuelResponse { get; private set; }

    public DuelDecksResponse? DuelAttackerDecksResponse { get; private set; }

    public DuelDecksResponse? DuelDefenceDecksResponse { get; private set; }

    public DuelUpdateDecksResponse? DuelUpdateAttackerDecksResponse { get; private set; }

    public DuelUpdateDecksResponse? DuelUpdateDefenceDecksResponse { get; set; }

    public GuildDuelUser? SelectGuildDuelUser { get; private set; }

    public DuelDeckSetupMode DuelDeckSetupMode { get; private set; }

    public int DuelMyIngamePower { get; set; }

    public int DuelOpponentIngamePower { get; set; }

    public void SetGuildDuelResponse(GuildDuelResponse? guildDuelResponse)
    {
        GuildDuelResponse = guildDuelResponse;
        if (guildDuelResponse?.DuelUsers is { } users) guildDuelResponse.DuelUsers = [.. users.OrderByDescending(static user => user.BattlePower)];
        SetFateDatas(guildDuelResponse?.DuelUsers);
        SetGuildWarData();
    }

    public void SetFateDatas(List<GuildDuelUser>? users)
    {
        _duelRivals.Clear();
        foreach (var user in users ?? [])
            if (user.Fates is { Count: > 0 } fates) _duelRivals.SetFates(user.UserId, fates);
    }

    public Dictionary<GlobalBuffType, float>? GetDuelFateBuff(long userId) => _duelRivals.FateBuffsOf(userId);

    public List<Deck>? GetDuelDeck() => DuelDeckSetupMode switch
    {
        DuelDeckSetupMode.DeckSetupMode => DuelAttackerDecksResponse?.Decks,
        DuelDeckSetupMode.EditMode => DuelDefenceDecksResponse?.Decks,
        _ => null,
    };

    public void SetGuildDuelDefenceDeckResponse(DuelDecksResponse? duelDecksResponse) => DuelDefenceDecksResponse = duelDecksResponse;

    public void SetDuelAttackerDeckResponse(DuelDecksResponse? duelDecksResponse) => DuelAttackerDecksResponse = duelDecksResponse;

    public void SetDuelUpdateAttackerDeckResponse(DuelUpdateDecksResponse? duelAttackerDecksResponse) => DuelUpdateAttackerDecksResponse = duelAttackerDecksResponse;

    public void SetDuelDeckSetupMode(DuelDeckSetupMode mode) => DuelDeckSetupMode = mode;

    public void SetSelectGuildDuelUser(GuildDuelUser? user) => SelectGuildDuelUser = user;
}
